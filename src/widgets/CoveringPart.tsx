import { type ComponentProps, useEffect, useLayoutEffect, useRef } from 'react';
import { nameByHeading, returnFocus } from '@/platform';
import { takeFocus } from './takeFocus';

/** What takes the place of a page inside its screen. The focus comes with it, and goes back to what has opened it. */
export function CoveringPart(props: ComponentProps<'section'>) {
  const part = useRef<HTMLElement>(null);
  const opener = useRef<Element>(null);
  const hasName = Boolean(props['aria-label']);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it comes up
  useLayoutEffect(() => {
    if (!part.current) return;
    opener.current = document.activeElement;
    if (!hasName) nameByHeading(part.current);
    takeFocus(part.current);
  }, []);
  // By then the page below is seen again.
  useEffect(
    () => () => {
      if (document.activeElement === document.body) returnFocus(opener.current);
    },
    [],
  );
  return <section ref={part} tabIndex={-1} {...props} />;
}
