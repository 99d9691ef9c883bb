import { Component } from 'react';
import type { AudioHotspot } from '@/core';
import { stage } from '@/platform';
import type { Layout } from '../pages';
import type { AudioPopupRef } from '../types';
import { AudioPlayer } from './AudioPlayer';
import { FloatingCard } from './FloatingCard';

interface Props {
  childRef?(popup: AudioPopupRef | null): void;
}

interface State {
  isShow: boolean;
  /** Counts the showings: each one has a card and a player of its own. */
  showing: number;
  Audio?: AudioHotspot;
  layout: Layout;
}

/** Plays the sound behind a hotspot, on a card that can be moved aside to read the page. */
export class AudioPopup extends Component<Props, State> implements AudioPopupRef {
  state: State = { isShow: false, showing: 0, layout: 'spread' };

  componentDidMount(): void {
    this.props.childRef?.(this);
  }

  componentWillUnmount(): void {
    this.props.childRef?.(null);
  }

  Show(Audio: AudioHotspot, layout: Layout): void {
    this.setState(({ showing }) => ({ isShow: true, showing: showing + 1, Audio, layout }));
  }

  readonly Hide = (): void => {
    this.setState({ isShow: false });
  };

  render() {
    const { isShow, showing, Audio, layout } = this.state;
    if (!isShow || !Audio) return null;
    const unit = stage.long / 640;
    const width = layout === 'single' ? 0.95 * stage.short : 330 * unit;
    return (
      <FloatingCard key={showing} title="AUDIO" style={{ width }} onClose={this.Hide}>
        <AudioPlayer path={Audio.PathAudio} NameAudio={Audio.Name} width={width} height={300 * unit} />
      </FloatingCard>
    );
  }
}
