import { Component } from 'react';
import { type AnswerKeyHotspot, AppGlobals, tellText, whileBusy } from '@/core';
import { logger, stage } from '@/platform';
import { helper } from '@/services';
import type { Size } from '@/widgets';
import type { Layout } from '../pages';
import type { AnswerKeyPopupRef } from '../types';
import styles from './AnswerKeyPopup.module.css';
import { FloatingCard } from './FloatingCard';
import { words } from './words';

interface Props {
  childRef?(popup: AnswerKeyPopupRef | null): void;
}

interface State {
  isShow: boolean;
  /** Counts the showings: each one begins in its first place. */
  showing: number;
  picture?: Size & { src: string; name: string };
  layout: Layout;
}

/** The longer side of an answer takes nine tenths of the screen's short side. */
function fitAnswer(picture: Size): Size {
  const scale = (0.9 * stage.short) / Math.max(picture.width, picture.height);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** The answer behind a hotspot, on a card that can be moved aside to see the questions. */
export class AnswerKeyPopup extends Component<Props, State> implements AnswerKeyPopupRef {
  state: State = { isShow: false, showing: 0, layout: 'spread' };

  componentDidMount(): void {
    this.props.childRef?.(this);
  }

  componentWillUnmount(): void {
    this.props.childRef?.(null);
  }

  async Show({ Name, PathImageAnserKey: src }: AnswerKeyHotspot, layout: Layout): Promise<void> {
    try {
      const picture = await whileBusy(() => helper.getImageDimension(src));
      if (!picture) return;
      this.setState(({ showing }) => ({
        isShow: true,
        showing: showing + 1,
        picture: { ...fitAnswer(picture), src, name: Name },
        layout,
      }));
    } catch (error) {
      logger.warn('No answer key:', error);
      tellText(words.noAnswerKey[AppGlobals.Language]);
    }
  }

  readonly Hide = (): void => {
    this.setState({ isShow: false });
  };

  render() {
    const { isShow, showing, picture, layout } = this.state;
    if (!isShow || !picture) return null;
    const { width, height, src, name } = picture;
    // Upright, it leaves most of the free width at its right.
    const place = layout === 'single' ? { justifySelf: 'start', marginLeft: (stage.short - width) / 8 } : undefined;
    return (
      <FloatingCard key={showing} title="ANSWER KEY" style={place} onClose={this.Hide}>
        <div className={styles.answer} style={{ width }}>
          <img src={src} alt={name} width={0.9 * width} height={0.9 * height} />
        </div>
      </FloatingCard>
    );
  }
}
