import { type CSSProperties, useState } from 'react';
import { sizeStyle } from '../sizeStyle';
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

/** A spinner until the picture has come, or won't. */
export function PlaceholderImage({ source, image, imageStyle, resizeMode = 'cover' }: PlaceholderImageProps) {
  const address = source ?? image;
  const [ended, setEnded] = useState<{ address?: string; isMissing?: boolean }>({});
  const isLoading = !address || ended.address !== address;
  const isMissing = !isLoading && ended.isMissing;
  return (
    <div
      className={styles.placeholder}
      style={{ ...sizeStyle(normalize, { corner: 6, height: 120, width: 173 }), ...imageStyle }}
    >
      {isLoading && <LoadingIndicator color="#2692FF" />}
      {address && !isMissing && (
        <img
          src={address}
          alt=""
          data-loading={isLoading || undefined}
          style={{ objectFit: resizeMode }}
          onLoad={() => setEnded({ address })}
          onError={() => setEnded({ address, isMissing: true })}
        />
      )}
    </div>
  );
}
