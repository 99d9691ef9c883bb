import type { CSSProperties } from 'react';
import wave from '@/img/AppStore/waveUI.svg';
import styles from './RenderWave.module.css';

/** A run of waves along the lower edge of a coloured area. */
export function RenderWave({ color = 'white', className = '' }: { color?: string; className?: string }) {
  return (
    <span className={`${styles.waves} ${className}`} style={{ '--wave': `url("${wave}")`, background: color } as CSSProperties} />
  );
}
