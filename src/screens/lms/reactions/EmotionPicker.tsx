/*
 * Draws the reaction kinds as a menu and hands the pressed one to the callback. Nothing appears
 * until getDataEmotion has answered; then the row scrolls into view and takes the focus, which the
 * arrow keys move along it.
 */
import { type CSSProperties, type KeyboardEvent, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type LmsReactionKind, useLanguage } from '@/core';
import { ScaleButton } from '@/widgets';
import styles from './EmotionPicker.module.css';
import { getDataEmotion } from './kinds';
import { kindName } from './tally';

const focus = (element: Element | null | undefined) => element instanceof HTMLElement && element.focus({ preventScroll: true });

/**
 * At either end there is no sibling, so the focus stays where it is and doesn't wrap round.
 */
const walk = ({ key, target }: KeyboardEvent) => {
  if (key === 'ArrowRight') focus((target as Element).nextElementSibling);
  if (key === 'ArrowLeft') focus((target as Element).previousElementSibling);
};

/** A row of reactions that come up one after another. Whoever shows it closes it. */
export function EmotionPicker({ callback }: { callback(kind: LmsReactionKind): void }) {
  const language = useLanguage();
  const [kinds, setKinds] = useState<LmsReactionKind[] | null>(null);
  useEffect(() => void getDataEmotion().then(setKinds), []);

  const row = useRef<HTMLSpanElement>(null);
  useLayoutEffect(() => {
    // The opener is read before the focus moves, or it would be a menu item itself. While the
    // kinds are null there is no menu, and the steps below do nothing.
    const [menu, opener] = [kinds && row.current, document.activeElement];
    menu?.scrollIntoView({ block: 'nearest' });
    focus(menu?.firstElementChild);
    // The focus goes back only if it is still in the menu, so an element that the user has gone to
    // meanwhile keeps it.
    return () => void (menu?.contains(document.activeElement) && focus(opener));
  }, [kinds]);

  return (
    kinds && (
      <span ref={row} className={styles.picker} role="menu" onKeyDown={walk}>
        {kinds.map((kind, place) => (
          <ScaleButton
            key={kind.Id}
            role="menuitem"
            activeScale={1.1}
            aria-label={kindName(kind, language)}
            style={{ '--delay': `${10 + 50 * place}ms` } as CSSProperties}
            onPress={() => callback(kind)}
          >
            <img src={kind.ImageUrl} alt="" />
          </ScaleButton>
        ))}
      </span>
    )
  );
}
