import { Children, type ReactNode } from 'react';
import { ListEntry } from './ListEntry';

/** Parts of a page, each drawn by itself: what can't be drawn is left out, and the others stay. */
export const Parts = ({ children }: { children: ReactNode }) =>
  Children.map(children, (part) => part && <ListEntry item={part} draw={(part) => part} />);
