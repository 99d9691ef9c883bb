import { useState } from 'react';
import { useLanguage } from '@/core';
import { device, stage } from '@/platform';
import { Slider } from '@/widgets';
import styles from './PenStylePanel.module.css';
import type { PenToolRef } from './types';
import { words } from './words';

interface PenStylePanelProps {
  isShowColorTool: boolean;
  /** The portrait layout: a lying card near the top. Otherwise an upright one near the left edge. */
  IsDoublePage: boolean;
  propsRefPenContent?: Pick<PenToolRef, 'OnChangeSize' | 'OnChangeOpacity'> | null;
}

/** A step for every ten, the last one from 70 on. */
export const sizeStepOf = (value: number): number => Math.min(Math.floor(value / 10), 7);

/** A card is a little longer than the short side of the smallest phones. */
const scale = Math.min(1, (stage.short - 8) / 364.45);
const edge = device.system === 'android' ? 0 : device.hasNotch ? 30 : 15.3;

/** Size and opacity of the pen. It keeps its values while it is not drawn, as long as the tool bar is shown. */
export function PenStylePanel({ isShowColorTool, IsDoublePage, propsRefPenContent: layer }: PenStylePanelProps) {
  const language = useLanguage();
  const [size, setSize] = useState(35);
  const [opacity, setOpacity] = useState(100);
  if (!isShowColorTool) return null;

  const isVertical = !IsDoublePage;
  const share = (value: number) => ({ '--share': value / 100 }) as React.CSSProperties;
  return (
    <div
      className={`${styles.card} ${isVertical ? styles.upright : styles.lying}`}
      style={{ [isVertical ? 'left' : 'top']: 64.26 + edge, scale }}
    >
      <div className={styles.row} style={share(size)}>
        <span className={styles.size} />
        <Slider
          label={words.size[language]}
          value={size}
          isVertical={isVertical}
          className={styles.slider}
          onChange={setSize}
          onRelease={(value) => layer?.OnChangeSize(sizeStepOf(value))}
        />
        <output className={styles.value}>{Math.round(size)}</output>
      </div>
      <div className={styles.row}>
        <span className={styles.opacity} />
        <Slider
          label={words.opacity[language]}
          value={opacity}
          isVertical={isVertical}
          className={styles.slider}
          onChange={(value) => {
            setOpacity(value);
            // A lying card fades the drawing while its slider moves, an upright one when it is let go.
            if (!isVertical) layer?.OnChangeOpacity(value);
          }}
          onRelease={(value) => isVertical && layer?.OnChangeOpacity(value)}
        />
        <output className={styles.value}>{Math.round(opacity)}%</output>
      </div>
    </div>
  );
}
