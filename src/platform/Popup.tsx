import {
  type CSSProperties,
  type PointerEvent,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { createPortal } from 'react-dom';
import { say } from './language';
import { nameByHeading } from './nameByHeading';
import { coverBelow, isReachable, type PopupLevel, topOfStage } from './overlay';
import styles from './Popup.module.css';
import { returnFocus } from './returnFocus';
import { keyboard } from './screen';
import { ignoreSecondTap, settle } from './settle';
import { useBackHandler } from './useBackHandler';

interface PopupProps {
  /** A card in the middle, or a sheet at the lower end. */
  kind?: 'card' | 'sheet';
  /** Above every screen, or in the screen that shows it, and hidden with that: there below the busy card, or above it. */
  level?: PopupLevel;
  /** Closed by a press beside it, or wherever it is pressed. */
  closable?: 'beside' | 'anywhere';
  /** What a press of Back does: it closes the popup, changes nothing, or is left to whoever shows the popup. */
  back?: 'closes' | 'stays' | 'passes';
  /** False lets it leave the way it came; `onGone` tells when it has left. */
  isShown?: boolean;
  /** Its content is there before it is first shown, and stays as it was left. Out of sight it can't be touched, reached or heard. */
  isKept?: boolean;
  onClose?(): void;
  onGone?(): void;
  /** Look of what covers the screen: colour, blur, layer. */
  ground?: string;
  /** Look of the card or sheet. */
  className?: string;
  style?: CSSProperties;
  role?: 'dialog' | 'alertdialog';
  id?: string;
  'aria-label'?: string;
  'aria-labelledby'?: string;
  'aria-describedby'?: string;
  children: ReactNode;
}

/**
 * What comes up over a screen and is done with before that goes on. What lies below is inert meanwhile, the focus comes and
 * goes back, and a field stays above the keyboard.
 */
export function Popup({ isShown = true, isKept = false, onGone, ...popup }: PopupProps) {
  const [isDrawn, setDrawn] = useState(isShown);
  if (isShown && !isDrawn) setDrawn(true);
  const leave = () => {
    setDrawn(false);
    onGone?.();
  };
  return (isDrawn || isKept) && <Layer {...popup} isAway={!isDrawn} isLeaving={!isShown} onGone={leave} />;
}

function Layer({
  kind = 'card',
  level = 'screen',
  closable,
  back = 'closes',
  isAway,
  isLeaving,
  onClose,
  onGone,
  ground = '',
  className = '',
  role = 'dialog',
  children,
  ...box
}: Omit<PopupProps, 'isShown' | 'isKept'> & { isAway: boolean; isLeaving: boolean; onGone(): void }) {
  const layer = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  // Asked before a field of the popup takes the focus.
  const [focused, setFocused] = useState(() => document.activeElement);
  const [wasAway, setAway] = useState(isAway);
  if (wasAway !== isAway) {
    setAway(isAway);
    setFocused(document.activeElement);
  }
  const lastPress = useRef<globalThis.PointerEvent>(null);
  const hasName = Boolean(box['aria-label'] || box['aria-labelledby']);
  const covered = useSyncExternalStore(keyboard.subscribe, keyboard.height);

  useLayoutEffect(() => {
    const element = layer.current;
    if (isLeaving || !element) return;
    if (!hasName) nameByHeading(content.current);
    const uncover = coverBelow(element, level);
    const wake = settle();
    if (!element.contains(document.activeElement)) content.current?.focus({ preventScroll: true });
    return () => {
      uncover();
      wake();
    };
  }, [isLeaving, level, hasName]);

  // Later than that: while React changes the page, it puts the focus back where it was.
  useEffect(() => {
    const element = layer.current;
    if (isLeaving || !element) return;
    return () => {
      const { activeElement } = document;
      const isFree = activeElement === document.body || element.contains(activeElement);
      if (isFree) returnFocus(focused);
      if (lastPress.current) ignoreSecondTap(lastPress.current);
    };
  }, [isLeaving, focused]);

  useBackHandler(
    () => {
      if (!layer.current || !isReachable(layer.current)) return false;
      if (back === 'closes') onClose?.();
      return true;
    },
    { isOn: back !== 'passes' && !isLeaving, above: level === 'screen' ? undefined : 'overCard' },
  );

  useEffect(() => {
    const field = document.activeElement;
    if (covered > 0 && field !== content.current && content.current?.contains(field)) field?.scrollIntoView({ block: 'nearest' });
  }, [covered]);

  const tellGone = useEffectEvent(onGone);
  useEffect(() => {
    if (!isLeaving || isAway) return;
    let isBack = false;
    const moves = [layer.current, content.current].flatMap((element) => element?.getAnimations() ?? []);
    void Promise.allSettled(moves.map(({ finished }) => finished)).then(() => {
      if (!isBack) tellGone();
    });
    return () => {
      isBack = true;
    };
  }, [isLeaving, isAway]);

  const drawn = (
    // biome-ignore lint/a11y/noStaticElementInteractions: Back and the button below close it too
    // biome-ignore lint/a11y/useKeyWithClickEvents: see above
    <div
      ref={layer}
      className={`${styles.layer} ${ground}`}
      style={{ '--keyboard': `${covered}px` } as CSSProperties}
      data-kind={kind}
      data-level={level}
      data-away={isAway || undefined}
      data-leaving={isLeaving || undefined}
      data-with-keyboard={covered > 0 || undefined}
      onPointerUpCapture={(event: PointerEvent) => {
        lastPress.current = event.nativeEvent;
      }}
      onClick={closable === 'anywhere' ? onClose : undefined}
    >
      {closable && (
        <button
          type="button"
          className={styles.outside}
          lang={document.documentElement.lang}
          aria-label={say('Close', 'Đóng')}
          onClick={closable === 'beside' ? onClose : undefined}
        />
      )}
      <div {...box} {...{ role, 'aria-modal': true }} ref={content} className={`${styles.box} ${className}`} tabIndex={-1}>
        {children}
      </div>
    </div>
  );
  return level === 'screen' || level === 'overCard' ? drawn : createPortal(drawn, topOfStage());
}
