import { Component, createRef, type KeyboardEvent, type ReactNode } from 'react';
import { announce, boxOnStage, moveTime } from '@/platform';
import styles from './DropField.module.css';
import { keepInRoom, type Point, type Room, roomWithin } from './drag';
import { type Drag, type DragSettings, followFinger } from './useDrag';

interface Props {
  /**
   * A piece was let go. The target is the innermost one below the finger, none beside all of them. Where the piece lies from
   * then on is up to whoever draws it.
   */
  onDrop(piece: string, target: string | undefined): void;
  /** It is carried over another target, or out of the last one. */
  onOver?(piece: string, target: string | undefined): void;
  /** The browser took the finger away: nothing is dropped, and what was shown meanwhile no longer holds. */
  onLost?(): void;
  /** Milliseconds that a finger rests on a piece before it lifts it, where the list around scrolls. */
  hold?: number;
  /** Pieces move up and down only. */
  isUpright?: boolean;
  /** The targets are rows: a piece may also be let go beside one. */
  isByHeight?: boolean;
  isDisabled?: boolean;
  className?: string;
  children: ReactNode;
}

interface Carried {
  piece: string;
  over: string | undefined;
  finger: Drag;
  /** What its place in the layout has moved by since it was lifted. */
  shift: Point;
  room: Room;
  scrolledFrom: number;
  /** Where its middle was. */
  from: Point;
  /** The keyboard carries it: the target that it has brought it to, null before the first one. */
  key?: string | null;
}

interface Before {
  places: Map<string, Point>;
  /** The piece that has the focus. */
  focused: string | undefined;
}

/** Milliseconds that a piece needs to its new place. */
const glide = 300;
/** How far the list goes at each step while a piece is held at its edge. */
const scrollStep = { pixels: 5, pause: 16 };
const endless = Number.POSITIVE_INFINITY;

const middleOf = (element: Element): Point => {
  const { left, right, top, bottom } = boxOnStage(element);
  return { x: (left + right) / 2, y: (top + bottom) / 2 };
};

const covers = (element: Element, { x, y }: Point, isByHeight = false): boolean => {
  const { left, right, top, bottom } = boxOnStage(element);
  return (isByHeight || (left <= x && x <= right)) && top <= y && y <= bottom;
};

/** The list around it that can be scrolled. */
function scrollerOf(element: Element): Element | undefined {
  for (let around: Element | null = element; around; around = around.parentElement) {
    const { overflowY } = getComputedStyle(around);
    if (/auto|scroll/.test(overflowY) && around.scrollHeight > around.clientHeight) return around;
  }
}

const pieceOf = (element: EventTarget | null): HTMLElement | null =>
  element instanceof Element ? element.closest<HTMLElement>('[data-piece]') : null;

/**
 * Pieces that are dragged onto targets: elements inside that are named by `data-piece` and `data-target`. After each drawing a
 * piece glides from where it was seen to where it lies now, also into another element. At the edge of a list the list scrolls.
 * By keyboard Enter takes a piece up, Tab brings it to the next target, Enter drops it there, and Escape puts it back.
 */
export class DropField extends Component<Props> {
  private readonly field = createRef<HTMLDivElement>();
  private pressed: HTMLElement | null = null;
  private carried: Carried | null = null;
  private scroller?: Element;
  private scrolling?: ReturnType<typeof setInterval>;
  private release = () => {};

  private readonly settings: DragSettings = {
    isFollowed: ({ isPrimary, target }) => {
      if (this.props.isDisabled || !isPrimary) return false;
      this.drop(true);
      this.pressed = pieceOf(target);
      return this.pressed !== null;
    },
    onLift: (at) => this.lift(at),
    onMove: (finger) => this.move({ ...finger }),
    onDrop: (_, isLost) => this.drop(isLost),
  };

  override componentDidMount(): void {
    const field = this.field.current;
    if (field) this.release = followFinger(field, () => ({ ...this.settings, hold: this.props.hold }));
    this.letFocus();
  }

  override componentWillUnmount(): void {
    clearInterval(this.scrolling);
    this.release();
  }

  private all(name: 'piece' | 'target'): HTMLElement[] {
    return [...(this.field.current?.querySelectorAll<HTMLElement>(`[data-${name}]`) ?? [])];
  }

  private find(name: string): HTMLElement | undefined {
    return this.all('piece').find(({ dataset }) => dataset.piece === name);
  }

  private lift(at: Point): void {
    const piece = this.pressed;
    const field = this.field.current;
    if (!piece?.dataset.piece || !field) return;
    this.scroller = scrollerOf(field);
    const free = { left: -endless, right: endless, top: -endless, bottom: endless };
    const room = this.scroller ? roomWithin(boxOnStage(piece), boxOnStage(this.scroller)) : free;
    this.carried = {
      piece: piece.dataset.piece,
      over: undefined,
      finger: { at, way: { x: 0, y: 0 } },
      shift: { x: 0, y: 0 },
      room: this.props.isUpright ? { ...room, left: 0, right: 0 } : { ...room, left: -endless, right: endless },
      scrolledFrom: this.scroller?.scrollTop ?? 0,
      from: middleOf(piece),
    };
    this.place();
  }

  /** The keyboard reaches every piece, whatever it is drawn by. */
  private letFocus(): void {
    for (const piece of this.all('piece')) {
      if (piece instanceof HTMLButtonElement) continue;
      piece.role = 'button';
      piece.tabIndex = this.props.isDisabled ? -1 : 0;
    }
  }

  private readonly pressKey = (event: KeyboardEvent): void => {
    const { key, target, shiftKey, repeat } = event;
    const piece = pieceOf(target);
    if (!piece || this.props.isDisabled) return;
    const isTaken = this.carried?.key !== undefined;
    // Buttons have a use of their own for the space bar.
    const isPress = key === 'Enter' || (key === ' ' && !(piece instanceof HTMLButtonElement));
    if (!isTaken && !isPress) return;
    event.preventDefault();
    if (repeat && isPress) return;
    if (!isTaken) {
      this.pressed = piece;
      this.lift(middleOf(piece));
      if (this.carried) this.carried.key = null;
    } else if (key === 'Tab') this.carry(shiftKey ? -1 : 1);
    else if (key === 'Escape') this.drop(true);
    else if (isPress) {
      const isTapped = this.carried?.key === null;
      this.drop(isTapped);
      if (isTapped) piece.click();
    }
  };

  /** Brings the piece to the next target, as a finger would. */
  private carry(step: 1 | -1): void {
    const { carried } = this;
    const targets = this.all('target').filter((target) => !target.querySelector('[data-target]'));
    const last = targets.findIndex(({ dataset }) => dataset.target === carried?.key);
    const next = (Math.max(last, step === 1 ? -1 : 0) + step + targets.length) % targets.length;
    const target = targets[next];
    if (!carried || !target) return;
    target.scrollIntoView({ block: 'nearest' });
    const at = middleOf(target);
    carried.key = target.dataset.target;
    carried.finger = { at, way: { x: at.x - carried.from.x, y: at.y - carried.from.y } };
    this.place();
    const language = target.closest<HTMLElement>('[lang]')?.lang;
    // biome-ignore lint/performance/useDomNodeTextContent: only the layout keeps the halves of a target apart
    announce(`${next + 1} / ${targets.length} ${target.ariaLabel ?? target.innerText}`, language);
    this.look();
  }

  /** Keeps the piece below the finger, wherever its place in the layout is by now. */
  private place(): void {
    const { carried } = this;
    const piece = carried && this.find(carried.piece);
    if (!piece) return;
    const way = keepInRoom(carried.finger.way, carried.room);
    const scrolled = (this.scroller?.scrollTop ?? 0) - carried.scrolledFrom;
    piece.dataset.lifted = '';
    piece.style.translate = `${way.x + carried.shift.x}px ${way.y + carried.shift.y + scrolled}px`;
  }

  private move(finger: Drag): void {
    const { carried, scroller } = this;
    if (!carried) return;
    carried.finger = finger;
    this.place();
    this.look();

    const { top, bottom } = carried.room;
    const direction = finger.way.y <= top ? -1 : finger.way.y >= bottom ? 1 : 0;
    clearInterval(this.scrolling);
    if (!direction || !scroller) return;
    this.scrolling = setInterval(() => {
      scroller.scrollTop += direction * scrollStep.pixels;
      this.place();
      this.look();
    }, scrollStep.pause);
  }

  private look(): void {
    const { carried } = this;
    if (!carried) return;
    const over = this.targetAt(carried.finger.at);
    if (over === carried.over) return;
    carried.over = over;
    this.props.onOver?.(carried.piece, over);
  }

  private targetAt(at: Point): string | undefined {
    return this.all('target').findLast((target) => covers(target, at, this.props.isByHeight))?.dataset.target;
  }

  private drop(isLost: boolean): void {
    const { carried } = this;
    clearInterval(this.scrolling);
    if (!carried) return;
    this.carried = null;
    if (isLost) {
      this.props.onOver?.(carried.piece, undefined);
      this.props.onLost?.();
    } else this.props.onDrop(carried.piece, this.targetAt(carried.finger.at));
    // It goes back by itself when nothing else has changed.
    this.forceUpdate();
  }

  override getSnapshotBeforeUpdate(): Before {
    const focused = pieceOf(document.activeElement);
    return {
      places: new Map(this.all('piece').map((piece) => [piece.dataset.piece ?? '', middleOf(piece)])),
      focused: this.field.current?.contains(focused) ? focused?.dataset.piece : undefined,
    };
  }

  override componentDidUpdate(_props: Props, _state: unknown, { places, focused }: Before): void {
    this.letFocus();
    // It is drawn in another element now, or no longer a piece.
    if (focused !== undefined && document.activeElement === document.body) {
      (this.find(focused) ?? this.all('piece')[0])?.focus({ preventScroll: true });
    }
    this.place();
    for (const piece of this.all('piece')) {
      const name = piece.dataset.piece ?? '';
      const isCarried = name === this.carried?.piece;
      if (!isCarried) piece.style.translate = '';
      const last = places.get(name);
      const now = middleOf(piece);
      const way = last && { x: last.x - now.x, y: last.y - now.y };
      if (!way || Math.hypot(way.x, way.y) < 1) {
        if (!isCarried) delete piece.dataset.lifted;
      } else if (isCarried && this.carried) {
        const { shift } = this.carried;
        this.carried.shift = { x: shift.x + way.x, y: shift.y + way.y };
        this.place();
      } else {
        const move = piece.animate(
          { translate: [`${way.x}px ${way.y}px`, '0px 0px'] },
          {
            duration: moveTime(glide),
            easing: 'ease-out',
          },
        );
        // Until then it lies above the others.
        move.onfinish = () => {
          if (name !== this.carried?.piece) delete piece.dataset.lifted;
        };
      }
    }
  }

  override render(): ReactNode {
    const { className = '', hold, isDisabled, children } = this.props;
    return (
      // biome-ignore lint/a11y/noStaticElementInteractions: its pieces are pressed
      <div
        ref={this.field}
        className={`${styles.field} ${className}`}
        data-held={Boolean(hold) || undefined}
        data-disabled={isDisabled || undefined}
        onKeyDown={this.pressKey}
      >
        {children}
      </div>
    );
  }
}
