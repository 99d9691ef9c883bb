import { type CSSProperties, memo, type ReactNode, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { logger } from '@/platform';
import styles from './FastImageComponent.module.css';
import { fitPicture, type Size } from './fitPicture';

/** A picture that ships with the app is its address alone, a remote one a record with its `uri`. */
export type ImageSource = string | { uri: string };

export interface FastImageHandle {
  /** Swaps the picture at once, until the caller draws the view again. */
  changeSource(source: ImageSource): void;
}

interface Props {
  source?: ImageSource | null;
  /** The box, in pixels of the stage. */
  width: number;
  height: number;
  resizeMode?: 'contain' | 'cover' | 'fill';
  opacity?: number;
  /** The view keeps its box, whatever the picture's proportions. */
  NoReSize?: boolean;
  /** The picture takes the box's whole width, even an upright one. */
  FullViewbyWidth?: boolean;
  className?: string;
  style?: CSSProperties;
  alt?: string;
  childRef?: (handle: FastImageHandle) => void;
  /** Told the picture's natural size when it has arrived. */
  onPicture?(size: Size): void;
  children?: ReactNode;
}

const addressOf = (source: ImageSource | null | undefined) => (typeof source === 'string' ? source : source?.uri);
const retryAfter = 500;
const mostTries = 4;

/** Shows a picture in a box, and then takes the size that its proportions ask for. */
export const FastImageComponent = memo(function FastImageComponent(props: Props) {
  const { source, width, height, resizeMode = 'contain', opacity, NoReSize, FullViewbyWidth, className, style, alt = '' } = props;
  const view = useRef<HTMLSpanElement>(null);
  const [override, setOverride] = useState<{ source: ImageSource; over: Props } | null>(null);
  const [failure, setFailure] = useState({ address: '', tries: 0, isOver: false });

  // An override counts only for the properties that it was set over: the caller's next drawing wins.
  const shown = override?.over === props ? override.source : source;
  const address = addressOf(shown);
  const { tries, isOver } = failure.address === address ? failure : { tries: 0, isOver: false };
  const isMissing = isOver || (!!shown && !address);

  const latest = useRef(props);
  latest.current = props;
  const { childRef, onPicture } = props;
  const handle = useRef<FastImageHandle>({ changeSource: (next) => setOverride({ source: next, over: latest.current }) });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the handle is given once
  useEffect(() => childRef?.(handle.current), []);

  // Written straight to the page, so that a picture that arrives draws nothing anew.
  const take = useCallback((size: Size) => {
    if (view.current) Object.assign(view.current.style, { width: `${size.width}px`, height: `${size.height}px` });
  }, []);
  useLayoutEffect(() => take({ width, height }), [take, width, height]);
  const adapt = (picture: Size) => {
    if (!NoReSize && typeof shown === 'object') take(fitPicture(picture, { width, height }, FullViewbyWidth));
  };

  const timer = useRef(0);
  useEffect(() => () => clearTimeout(timer.current), []);
  const tryAgain = () => {
    if (!address) return;
    if (tries === 0) logger.warn('Error in function FastImageComponent.updateImageSize:', address);
    adapt({ width: 1, height: 1 });
    const next = { address, tries: tries + 1, isOver: tries + 1 >= mostTries };
    clearTimeout(timer.current);
    if (next.isOver) setFailure(next);
    else timer.current = window.setTimeout(() => setFailure(next), retryAfter);
  };

  return (
    <span ref={view} className={`${styles.view} ${className ?? ''}`} style={style}>
      {address && !isOver && (
        <img
          key={tries}
          src={address}
          alt={alt}
          className={styles.picture}
          style={{ objectFit: resizeMode, opacity }}
          decoding="async"
          draggable={false}
          onLoad={({ currentTarget: { naturalWidth, naturalHeight } }) => {
            if (!naturalWidth || !naturalHeight) return;
            const picture = { width: naturalWidth, height: naturalHeight };
            adapt(picture);
            onPicture?.(picture);
          }}
          onError={tryAgain}
        />
      )}
      {isMissing ? <span className={styles.missing} /> : tries > 0 && <span className={styles.busy} />}
      {props.children}
    </span>
  );
});
