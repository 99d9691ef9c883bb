/*
 * Keeps one view at a time and takes it through coming in, standing and leaving. `show` and `hide`
 * decide by `next`, which is written at once, while drawing follows the React state. `hide` leads
 * to `leave`, which only lowers `isShown`; the Popup then reports through `onGone`, and `end`
 * removes the view and runs what was waiting for that. A single timer holds back the leaving of a
 * sheet that is still coming in, so `show`, `hide` and unmounting each clear it first.
 */
import { Component, type CSSProperties, createRef, type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import { addBackHandler, isReachable, Popup } from '@/platform';
import styles from './Overlay.module.css';

export interface View {
  component: ReactElement;
  /** Milliseconds of the way in, and of the way out. */
  duration: number;
  bgColor: string;
  onShow?(view: { height: number }): void;
  onHide?(): void;
  onHidden?(): void;
}

interface OverlayProps {
  /** In the middle, or from the bottom edge. Only the latter can be told to leave while it still comes in. */
  kind: 'card' | 'sheet';
}

interface State {
  /**
   * A new key makes the Popup mount anew and so play its way in; the same key only swaps the
   * content.
   */
  view: (View & { key: number }) | null;
  isLeaving: boolean;
}

const isFunction = (value: unknown): value is () => void => typeof value === 'function';

/** Room for a single view above the screens: the next one takes its place. */
export class Overlay extends Component<OverlayProps, State> {
  override state: State = { view: null, isLeaving: false };
  /** The state as it will be drawn next. */
  private next = this.state;
  private readonly element = createRef<HTMLDivElement>();
  private count = 0;
  /**
   * On the clock of `performance.now()`. A view that replaces a standing one doesn't move it.
   */
  private isThereAt = 0;
  private timer?: ReturnType<typeof setTimeout>;
  /**
   * Callbacks of `hide` that wait for the view to be gone. If there are any, `onHidden` isn't
   * called.
   */
  private afterwards: (() => void)[] = [];
  private releaseBack = () => {};

  override componentDidMount(): void {
    this.releaseBack = addBackHandler(this.pressBack);
  }

  override componentWillUnmount(): void {
    clearTimeout(this.timer);
    this.releaseBack();
  }

  /**
   * Also calls off a leaving that is still waiting on the timer, and drops the callbacks that came
   * with it.
   */
  show(view: View): void {
    clearTimeout(this.timer);
    // What takes the place of a view that is there stands there at once.
    const isThere = this.next.view && !this.next.isLeaving;
    if (!isThere) this.isThereAt = performance.now() + view.duration;
    const key = isThere ? this.count : ++this.count;
    this.afterwards = [];
    this.change({ view: { ...view, key }, isLeaving: false });
  }

  hide(callback?: unknown): void {
    const { view, isLeaving } = this.next;
    const isSheet = this.props.kind === 'sheet';
    if (!view || isLeaving) {
      // Nothing is left to wait for, so a sheet's callback runs at once; a card's is dropped.
      if (isSheet && isFunction(callback)) callback();
      return;
    }
    const left = this.isThereAt - performance.now();
    // With a duration of 400, a `hide` after 150 ms is ignored for a card, callback included; a
    // sheet leaves 250 ms later.
    if (left > 0 && !isSheet) return;
    if (isFunction(callback)) this.afterwards.push(callback);
    clearTimeout(this.timer);
    if (left > 0) this.timer = setTimeout(this.leave, left);
    else this.leave();
  }

  private readonly leave = (): void => {
    this.change({ ...this.next, isLeaving: true });
    this.next.view?.onHide?.();
  };

  /**
   * The list is emptied first and the callbacks run only after the empty state is drawn, so one of
   * them can show the next view without its being wiped out here.
   */
  private readonly end = (): void => {
    const { afterwards } = this;
    const { view } = this.next;
    this.afterwards = [];
    this.change({ view: null, isLeaving: false }, () => {
      if (afterwards.length > 0) for (const callback of afterwards) callback();
      else view?.onHidden?.();
    });
  };

  private change(next: State, after?: () => void): void {
    this.next = next;
    this.setState(next, after);
  }

  private readonly pressBack = (): boolean => {
    // False passes Back on. Otherwise it counts as used, even when `hide` ignores it because a
    // card is still coming in.
    if (!this.next.view || !this.element.current || !isReachable(this.element.current)) return false;
    this.hide();
    return true;
  };

  override render() {
    const { view, isLeaving } = this.state;
    const { kind } = this.props;
    return (
      <div ref={this.element} className={styles.place} style={{ '--backdrop': view?.bgColor } as CSSProperties}>
        {view && (
          <Popup
            key={view.key}
            kind={kind}
            back="passes"
            closable="beside"
            isShown={!isLeaving}
            onClose={() => this.hide()}
            onGone={this.end}
            ground={styles.ground}
            className={styles[kind]}
            style={{ animationDuration: `${view.duration}ms` }}
          >
            <Measured onShow={view.onShow}>{view.component}</Measured>
          </Popup>
        )}
      </div>
    );
  }
}

/** Tells the height of what it holds, at first and after each change. */
function Measured({ onShow, children }: Pick<View, 'onShow'> & { children: ReactElement }) {
  const element = useRef<HTMLDivElement>(null);
  // Calls the `onShow` of the latest drawing, though the observer is set up only once.
  const tell = useEffectEvent((height: number) => onShow?.({ height }));
  useEffect(() => {
    const view = element.current;
    if (!view) return;
    // No height is -1, so the first report gets through. Later ones that change only the width are
    // held back.
    let last = -1;
    const observer = new ResizeObserver(() => {
      const { offsetHeight } = view;
      if (offsetHeight !== last) tell(offsetHeight);
      last = offsetHeight;
    });
    observer.observe(view);
    return () => observer.disconnect();
  }, []);
  return <div ref={element}>{children}</div>;
}
