import type { ComponentProps, Key } from 'react';
import { useSettling } from '@/platform';

interface OneByOneProps extends ComponentProps<'div'> {
  /** Another one with each thing that is shown. */
  shown: Key;
}

/**
 * Shows one thing after another in the same place, such as questions, cards or steps: each is made anew, and a tap that was
 * meant for the last one doesn't answer it.
 */
export function OneByOne({ shown, ...box }: OneByOneProps) {
  useSettling(shown);
  return <div key={shown} {...box} />;
}
