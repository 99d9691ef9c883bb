/*
 * Lays one popup over the screen and fills it with the viewer for pictures, sounds, films or
 * documents. The instance registers itself while it is mounted, and the posts open it through that
 * registry. Each `show…` method ends in `open`, which pauses what is playing and sets the state;
 * `hide` puts everything back. Films need more: landscape while they are shown, and a callback
 * that gets the second at which watching ended.
 */
import { Component, type ReactNode } from 'react';
import { AppGlobals, type LmsPostFile, leaveRegistry, UIStrings } from '@/core';
import { LmsMediaIcons } from '@/img';
import { lockLandscape, lockPortrait, Popup } from '@/platform';
import { playingMedia } from '../playingMedia';
import { AllDocuments } from './Documents';
import { FilmViewer } from './FilmViewer';
import styles from './FullScreenManagement.module.css';
import { PictureViewer } from './PictureViewer';
import { SoundViewer } from './SoundViewer';

declare module '@/core/Ref' {
  interface ScreenRegistry {
    FullScreenManagement?: FullScreenRef | null;
  }
}

type Files = readonly LmsPostFile[];

/** Shows the attachments of one post, beginning with the one at `place`. */
interface FullScreenRef {
  state: { isShow: boolean; Type: number };
  showImages(files: Files, place: number): void;
  showAudioFiles(files: Files, place: number): void;
  showFiles(files: Files): void;
  /** A film that begins at a second. `onClose` learns how far it came, unless another one was watched last. */
  show(files: Files, place: number, from?: number, onClose?: (seconds: number) => void): void;
}

/** What the viewer shows; 3 keeps the app in landscape. */
const Kind = { None: 0, Documents: 1, Pictures: 2, Film: 3, Sound: 4 } as const;

interface State {
  isShow: boolean;
  Type: number;
  files: Files;
  /**
   * The place it was opened with. It doesn't follow when the viewer moves on to another file;
   * `hide` relies on that.
   */
  place: number;
  from: number;
}

const hidden: State = { isShow: false, Type: Kind.None, files: [], place: 0, from: 0 };

/** The attachments of a post, over the whole class. */
export class FullScreenManagement extends Component<object, State> implements FullScreenRef {
  override state = hidden;
  private onClose: ((seconds: number) => void) | undefined;
  /** The film that is shown, and its last second. */
  private watched = { place: 0, seconds: 0 };

  override componentDidMount(): void {
    AppGlobals.Ref.FullScreenManagement = this;
  }

  override componentWillUnmount(): void {
    leaveRegistry('FullScreenManagement', this);
    // Whoever unmounts it with a film open never comes through `hide`, so the orientation is given
    // back here too.
    if (this.state.Type === Kind.Film) lockPortrait();
  }

  private open(Type: number, files: Files, place = 0, from = 0): void {
    playingMedia.pause();
    this.setState({ isShow: true, Type, files, place, from });
  }

  showFiles(files: Files): void {
    this.open(Kind.Documents, files);
  }

  showImages(files: Files, place: number): void {
    this.open(Kind.Pictures, files, place);
  }

  showAudioFiles(files: Files, place: number): void {
    this.open(Kind.Sound, files, place);
  }

  show(files: Files, place: number, from = 0, onClose?: (seconds: number) => void): void {
    this.onClose = onClose;
    // Begins at `from`, so that closing before the film has reported anything returns the second
    // it was opened with.
    this.watched = { place, seconds: from };
    lockLandscape();
    this.open(Kind.Film, files, place, from);
  }

  /**
   * State and callback are read first, because the reset wipes both. The callback is cleared
   * before it is called, so a second call can't tell it again. Portrait returns for films alone.
   */
  private readonly hide = (): void => {
    const { Type, place } = this.state;
    const { onClose, watched } = this;
    this.onClose = undefined;
    this.setState(hidden);
    if (Type !== Kind.Film) return;
    lockPortrait();
    // Opened at place 0 and closed there at second 60, the callback gets 60. After a change to
    // place 2 the two differ, and the post hears nothing, since that second belongs to another
    // film.
    if (watched.place === place) onClose?.(watched.seconds);
  };

  /** The film can't go on, here or in its post. */
  private readonly giveUp = (): void => {
    // Has to come before `hide`, which would otherwise report the second; the post would then open
    // the same film again.
    this.onClose = undefined;
    this.hide();
  };

  private content(): ReactNode {
    const { Type, files, place, from } = this.state;
    if (Type === Kind.Pictures) return <PictureViewer files={files} first={place} />;
    if (Type === Kind.Sound) return <SoundViewer files={files} first={place} />;
    if (Type === Kind.Documents) {
      return (
        <div className={styles.documents}>
          <AllDocuments files={files} />
        </div>
      );
    }
    // Kept outside the state, so the reports of a running film don't draw the popup anew.
    const follow = (shown: number, seconds: number) => {
      this.watched = { place: shown, seconds };
    };
    return <FilmViewer files={files} first={place} from={from} onPosition={follow} onStop={this.giveUp} />;
  }

  override render() {
    const { isShow, files, place } = this.state;
    // Also keeps `content` from being asked with `Kind.None`, which would fall through to the
    // film.
    if (!isShow) return null;
    const language = AppGlobals.Language;
    return (
      <Popup ground={styles.ground} className={styles.layer} aria-label={files[place]?.FileName} onClose={this.hide}>
        {this.content()}
        <button type="button" className={styles.close} aria-label={UIStrings.Close[language]} onClick={this.hide}>
          <img src={LmsMediaIcons.icon_x.src} alt="" />
        </button>
      </Popup>
    );
  }
}
