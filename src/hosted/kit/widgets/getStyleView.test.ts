/*
 * Pins down how font family and weight are merged into one family name, a row for each case.
 */
import { expect, test } from 'vitest';
import { getStyleView } from './getStyleView';

// A row holds a label, the style given and the whole style expected. '700' alone stays a weight,
// since a number names no face of the default family, while beside Roboto it becomes part of the
// name.
test.each([
  ['nothing', undefined, { fontFamily: 'Montserrat-Medium' }],
  ['a named weight', { fontWeight: 'bold' }, { fontFamily: 'Montserrat-Bold' }],
  ['a number', { fontWeight: '700' }, { fontFamily: 'Montserrat-Medium', fontWeight: '700' }],
  ['a face of the family', { fontFamily: 'Montserrat-SemiBold' }, { fontFamily: 'Montserrat-SemiBold' }],
  ['a face and another weight', { fontFamily: 'Montserrat-SemiBold', fontWeight: 'bold' }, { fontFamily: 'Montserrat-Bold' }],
  ['another family', { fontFamily: 'Roboto', fontWeight: '700' }, { fontFamily: 'Roboto-700' }],
  ['another family alone', { fontFamily: 'Roboto' }, { fontFamily: 'Roboto' }],
  [
    'several styles',
    [{ color: 'red', fontWeight: 'bold' }, undefined, { color: 'blue' }],
    { color: 'blue', fontFamily: 'Montserrat-Bold' },
  ],
])('the font of a text follows from %s', (_, style, expected) => {
  expect(getStyleView(style)).toEqual(expected);
});
