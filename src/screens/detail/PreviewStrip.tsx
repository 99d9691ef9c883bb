/*
 * Shows an app's pictures and films as a row of small tiles that can be dragged sideways. Pressing
 * a tile hands its place in the list to the owner, which opens the large preview at that item.
 */
import { Play } from 'lucide-react';
import { useRef } from 'react';
import { type Preview, useLanguage } from '@/core';
import { Candy } from '@/img';
import { helper } from '@/services';
import { FastImageComponent, ScaleButton, useRowDrag, VideoPlayer } from '@/widgets';
import styles from './PreviewStrip.module.css';
import { words } from './words';

/**
 * Worked out once on loading. A screen 400 wide gives tiles of 240 × 135; from about 634 the limit
 * of 380 holds, with a height of 213.75.
 */
const width = Math.min(0.6 * helper.getDimensionScreen().width, 380);
const size = { width, height: (width * 9) / 16 };

/**
 * Only type 2 gets a still and a play sign; other items are drawn as pictures.
 */
const isVideo = ({ Type }: Preview) => Type === 2;

/**
 * The address is each tile's key, so no two items may share one.
 */
export function PreviewStrip({ items, onPress }: { items: readonly Preview[]; onPress(index: number): void }) {
  const language = useLanguage();
  const row = useRef<HTMLDivElement>(null);
  useRowDrag(row);
  return (
    <div ref={row} className={styles.row}>
      {items.map((item, index) => (
        <ScaleButton
          key={item.URL}
          className={styles.item}
          style={size}
          data-picture
          aria-label={`${words.preview[language]} ${index + 1}`}
          onPress={() => onPress(index)}
        >
          {isVideo(item) ? (
            <>
              <Still address={item.URL} />
              <Candy className={styles.play} icon={Play} isFilled color="sun" />
            </>
          ) : (
            <FastImageComponent NoReSize source={{ uri: item.URL }} {...size} />
          )}
        </ScaleButton>
      ))}
    </div>
  );
}

/** A picture out of a film. Some browsers draw none before a moment of it is asked for. */
const Still = ({ address }: { address: string }) => (
  <VideoPlayer
    video={{ uri: `${address}#t=0.5` }}
    videoWidth={size.width}
    videoHeight={size.height}
    preload="metadata"
    isShowControl={false}
    paused
    muted
  />
);
