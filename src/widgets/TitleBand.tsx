import type { CSSProperties, ReactNode } from 'react';
import { onWhite } from './shades';
import styles from './TitleBand.module.css';

interface Props {
  title: string;
  /** Colour of the series. */
  color: string;
  /** In pixels of the stage, with the inset. */
  height: number;
  /** Space for the device's own bar above the band. */
  inset: number;
  left: ReactNode;
  /** Without it its place stays free, so that the title doesn't move. */
  right?: ReactNode;
  /** Decorations behind the title. */
  ground?: ReactNode;
}

/** The band in the series' colour at the top of a screen: its name between two buttons. */
export function TitleBand({ title, color, height, inset, left, right, ground }: Props) {
  return (
    <header className={styles.band} style={{ '--series': color, height, paddingTop: inset } as CSSProperties}>
      {ground}
      {left}
      <h1 className={styles.title} style={{ color: onWhite(color) }}>
        <span className={styles.name}>{title}</span>
      </h1>
      {right || <span className={styles.space} />}
    </header>
  );
}
