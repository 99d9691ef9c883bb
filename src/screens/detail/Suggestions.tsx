/*
 * Shows a headed row of other apps as tiles, and a press passes the chosen app to onPress. The
 * sizes are worked out once when the module loads and shared by the tile, its corner labels and
 * its cover, so these keep their proportions. The row element is handed to useRowDrag through a
 * ref.
 */
import { useRef } from 'react';
import { type StoreApp, UIStrings, useLanguage } from '@/core';
import { nameOf } from '@/screens/store';
import { helper } from '@/services';
import { CornerLabels, FastImageComponent, ScaleButton, useRowDrag } from '@/widgets';
import detail from './AppDetail.module.css';
import { Sales } from './Introduction';
import styles from './Suggestions.module.css';

/**
 * A screen 400 wide gives tiles of 176 and covers of about 130; from a width of about 523 on, the
 * tile stays at 230 and the cover at about 170.
 */
const tile = Math.min(0.44 * helper.getDimensionScreen().width, 230);
const cover = 0.74 * tile;

export function Suggestions({ apps, onPress }: { apps: readonly StoreApp[]; onPress(app: StoreApp): void }) {
  const language = useLanguage();
  const row = useRef<HTMLDivElement>(null);
  useRowDrag(row);
  return (
    <section>
      <div className={detail.heading}>
        <h2>{UIStrings["Maybe_you'll_like"][language]}</h2>
      </div>
      <div ref={row} className={styles.row}>
        {apps.map((app) => (
          <ScaleButton key={app.Id} className={styles.tile} style={{ width: tile }} onPress={() => onPress(app)}>
            <CornerLabels withSample labels={app.Labels} width={tile} />
            <span className={styles.cover} style={{ width: cover, height: cover }}>
              <FastImageComponent source={{ uri: app.ImageURL }} width={cover} height={cover} />
            </span>
            <span className={styles.name}>{nameOf(app, language)}</span>
            <Sales {...app} />
          </ScaleButton>
        ))}
      </div>
    </section>
  );
}
