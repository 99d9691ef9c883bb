/*
 * Shows the suggested apps as a row of pressable tiles in a titled box beside a mascot. Tile sizes
 * come from the shared sizes and reach the style sheet as CSS variables, while the row gets the
 * same width in numbers, so both stay in step.
 */
import { type CSSProperties, memo } from 'react';
import { type StoreApp, UIStrings, useLanguage } from '@/core';
import { Mascot } from '@/img';
import { CornerLabels, FastImageComponent, priceOf, ScaleButton, SnapRow } from '@/widgets';
import { sizes } from '../sizes';
import { nameOf } from '../storeApps';
import styles from './Suggestion.module.css';

const { width, height } = sizes.suggestionTile;
/**
 * Added to the tile width for the slot and also used as the row's start. With sizes.S at 400 it is
 * 10, so a tile 120 wide takes a slot of 130.
 */
const gap = 0.025 * sizes.S;

interface Props {
  ListSuggestion: readonly StoreApp[];
  onClickApp(app: StoreApp): void;
}

/** The yellow box with today's suggestions. */
export const Suggestion = memo(function Suggestion({ ListSuggestion, onClickApp }: Props) {
  const language = useLanguage();
  return (
    <section className={styles.box} style={{ '--tile': `${width}px`, '--tile-height': `${height}px` } as CSSProperties}>
      <h2>{UIStrings.Today_Suggestion[language]}</h2>
      <Mascot pose="cheer" className={styles.mascot} />
      <SnapRow
        className={styles.row}
        items={ListSuggestion}
        keyOf={({ Id }) => Id}
        slot={width + gap}
        start={gap}
        render={(app) => (
          <ScaleButton className={styles.tile} onPress={() => onClickApp(app)}>
            <CornerLabels labels={app.Labels} width={width} />
            <FastImageComponent NoReSize source={{ uri: app.ImageURL }} width={0.5 * width} height={0.5 * width} />
            <span className={styles.name}>{nameOf(app, language)}</span>
            <Price app={app} />
            <span className={styles.sold}>
              {app.SoldQuantity ?? 0} {UIStrings.UnitsSold[language]}
            </span>
          </ScaleButton>
        )}
      />
    </section>
  );
});

function Price({ app }: { app: StoreApp }) {
  const language = useLanguage();
  // The labels decide the price, which serves as a key into UIStrings. Without one the span stays
  // empty rather than looking up a missing text.
  const price = priceOf(app.Labels);
  return <span className={styles.price}>{price && UIStrings[price][language]}</span>;
}
