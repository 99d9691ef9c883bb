import { Component, type ReactNode } from 'react';
import { logger } from '@/platform';

interface Props<Item> {
  item: Item;
  draw(item: Item): ReactNode;
}

interface State {
  item: unknown;
  isBroken: boolean;
}

/**
 * One record of a list, drawn by itself: what can't be drawn is left out, and the others stay. A new record in its place is
 * drawn again.
 */
export class ListEntry<Item> extends Component<Props<Item>, State> {
  override state: State = { item: this.props.item, isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  static getDerivedStateFromProps({ item }: Props<unknown>, state: State): State | null {
    return item === state.item ? null : { item, isBroken: false };
  }

  override componentDidCatch(error: unknown) {
    logger.warn('A record of a list is left out:', error);
  }

  override render() {
    return this.state.isBroken ? null : <Drawn {...this.props} />;
  }
}

/** What `draw` itself fails at is caught above too. */
const Drawn = <Item,>({ item, draw }: Props<Item>) => draw(item);
