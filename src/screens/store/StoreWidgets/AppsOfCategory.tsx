/*
 * Shows one store app as a tile that can be pressed: cover, name, stars, units sold and price. It
 * is memoized, so it renders again on a new item, handler or language, and callers should pass a
 * stable onPress.
 */
import { type CSSProperties, memo } from 'react';
import { type StoreApp, UIStrings, useLanguage } from '@/core';
import { CornerLabels, FastImageComponent, PriceTag, ScaleButton, Star } from '@/widgets';
import { tile } from '../sizes';
import { nameOf } from '../storeApps';
import styles from './AppsOfCategory.module.css';

const cover = 0.7 * tile;

/** An app as the store shows it. */
export const AppsOfCategory = memo(function AppsOfCategory({ item, onPress }: { item: StoreApp; onPress(app: StoreApp): void }) {
  const language = useLanguage();
  // A missing count shows as 0. Up to 9 the number shares a line with its unit; from 10 on a line
  // break separates them, as the number gets wider.
  const sold = item.SoldQuantity ?? 0;

  return (
    <ScaleButton className={styles.tile} style={{ '--tile': `${tile}px` } as CSSProperties} onPress={() => onPress(item)}>
      <CornerLabels labels={item.Labels} width={tile} />
      <span className={styles.cover}>
        <FastImageComponent source={{ uri: item.ImageURL }} width={cover} height={cover} />
      </span>
      <span className={styles.name}>{nameOf(item, language)}</span>
      <span className={styles.facts}>
        <Star data={item.AverageVoteStar ?? 4.5} width="calc(var(--tile) * 0.43)" />
        <span className={styles.sold}>
          {sold}
          {sold > 9 ? <br /> : ' '}
          {UIStrings.UnitsSold[language]}
        </span>
      </span>
      <span className={styles.tag}>
        <PriceTag labels={item.Labels} />
      </span>
    </ScaleButton>
  );
});
