import { Activity, type ReactNode, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { moveTime, nameByHeading, ScreenContext } from '@/platform';
import styles from './StackScreens.module.css';
import { takeFocus } from './takeFocus';

interface Movement {
  duration: number;
  /** What the new screen does while it comes. */
  upper: PropertyIndexedKeyframes;
  /** What the old one does below it meanwhile. Without this it is gone at once, and going back moves nothing. */
  lower?: PropertyIndexedKeyframes;
}

/** How a new screen comes: from the right, rising a little, or appearing in its place. Going back reverses it. */
const movements = {
  slide: {
    duration: 250,
    upper: { transform: ['translateX(100%)', 'none'] },
    lower: { transform: ['none', 'translateX(-25%)'] },
  },
  rise: { duration: 250, upper: { opacity: [0, 1], transform: ['translateY(8%)', 'none'] }, lower: {} },
  appear: { duration: 200, upper: { opacity: [0, 1] } },
} satisfies Record<string, Movement>;

export type Transition = keyof typeof movements;

interface Screen {
  key: string;
  /** For those who listen; without it they hear its heading. */
  name?: string;
  content: ReactNode;
}

interface StackScreensProps {
  /** The last one is the shown one. */
  open: readonly Screen[];
  transition: Transition;
}

/** From which screen, while the next one takes its place. */
interface Move {
  from: Screen;
  isBack: boolean;
}

/** Browsers until 2024 know no way to keep in sight what React has hidden: there going back moves nothing. */
const canLeave = () => CSS.supports('transition-behavior', 'allow-discrete');

/** Keeps the screens below the top one mounted, and hidden, so that going back finds them as they were left. */
export function StackScreens({ open, transition }: StackScreensProps) {
  const movement: Movement = movements[transition];
  const [{ move, ...last }, setState] = useState<{ open: typeof open; move: Move | null }>({ open, move: null });
  const top = open.at(-1);
  if (last.open !== open) {
    const from = last.open.at(-1);
    const isBack = open.length < last.open.length;
    const isMoved = isBack ? movement.lower !== undefined && canLeave() : open.length > 1;
    setState({ open, move: from?.key === top?.key ? move : from && isMoved ? { from, isBack } : null });
  }

  const drawn = [...open];
  const isClosed = ({ key }: Screen) => open.every((screen) => screen.key !== key);
  // It lies above the one that it uncovers, or below the one that has taken its place.
  if (move && movement.lower && isClosed(move.from)) drawn.splice(move.isBack ? open.length : -1, 0, move.from);

  return drawn.map((screen) => {
    const isTop = screen.key === top?.key;
    // The shown one comes above the old one, or is uncovered below it.
    const part = isTop === move?.isBack ? 'lower' : 'upper';
    const isMoving = move && (isTop || screen.key === move.from.key);
    return (
      <Frame
        key={screen.key}
        {...{ screen, movement, isTop }}
        isClosed={isClosed(screen)}
        frames={isMoving ? movement[part] : undefined}
        isBack={move?.isBack ?? false}
        onMoved={() => setState((state) => ({ ...state, move: null }))}
      />
    );
  });
}

interface FrameProps {
  screen: Screen;
  isTop: boolean;
  isClosed: boolean;
  movement: Movement;
  /** Its own part of the movement, as long as that lasts. */
  frames: PropertyIndexedKeyframes | undefined;
  isBack: boolean;
  onMoved(): void;
}

function Frame({ screen, isTop, isClosed, movement: { duration, lower }, frames, isBack, onMoved }: FrameProps) {
  const frame = useRef<HTMLDivElement>(null);
  const end = useEffectEvent(onMoved);
  useLayoutEffect(() => {
    const direction = isBack ? 'reverse' : 'normal';
    const easing = isBack ? 'ease-in' : 'ease-out';
    const moving = frames && frame.current?.animate(frames, { duration: moveTime(duration), direction, easing, fill: 'both' });
    if (!moving) return;
    moving.onfinish = () => end();
    return () => moving.cancel();
  }, [frames, duration, isBack]);

  const section = useRef<HTMLElement>(null);
  const hasName = Boolean(screen.name);
  const left = useRef<Element>(null);
  useLayoutEffect(() => {
    const screen = section.current;
    if (!isTop || !screen) return;
    if (!hasName) nameByHeading(screen);
    takeFocus(screen, left.current);
    return () => {
      if (screen.contains(document.activeElement)) left.current = document.activeElement;
    };
  }, [isTop, hasName]);

  const isLeft = !isTop && frames !== undefined;
  return (
    <div ref={frame} className={styles.frame} hidden={!isTop && !isLeft} inert={isLeft} data-kept={lower && ''}>
      {/* What is closed takes its last steps at once, though it is still seen while it leaves. */}
      <Activity mode={isClosed ? 'hidden' : 'visible'}>
        <section ref={section} className={styles.screen} aria-label={screen.name} tabIndex={-1} data-screen>
          <ScreenContext value={screen.key}>{screen.content}</ScreenContext>
        </section>
      </Activity>
    </div>
  );
}
