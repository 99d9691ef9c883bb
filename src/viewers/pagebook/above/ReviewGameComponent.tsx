/*
 * Lays a web page over the book and turns the screen to suit it. The parent receives the instance
 * through childRef and calls Show, which keeps the book's layout, locks landscape and sets the
 * state to draw; Hide uses that layout to choose the orientation to go back to.
 */
import { ArrowLeft, ExternalLink } from 'lucide-react';
import { Component, type CSSProperties } from 'react';
import { AppGlobals, UIStrings } from '@/core';
import { lockLandscape, lockPortrait, openOutside, Popup, WebView } from '@/platform';
import { PageIsComing, ScaleButton } from '@/widgets';
import type { Layout } from '../pages';
import { menuButtonSize } from '../sizes';
import type { ReviewGameRef } from '../types';
import styles from './ReviewGameComponent.module.css';
import { words } from './words';

interface Props {
  childRef?(view: ReviewGameRef | null): void;
}

interface State {
  isShow: boolean;
  /**
   * While this is empty nothing is drawn, even if isShow is true.
   */
  PathGame: string;
  /**
   * Adds the button that opens the same address outside the app.
   */
  isUserLink: boolean;
}

/** A web page over the whole book, always in landscape: notes and games of a lesson, and what the user's own links lead to. */
export class ReviewGameComponent extends Component<Props, State> implements ReviewGameRef {
  state: State = { isShow: false, PathGame: '', isUserLink: false };
  /**
   * Not in the state because nothing drawn depends on it; only Hide reads it.
   */
  private layout: Layout = 'spread';

  componentDidMount(): void {
    this.props.childRef?.(this);
  }

  /**
   * Gives the parent null, so that it does not keep calling an instance that is gone.
   */
  componentWillUnmount(): void {
    this.props.childRef?.(null);
  }

  Show(PathGame: string, layout: Layout, isUserLink = false): void {
    this.layout = layout;
    lockLandscape();
    this.setState({ isShow: true, PathGame, isUserLink });
  }

  /**
   * An arrow property, so that this stays bound when it is passed on as onClose and onPress. The
   * address stays in the state, but the popup and its web view are unmounted.
   */
  readonly Hide = (): void => {
    if (this.layout === 'single') lockPortrait();
    else lockLandscape();
    this.setState({ isShow: false });
  };

  render() {
    const { isShow, PathGame, isUserLink } = this.state;
    if (!isShow || !PathGame) return null;
    const language = AppGlobals.Language;
    return (
      <Popup
        ground={styles.ground}
        className={styles.view}
        style={{ '--side': `${menuButtonSize() * 0.8}px` } as CSSProperties}
        aria-label={UIStrings.Link[language]}
        onClose={this.Hide}
      >
        <WebView className={styles.page} source={{ uri: PathGame }} waiting={<PageIsComing />} />
        <div className={styles.buttons}>
          <ScaleButton className={styles.back} aria-label={UIStrings.Back[language]} onPress={this.Hide}>
            <ArrowLeft strokeWidth={3} />
          </ScaleButton>
          {isUserLink && (
            <ScaleButton className={styles.outside} onPress={() => openOutside(PathGame)}>
              <ExternalLink />
              {words.openOutside[language]}
            </ScaleButton>
          )}
        </div>
      </Popup>
    );
  }
}
