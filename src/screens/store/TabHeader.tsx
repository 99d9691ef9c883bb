import type { CSSProperties, ReactNode } from 'react';
import { useHost } from '@/app';
import { onWhite } from './colors';
import { sizes } from './sizes';
import styles from './TabHeader.module.css';

interface Props {
  /** Name of the series or supplement. */
  name: string;
  /** Space for the device's own bar above the header. */
  inset: number;
  left: ReactNode;
  right?: ReactNode;
}

export const headerHeight = (inset: number) => sizes.header + inset;

/** The band in the series' colour at the top of the store and of the library. */
export function TabHeader({ name, inset, left, right }: Props) {
  const { ColorBg } = useHost((state) => state.seriesColors);
  return (
    <header
      className={styles.header}
      style={{ '--series': ColorBg, height: headerHeight(inset), paddingTop: inset } as CSSProperties}
    >
      {left}
      <h1 className={styles.name} style={{ color: onWhite(ColorBg) }}>
        <span>{name}</span>
      </h1>
      {right ?? <span className={styles.space} />}
    </header>
  );
}
