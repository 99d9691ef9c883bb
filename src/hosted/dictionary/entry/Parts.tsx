import { Children, type ReactNode } from 'react';
import { inOrder } from './inOrder';

/** Parts of an entry, one below the other. What can't be drawn is left out. */
export const Parts = ({ children }: { children: ReactNode }) => inOrder(Children.toArray(children), (part) => part);
