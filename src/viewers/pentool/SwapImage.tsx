import type { ComponentProps } from 'react';
import { FastImageComponent } from '@/widgets';

/** The picture of a button that stays while its picture changes: it keeps its size, and turns until it has first come. */
export const SwapImage = (props: ComponentProps<typeof FastImageComponent>) => (
  <FastImageComponent NoReSize isAwaited {...props} />
);
