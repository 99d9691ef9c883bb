import type { ComponentProps, Key } from 'react';
import { useSettling } from '@/platform';
import { ScreenBoundary } from './ScreenBoundary';

interface OneByOneProps extends ComponentProps<'div'> {
  /** Another one with each thing that is shown. */
  shown: Key;
}

/**
 * Shows one thing after another in the same place, such as questions, cards or steps: each is made anew, and a tap that was
 * meant for the last one doesn't answer it. What can't be drawn says so, and the way to the next one stays.
 */
export function OneByOne({ shown, children, ...box }: OneByOneProps) {
  useSettling(shown);
  return (
    <div key={shown} {...box}>
      <ScreenBoundary isPart>{children}</ScreenBoundary>
    </div>
  );
}
