import type { CSSProperties } from 'react';
import { config, type Label, translateName, useLanguage } from '@/core';
import { device } from '@/platform';
import styles from './CornerLabels.module.css';

const { RudoZara, Sample } = config.Labels;

const isIos = device.system === 'ios';

interface Props {
  /** Servers send null for none. */
  labels?: readonly Label[] | null;
  /** Width of the card. */
  width: number;
  /** Samples say so on a band, for cards that don't name the price. */
  withSample?: boolean;
}

/** Bands across the corners of a card: position 1 at the top left, any other at the bottom right. */
export function CornerLabels({ labels, width, withSample }: Props) {
  const language = useLanguage();
  return (labels ?? [])
    .filter(({ Id }) => Id !== RudoZara && (withSample || Id !== Sample))
    .map(({ Id, Name, Position }) => {
      const isTop = Position === 1;
      const picture = isTop ? 'label-top' : isIos ? 'label-bottom-ios' : 'label-bottom';
      const look: CSSProperties = {
        backgroundImage: `url("${config.BaseUrlVerizizAzirivApi}content/images/mobile/${picture}.png")`,
        // Android's picture of the lower band stands on its head.
        transform: isTop || isIos ? undefined : 'scaleY(-1)',
      };
      return (
        <span
          key={Id}
          className={`${styles.corner} ${isTop ? styles.top : styles.bottom}`}
          style={{ '--card': `${width}px` } as CSSProperties}
        >
          <span className={styles.band}>
            <span className={styles.picture} style={look} />
            <span className={styles.text}>{translateName(Name, language)}</span>
          </span>
        </span>
      );
    });
}
