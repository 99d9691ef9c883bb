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
  const [shown, setShown] = useState<string>();
  const isLoading = !address || shown !== address;
  const finish = () => setShown(address);
  return (
    <div
      className={styles.placeholder}
      style={{ ...sizeStyle(normalize, { corner: 6, height: 120, width: 173 }), ...imageStyle }}
    >
      {isLoading && <LoadingIndicator color="#2692FF" />}
      {address && (
        <img
          src={address}
          alt=""
          data-loading={isLoading || undefined}
          style={{ objectFit: resizeMode }}
          onLoad={finish}
          onError={finish}
        />
      )}
    </div>
  );
}
