/*
 * Uses a picture as the mask of a coloured box, so that only its shape shows, never its own
 * colours.
 */
import type { CSSProperties } from 'react';
import styles from './TintedPicture.module.css';

interface TintedPictureProps {
  src: string;
  /** Laid over the picture's opaque parts. */
  color?: string;
  className?: string;
  style?: CSSProperties;
}

export function TintedPicture({ src, color = 'currentcolor', className = '', style }: TintedPictureProps) {
  // The quotes keep a src with spaces or brackets in one piece.
  const mask = `url("${src}")`;
  return (
    <span aria-hidden="true" className={`${styles.picture} ${className}`} style={style}>
      <span style={{ WebkitMaskImage: mask, maskImage: mask, backgroundColor: color }} />
    </span>
  );
}
