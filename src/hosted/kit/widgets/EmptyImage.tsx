/*
 * Shows a picture for a list without rows: the one at the given address, or else a drawn box. With
 * `onPress` the picture becomes a button, without it a plain block.
 */
import type { CSSProperties } from 'react';
import styles from './widgets.module.css';

interface EmptyImageProps {
  /** Address of another picture. */
  image?: string;
  /**
   * Goes to the picture or the drawn box, not to the button or block around it.
   */
  imageStyle?: CSSProperties;
  onPress?(): void;
}

/** Nothing is in the list. */
export function EmptyImage({ image, imageStyle, onPress }: EmptyImageProps) {
  const picture = image ? <img src={image} alt="" style={imageStyle} /> : <EmptyBox style={imageStyle} />;
  // Both pictures are hidden from screen readers, so the label is the only name that the button
  // has.
  return onPress ? (
    <button type="button" className={styles.empty} onClick={onPress} aria-label="Reload">
      {picture}
    </button>
  ) : (
    <div className={styles.empty}>{picture}</div>
  );
}

/**
 * Scales with the size that `style` gives it, since the shapes are drawn in the units of the view
 * box.
 */
const EmptyBox = ({ style }: { style?: CSSProperties }) => (
  <svg viewBox="0 0 252 364" aria-hidden="true" style={style}>
    <ellipse cx="126" cy="332" rx="96" ry="14" fill="#055381" opacity=".1" />
    <path d="M36 190l90 38v98l-90-40z" fill="#9bd5ea" />
    <path d="M216 190l-90 38v98l90-40z" fill="#6fbedd" />
    <path d="M36 190l90-36 90 36-90 38z" fill="#0788c0" opacity=".55" />
    <path d="M36 190L8 222l90 40 28-34zM216 190l28 32-90 40-28-34z" fill="#d5f2fa" />
    <path
      d="M126 150q-30-24-8-48t2-46"
      fill="none"
      stroke="#9bd5ea"
      strokeWidth="6"
      strokeDasharray="2 16"
      strokeLinecap="round"
    />
    <path d="M108 40q-16-24 8-26 10 10 4 26zM128 40q16-24-4-30" fill="#ffc233" />
    <circle cx="118" cy="44" r="9" fill="#f39a1e" />
  </svg>
);
