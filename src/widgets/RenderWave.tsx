import type { CSSProperties } from 'react';
import { StoreImages } from '@/img/AppStore';
import styles from './RenderWave.module.css';

const { src, width, height } = StoreImages.waveImg;

/** A run of waves along the lower edge of a coloured area. */
export function RenderWave({ color = 'white', className = '' }: { color?: string; className?: string }) {
  const look = { '--wave': `url("${src}")`, '--ratio': width / height, background: color };
  return <span className={`${styles.waves} ${className}`} style={look as CSSProperties} />;
}
