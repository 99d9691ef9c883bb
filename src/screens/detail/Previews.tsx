import { X } from 'lucide-react';
import { Component, type CSSProperties, useEffect, useRef, useState } from 'react';
import {
  AppGlobals,
  type ConnectedProps,
  connectHost,
  hostActions,
  leaveRegistry,
  type PreviewItem,
  UIStrings,
  useLanguage,
} from '@/core';
import { lockLandscape, lockPortrait, Popup } from '@/platform';
import { helper } from '@/services';
import { FastImageComponent, ScaleButton, useDrag, VideoPlayer, type VideoPlayerRef } from '@/widgets';
import styles from './Previews.module.css';
import { words } from './words';

const connector = connectHost(({ previewComponent }) => ({ previewComponent }));

/** The pictures and films of an app over the whole screen, which lies sideways meanwhile. */
class PreviewScreen extends Component<ConnectedProps<typeof connector>> {
  componentDidMount(): void {
    AppGlobals.Ref.Previews = this;
    if (this.props.previewComponent.isShow) this.CheckOrientation();
  }

  componentDidUpdate(before: ConnectedProps<typeof connector>): void {
    const { isShow } = this.props.previewComponent;
    if (isShow === before.previewComponent.isShow) return;
    if (isShow) this.CheckOrientation();
    // Whoever hid the preview: the screen stands upright again.
    else lockPortrait();
  }

  componentWillUnmount(): void {
    leaveRegistry('Previews', this);
  }

  /** Either side may be up: the browser turns the screen as the device's own setting allows. */
  CheckOrientation(): void {
    lockLandscape();
  }

  OffPreview(): void {
    hostActions.SetshowPreviewItems(false);
  }

  render() {
    const { isShow, list, currentIndex } = this.props.previewComponent;
    return isShow && <Carousel items={list} start={currentIndex} onClose={this.OffPreview} />;
  }
}

export const Previews = connector(PreviewScreen);

const { width: short, height: long } = helper.getDimensionScreen();
const picture = { width: 0.92 * long, height: 0.86 * short };
/** Films are 1920 × 1080: in a box of that shape the controls lie along the film's own edge. */
const filmHeight = Math.min((picture.width * 9) / 16, picture.height);
const film = { videoWidth: (filmHeight * 16) / 9, videoHeight: filmHeight };

/** How far a finger pulls until the next one comes. */
const enough = 0.1 * picture.width;

function Carousel({ items, start, onClose }: { items: readonly PreviewItem[]; start: number; onClose(): void }) {
  const language = useLanguage();
  const [current, setCurrent] = useState(start);
  const row = useRef<HTMLDivElement>(null);
  const players = useRef(new Map<number, VideoPlayerRef>());

  useEffect(() => {
    for (const [index, player] of players.current) if (index !== current) player.pause();
  }, [current]);
  useDrag(row, {
    // On the seek bar it moves the film.
    isFollowed: ({ target }) => !(target as Element).closest('[role="slider"]'),
    isMeant: ({ x, y }) => Math.abs(x) > Math.abs(y),
    onLift: () => row.current?.toggleAttribute('data-held', true),
    onMove: ({ way }) => row.current?.style.setProperty('--way', `${way.x}px`),
    onDrop({ way }, isLost) {
      row.current?.removeAttribute('data-held');
      row.current?.style.removeProperty('--way');
      const next = current - Math.sign(way.x);
      if (!isLost && Math.abs(way.x) > enough && items[next]) setCurrent(next);
    },
  });

  return (
    <Popup onClose={onClose} ground={styles.ground} className={styles.card} aria-label={words.preview[language]}>
      <div className={styles.view}>
        <div ref={row} className={styles.row} style={{ '--current': current } as CSSProperties}>
          {items.map((item, index) => (
            <div
              key={item.URL}
              className={styles.item}
              role="none"
              // By keyboard a film's buttons are reached while another one is shown.
              onFocus={({ target }) => target.matches(':focus-visible') && setCurrent(index)}
            >
              {item.Type === 1 ? (
                <FastImageComponent NoReSize source={{ uri: item.URL }} {...picture} />
              ) : (
                <VideoPlayer
                  ref={(player) => {
                    if (player) players.current.set(index, player);
                    return () => void players.current.delete(index);
                  }}
                  video={{ uri: item.URL }}
                  {...film}
                  pauseOnPress
                  disableVolume
                  disableFullscreen
                />
              )}
            </div>
          ))}
        </div>
      </div>
      <ScaleButton className={styles.close} aria-label={UIStrings.Close[language]} onPress={onClose}>
        <X />
      </ScaleButton>
    </Popup>
  );
}
