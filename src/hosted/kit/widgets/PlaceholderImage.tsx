/*
 * Draws a box of fixed proportions and hands the address to `LoadingImage`, which asks only once:
 * after a failure the box stays empty. Without an address the spinner keeps turning until one is
 * passed.
 */
import type { CSSProperties } from 'react';
import { sizeStyle } from '../sizeStyle';
import { LoadingImage } from './LoadingImage';
import { LoadingIndicator } from './LoadingIndicator';
import { normalize } from './sizes';
import styles from './widgets.module.css';

interface PlaceholderImageProps {
  /** Addresses of pictures; the first one counts. */
  source?: string;
  image?: string;
  imageStyle?: CSSProperties;
  resizeMode?: CSSProperties['objectFit'];
}

/**
 * Shared by both spinners, so that nothing changes colour when the address arrives.
 */
const color = '#2692FF';

/** A box with a spinner until the picture has come, or won't. */
export const PlaceholderImage = ({ source, image, imageStyle, resizeMode }: PlaceholderImageProps) => {
  // Only a missing `source` gives way to `image`; an empty one doesn't.
  const address = source ?? image;
  return (
    <div
      className={styles.placeholder}
      style={{ ...sizeStyle(normalize, { corner: 6, height: 120, width: 173 }), ...imageStyle }}
    >
      {address ? (
        <LoadingImage address={address} resizeMode={resizeMode} color={color} isRetried={false} className={styles.filling} />
      ) : (
        <LoadingIndicator color={color} />
      )}
    </div>
  );
};
