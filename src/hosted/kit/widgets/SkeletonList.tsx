import type { CSSProperties, ReactNode } from 'react';
import styles from './widgets.module.css';

export const TYPES_LIST = { Skins: 'Skins', Topic: 'Topic' } as const;

interface Colors {
  backgroundColor?: string;
  foregroundColor?: string;
}

interface SkeletonListProps extends Colors {
  typeList?: keyof typeof TYPES_LIST;
  renderItem?(index: number): ReactNode;
  /**
   * Counts for the blocks of "Skins" only.
   */
  styleItem?: CSSProperties;
}

/**
 * Widths in pixels, which serve as keys too and so must differ.
 */
const bars = [315, 250, 150];

/** Stands in for a row that is on its way. */
export const SkeletonItem = ({ index = 0, ...colors }: Colors & { index?: number }) => (
  <div className={styles.skeleton} style={{ ...colorStyle(colors), marginTop: index === 0 ? 0 : 10 }}>
    {bars.map((width) => (
      <span key={width} style={{ width }} />
    ))}
  </div>
);

/**
 * Each colour falls back by itself, so one can be given without the other.
 */
const colorStyle = ({ backgroundColor = '#CDE8F9', foregroundColor = '#DDEEF9' }: Colors) =>
  ({ '--ground': backgroundColor, '--light': foregroundColor }) as CSSProperties;

export const SkeletonList = ({ typeList, renderItem, styleItem, ...colors }: SkeletonListProps) => (
  <div role="status" aria-busy="true">
    {[0, 1, 2].map((index) => {
      // Comes first, so `typeList` and the colours have no effect beside it.
      if (renderItem) return <div key={index}>{renderItem(index)}</div>;
      if (typeList === 'Skins')
        return <div key={index} className={styles.block} style={{ ...colorStyle(colors), ...styleItem }} />;
      return <SkeletonItem key={index} index={index} {...colors} />;
    })}
  </div>
);
