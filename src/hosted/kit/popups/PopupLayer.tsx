/*
 * Keeps an app's open popups in three queues and renders at most one from each. showPopup files an
 * element in its queue, render picks the one to show, and Shown creates its handle and gives it to
 * the content through context. Ending the handle takes the entry out of the state, and the next in
 * the queue comes up. The mounted handles are also listed in shown, outside the state, for Back
 * and for lookups by refId.
 */
import { Component, createRef, type ReactElement, useLayoutEffect, useState } from 'react';
import { backPatience } from '@/core';
import { addBackHandler, isReachable } from '@/platform';
import type { Foundation } from '../foundation';
import { chooseShown, isRepeat, type Layer, layerOf, layers } from './layers';
import styles from './PopupLayer.module.css';
import { type LoadingWish, ShownContext, type ShownPopup } from './shown';
import type { PopupProps } from './types';

interface Entry extends PopupProps {
  key: number;
  popup: ReactElement<PopupProps>;
}

type Open = Record<Layer, readonly Entry[]>;

const nothing: Open = { popups: [], loading: [], sheets: [] };

interface Props {
  foundation: Foundation;
  wish: LoadingWish;
}

/** Shows an app's popups above all else of the app. */
export class PopupLayer extends Component<Props, Open> {
  override state = nothing;
  private readonly element = createRef<HTMLDivElement>();
  /** In the order in which they came up. */
  private shown: ShownPopup[] = [];
  /**
   * Gives every entry a key of its own, even when the same element is shown twice.
   */
  private count = 0;
  private releaseBack = () => {};

  override componentDidMount(): void {
    this.releaseBack = addBackHandler(this.pressBack);
  }

  override componentWillUnmount(): void {
    this.releaseBack();
  }

  showPopup(popup: ReactElement<PopupProps>): void {
    const layer = layerOf(popup.props);
    if (!layer) return;
    const entry = { ...popup.props, key: ++this.count, popup };
    // The updater sees what was filed earlier in the same batch, so two quick calls with one
    // unique refId leave one entry. Null keeps the state as it is.
    this.setState((open) => (isRepeat(entry, open[layer]) ? null : { ...open, [layer]: [...open[layer], entry] }));
  }

  /** Everything goes at once; no popup is asked, nor told. */
  clear(after?: () => void): void {
    this.setState(nothing, after);
  }

  /**
   * Loading popups and sheets stay.
   */
  clearPopup(after?: () => void): void {
    this.setState({ popups: [] }, after);
  }

  getInstance(refId: string): ShownPopup | null {
    // Finds mounted popups only, not those that wait; an empty refId finds nothing.
    return (refId && this.shown.find(({ props }) => props.refId === refId)) || null;
  }

  /** The newest popup has it, whichever layer it lies in. What covers the whole app, such as another screen, keeps its own. */
  private readonly pressBack = (): boolean => {
    const newest = this.shown.at(-1);
    if (!newest || !this.element.current || !isReachable(this.element.current)) return false;
    if (newest.props.passesBack) return false;
    newest.requestCancel();
    return true;
  };

  private open(entry: Entry): ShownPopup {
    const waitingForEnd: (() => void)[] = [];
    const { foundation, wish } = this.props;
    // Compares keys, as several entries may share a refId.
    const remove = (entries: readonly Entry[]) => entries.filter((other) => other.key !== entry.key);
    const popup: ShownPopup = {
      props: entry.popup.props,
      foundation,
      wish,
      since: performance.now(),
      whenGone: (after) => {
        if (after) waitingForEnd.push(after);
      },
      // One that was taken away, or that waits behind another by now, has nothing to end.
      end: () => {
        if (!this.shown.includes(popup)) return;
        // Done at once, before React unmounts the popup, so a second end in the same turn returns
        // early and the callbacks don't run twice.
        this.hold(popup, false);
        this.setState(
          ({ popups, loading, sheets }) => ({ popups: remove(popups), loading: remove(loading), sheets: remove(sheets) }),
          () => {
            // The entry has left the state by now. onClose goes first, then the whenGone callbacks
            // in the order they were added.
            popup.props.onClose?.();
            for (const after of waitingForEnd) after();
          },
        );
      },
      close: (after) => {
        popup.whenGone(after);
        popup.end();
      },
      requestCancel: () => {
        // Nobody is locked in for long by what he waits for.
        const isLate = performance.now() - popup.since >= backPatience;
        // After backPatience a loading popup goes even if cancelable is false; before that,
        // cancelable decides.
        if (popup.hideLoading && isLate) popup.hideLoading(false);
        else if (popup.props.cancelable !== false) popup.close();
      },
    };
    return popup;
  }

  private hold(popup: ShownPopup, isShown: boolean): void {
    // Filtering first keeps a popup from standing in the list twice.
    this.shown = this.shown.filter((other) => other !== popup);
    if (isShown) this.shown.push(popup);
  }

  override render() {
    return (
      <div ref={this.element} className={styles.layer}>
        {layers.map((name) => {
          // A higher priority displaces the popup on show: with 3 shown and 5 added, the 3
          // unmounts, and later mounts anew with a fresh handle and fresh component state.
          const entry = chooseShown(this.state[name]);
          return (
            entry && (
              <Shown key={entry.key} open={() => this.open(entry)} hold={(popup, isShown) => this.hold(popup, isShown)}>
                {entry.popup}
              </Shown>
            )
          );
        })}
      </div>
    );
  }
}

interface ShownProps {
  open(): ShownPopup;
  hold(popup: ShownPopup, isShown: boolean): void;
  children: ReactElement;
}

function Shown({ open, hold, children }: ShownProps) {
  // Keeps the first handle, although each render of the layer passes a new open function.
  const [popup] = useState(open);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it comes up
  useLayoutEffect(() => {
    // Layout effects of the children run before this one, so getInstance doesn't find the popup
    // during them.
    hold(popup, true);
    return () => hold(popup, false);
  }, []);
  return <ShownContext value={popup}>{children}</ShownContext>;
}
