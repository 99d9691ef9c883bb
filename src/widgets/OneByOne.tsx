import { type ComponentProps, type Key, useLayoutEffect, useRef } from 'react';
import { isFocusLost, nameByHeading, useSettling } from '@/platform';
import { ScreenBoundary } from './ScreenBoundary';
import { takeFocus } from './takeFocus';

interface OneByOneProps extends ComponentProps<'section'> {
  /** Another one with each thing that is shown. */
  shown: Key;
  /** Leads to the next one. With it, one that can't be drawn says so, and can be passed over. */
  onSkip?(): void;
}

/**
 * Shows one thing after another in the same place, such as questions, cards or steps: each is made anew, and a tap that was
 * meant for the last one doesn't answer it.
 */
export function OneByOne({ shown, onSkip, children, ...box }: OneByOneProps) {
  useSettling(shown);
  const part = useRef<HTMLElement>(null);
  const last = useRef(shown);
  useLayoutEffect(() => {
    // The first one may have taken the place of something else, such as a film.
    if (part.current && (last.current !== shown || isFocusLost())) {
      nameByHeading(part.current);
      takeFocus(part.current);
    }
    last.current = shown;
  }, [shown]);
  return (
    <section key={shown} ref={part} tabIndex={-1} {...box}>
      {onSkip ? (
        <ScreenBoundary button="Continue" onLeave={onSkip}>
          {children}
        </ScreenBoundary>
      ) : (
        children
      )}
    </section>
  );
}
