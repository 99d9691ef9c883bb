import {
  type CSSProperties,
  memo,
  type ReactNode,
  type Ref,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { isReachable, moveTime, sleep } from '@/platform';
import styles from './TurningLeaf.module.css';
import { isField } from './takeFocus';
import { type Pull, ZoomPicture, type ZoomPictureRef } from './ZoomPicture';
import type { Zoom } from './zoom';

export type Side = 'left' | 'right';
type Way = 1 | -1;

/** A finger's way over the book, in stage units from its left edge. */
export interface Swipe {
  from: number;
  /** To the right positive. */
  by: number;
}

export interface TurningLeafRef {
  /** Turns one leaf, unless one is turning or there is none. */
  turn(way: Way): Promise<void>;
  /** Shows a position at once. */
  moveTo(position: number): void;
  /** Ends when the pictures shown are there, or when patience ends: after a second, or as many milliseconds. */
  drawn(patience?: number): Promise<void>;
}

interface Props {
  ref?: Ref<TurningLeafRef>;
  /** How many positions there are, and the first one shown. */
  length: number;
  start?: number;
  /** Of one side, in stage units. */
  width: number;
  height: number;
  /** Room beside the pages that is zoomed with them, for what lies behind the book. */
  edge?: number;
  duration?: number;
  /** The largest zoom. */
  most?: number;
  /** Told how the book is zoomed, at first and with every change. It stays the same function. */
  onZoom?(zoom: Zoom): void;
  /** What a swipe turns: a leaf forward or back, nothing at all, or 'wait' for more of its way. */
  judge(swipe: Swipe): Way | 'nothing' | 'wait';
  /** Asked before every turn, as when pages need the network. */
  mayTurn?(): Promise<boolean>;
  /** Each page fills both sides. */
  isWhole?: boolean;
  /** The paper of one side: a page, or half of one that fills both. Kept while the function stays the same. */
  renderSide(position: number, side: Side): ReactNode;
  /** What lies on a side. It may stick out, and only that of the position shown can be pressed. */
  renderOver?(position: number, side: Side): ReactNode;
  onTurned(position: number): void;
  /** What lies behind the pages. */
  children?: ReactNode;
}

const Content = memo(function Content(props: { render: Props['renderSide']; position: number; side: Side }) {
  return props.render(props.position, props.side);
});

const sides = ['left', 'right'] as const;
const edgeOn = 'rotateY(90deg)';
/** Half-way the leaf stands on edge; then its back comes down on the other side. */
const folds = {
  front: [{ transform: 'none' }, { transform: edgeOn, offset: 0.5 }, { transform: edgeOn }],
  back: [{ transform: edgeOn }, { transform: edgeOn, offset: 0.5 }, { transform: 'none' }],
};

/** Makes pictures ready to be drawn before their page comes to light. */
async function decode(pictures: Iterable<HTMLImageElement>, patience: number): Promise<void> {
  await Promise.race([Promise.allSettled([...pictures].map((picture) => picture.decode())), sleep(patience)]);
}

const picturesOf = (book: ParentNode | null, selector = 'img') => [...(book?.querySelectorAll<HTMLImageElement>(selector) ?? [])];

/** A book of two sides whose leaves turn about its middle, by swipes, by arrow keys or when its owner asks. */
export function TurningLeaf({
  ref,
  length,
  start = 0,
  width,
  height,
  edge = 0,
  duration = 500,
  most = 1,
  onZoom,
  judge,
  mayTurn,
  isWhole = false,
  renderSide,
  renderOver,
  onTurned,
  children,
}: Props) {
  const [{ at, way }, setView] = useState<{ at: number; way: Way | 0 }>({ at: start, way: 0 });
  const book = useRef<HTMLDivElement>(null);
  const zoom = useRef<ZoomPictureRef>(null);
  const now = useRef({ at: start, isTurning: false, isJudged: false });
  /** Drawn when there is time for it: the leaves to come. */
  const near = useDeferredValue(at);

  const land = (position: number) => {
    now.current.at = position;
    now.current.isTurning = false;
    setView({ at: position, way: 0 });
  };

  const turn = async (next: Way) => {
    const { current: state } = now;
    if (state.isTurning) return;
    state.isTurning = true;
    const target = state.at + next;
    const isAllowed = (await mayTurn?.().catch(() => false)) ?? true;
    if (isAllowed && target >= 0 && target < length) {
      // Those still on their way are not waited for.
      await decode(
        picturesOf(book.current).filter((picture) => picture.complete),
        100,
      );
      // A jump may have come between.
      if (state.isTurning && state.at === target - next) {
        zoom.current?.reset();
        setView({ at: state.at, way: next });
        return;
      }
    }
    state.isTurning = false;
  };

  useImperativeHandle(ref, () => ({
    turn,
    moveTo: land,
    drawn: (patience = 1000) => decode(picturesOf(book.current, '[data-shown] img'), patience),
  }));

  const latest = useRef({ land, onTurned });
  latest.current = { land, onTurned };
  useLayoutEffect(() => {
    if (!way || !book.current) return;
    let isOver = false;
    const folded = [...book.current.querySelectorAll<HTMLElement>('[data-fold]')];
    const turns = folded.map((part) =>
      part.animate(folds[part.dataset.fold as keyof typeof folds], { duration: moveTime(duration), fill: 'forwards' }),
    );
    // A hidden page draws nothing, so that its animations never end.
    void Promise.race([Promise.all(turns.map(({ finished }) => finished)), sleep(duration + 500)])
      .catch(() => {})
      .then(() => {
        if (isOver) return;
        const position = at + way;
        latest.current.land(position);
        // The page is drawn first, and then what its owner has to do for it. A jump may come between, or another view.
        setTimeout(() => {
          if (book.current && now.current.at === position) latest.current.onTurned(position);
        });
      });
    return () => {
      isOver = true;
      for (const each of turns) each.cancel();
    };
  }, [at, way, duration]);

  const pull = ({ from, by, isFirst }: Pull) => {
    const { current: state } = now;
    if (isFirst) state.isJudged = state.isTurning;
    if (state.isJudged) return;
    const verdict = judge({ from: from.x - edge, by: by.x });
    if (verdict === 'wait') return;
    state.isJudged = true;
    if (verdict !== 'nothing') void turn(verdict);
  };

  const turnByKey = useEffectEvent((event: KeyboardEvent) => {
    const { key, target, altKey, ctrlKey, metaKey } = event;
    const next = ({ ArrowLeft: -1, ArrowRight: 1 } as const)[key];
    if (!next || altKey || ctrlKey || metaKey || event.defaultPrevented) return;
    if (!book.current || !isReachable(book.current) || (target instanceof Element && isField(target))) return;
    // It turns what a swipe over the whole outer page would.
    const verdict = judge({ from: next === 1 ? 2 * width : 0, by: -next * width });
    if (typeof verdict === 'number') void turn(verdict);
  });
  useEffect(() => {
    const press = (event: KeyboardEvent) => turnByKey(event);
    window.addEventListener('keydown', press);
    return () => window.removeEventListener('keydown', press);
  }, []);

  const positions = [...new Set([near - 1, near, near + 1, at, at + way])].filter((each) => each >= 0 && each < length);
  const parts = positions.sort((a, b) => a - b).flatMap((position) => sides.map((side) => ({ position, side })));

  /** The leaf that turns has the old position in front and the new one on its back. */
  const foldOf = (position: number, side: Side) => {
    if (!way || (side === 'right') !== (position === at ? way === 1 : way === -1)) return undefined;
    return position === at ? 'front' : position === at + way ? 'back' : undefined;
  };
  const layer = (render: Props['renderSide'], look: string | undefined) =>
    parts.map(({ position, side }) => (
      <div
        key={`${position}${side}`}
        className={`${styles.side} ${styles[side]} ${look ?? ''}`}
        data-fold={foldOf(position, side)}
        data-shown={position === at || undefined}
        hidden={position !== at && position !== at + way}
      >
        <Content render={render} position={position} side={side} />
      </div>
    ));

  return (
    <div
      className={styles.book}
      style={{ '--side': `${width}px`, '--height': `${height}px`, '--edge': `${edge}px` } as CSSProperties}
    >
      <ZoomPicture ref={zoom} most={most} onZoom={onZoom} onPull={pull}>
        {children}
        <div ref={book} className={styles.leaves} data-whole={isWhole || undefined} inert={way !== 0}>
          {layer(renderSide, styles.paper)}
          {renderOver && layer(renderOver, styles.over)}
        </div>
      </ZoomPicture>
    </div>
  );
}
