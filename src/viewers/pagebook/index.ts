import { createElement } from 'react';
import type { ScreenProps } from '@/core';
import { BookViewer } from './BookViewer';

export { bookBox, menuButtonSize } from './sizes';

/** Page books, workbooks, student books and slide books. */
export const eWBSc = ({ route }: ScreenProps<'eWBSc'>) => createElement(BookViewer, { params: route.params });

/** Slide books with a board of their own. */
export const BookTemplateSC = ({ route }: ScreenProps<'BookTemplateSC'>) =>
  createElement(BookViewer, { params: route.params, isTemplate: true });
