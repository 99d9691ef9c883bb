/*
 * Checks that a theme with null fields still renders a drawn cover.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import { ThemePicture } from './ThemePicture';

test('a theme that the server sends without name and pictures is drawn all the same', () => {
  // The cast goes through unknown because the record's type does not admit these nulls.
  const theme = { Name: null, Title: null, ImageBg: null, ImageUrl: null } as unknown as Parameters<
    typeof ThemePicture
  >[0]['theme'];
  expect(renderToStaticMarkup(<ThemePicture theme={theme} />)).toContain('<svg');
});
