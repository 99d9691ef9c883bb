import { type CSSProperties, memo } from 'react';
import { useLanguage } from '@/core';
import type { StoreApp } from '@/core/types';
import { type LanguageCode, UIStrings } from '@/core/UIStrings';
import { CornerLabels } from '@/widgets/CornerLabels';
import { FastImageComponent } from '@/widgets/FastImageComponent';
import { PriceTag } from '@/widgets/PriceTag';
import { ScaleButton } from '@/widgets/ScaleButton';
import { Star } from '@/widgets/Star';
import { tile } from '../sizes';
import styles from './AppsOfCategory.module.css';

const cover = 0.7 * tile;

export const nameOf = (app: StoreApp, language: LanguageCode) => (language === 1 && app.NameVN) || app.Name;

/** An app as the store shows it. */
export const AppsOfCategory = memo(function AppsOfCategory({ item, onPress }: { item: StoreApp; onPress(app: StoreApp): void }) {
  const language = useLanguage();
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
