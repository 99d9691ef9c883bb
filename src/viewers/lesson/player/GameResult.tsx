import { ArrowRight, RotateCcw, X } from 'lucide-react';
import { Component } from 'react';
import { AppGlobals, config } from '@/core';
import { Candy, Mascot, Ribbon, Stars } from '@/img';
import { createSound, type Playback, Popup, sleep } from '@/platform';
import styles from './GameResult.module.css';
import { words } from './words';

interface Props {
  childRef?(popup: GameResult): void;
  onNext?(): void;
  onRefresh(): void;
  isNext: boolean;
}

interface State {
  isShow: boolean;
  actStar: number;
}

const second = 1000;
const most = 3;

/** The stars of a finished activity, counted up one by one over the page that earned them. */
export class GameResult extends Component<Props, State> {
  state: State = { isShow: false, actStar: 0 };
  private sound: Playback | null = null;
  /** The present count-up; a new one takes its place and ends it. */
  private count = { isRunning: false };

  componentDidMount(): void {
    const server = config.BaseUrlVerizizAzirivApi.replace(/\/$/, '');
    this.sound = createSound(`${server}/Content/Audios/star.mp3`);
    this.props.childRef?.(this);
  }

  componentWillUnmount(): void {
    this.count = { isRunning: false };
    this.sound?.release();
  }

  /**
   * Shows the earlier best and adds the stars that this result has more: the first after two seconds, then one a second.
   * What an interrupted count-up still owed is there at once.
   */
  async start(stars: number, previousStars: number): Promise<void> {
    const count = { isRunning: true };
    this.count.isRunning = false;
    this.count = count;
    this.setState(({ isShow, actStar }) => ({
      isShow: true,
      actStar: isShow ? Math.max(actStar, previousStars) : previousStars,
    }));
    await sleep(second);
    for (let star = previousStars + 1; count.isRunning && star <= stars; star++) {
      await sleep(second);
      if (this.count !== count) return;
      if (count.isRunning) this.sound?.play(0);
      this.setState(({ actStar }) => ({ actStar: Math.min(actStar + 1, most) }));
    }
  }

  show(): void {
    this.turnoffSound();
    this.setState({ isShow: true });
  }

  /** Shows an earlier result as it was, without counting. */
  async showResultGamePlayed(stars?: number | null): Promise<void> {
    const count = { isRunning: false };
    this.count = count;
    await sleep(100);
    if (stars != null && this.count === count) this.setState({ isShow: true, actStar: Math.min(stars, most) });
  }

  onClose = (): void => {
    this.setState({ isShow: false });
    this.silence();
  };

  onNext = (): void => {
    this.setState({ isShow: false });
    if (!this.props.onNext) return;
    this.props.onNext();
    this.silence();
  };

  onRefresh = (): void => {
    this.setState({ isShow: false });
    this.props.onRefresh();
  };

  turnoffSound(): void {
    this.count.isRunning = false;
  }

  private silence(): void {
    this.sound?.stop();
    this.turnoffSound();
  }

  render() {
    const { isShow, actStar } = this.state;
    const language = AppGlobals.Language;
    if (!isShow) return null;
    return (
      // The stars are seen while they are still being sent.
      <Popup level="overCard" onClose={this.onClose} className={styles.card} aria-label={words.result[language]}>
        <Mascot pose={actStar > 0 ? 'cheer' : 'hello'} className={styles.mascot} />
        <Ribbon className={styles.title}>{words.result[language]}</Ribbon>
        <button type="button" className={styles.close} aria-label={words.close[language]} onClick={this.onClose}>
          <Candy icon={X} color="coral" />
        </button>
        <div className={styles.stars} role="img" aria-label={`${actStar} ${words.stars[language]}`}>
          {Array.from({ length: most }, (_, star) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a star is known by its place
            <Stars key={star} value={star < actStar ? 1 : 0} className={star < actStar ? styles.earned : undefined} />
          ))}
        </div>
        <div className={styles.buttons}>
          <button type="button" className={styles.replay} aria-label={words.replay[language]} onClick={this.onRefresh}>
            <RotateCcw strokeWidth={3} />
          </button>
          <button
            type="button"
            className={styles.next}
            aria-label={words.next[language]}
            disabled={!this.props.isNext}
            onClick={this.onNext}
          >
            <ArrowRight strokeWidth={3} />
          </button>
        </div>
      </Popup>
    );
  }
}
