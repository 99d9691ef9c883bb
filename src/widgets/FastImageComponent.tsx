import { type CSSProperties, memo, type ReactNode, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { logger, network } from '@/platform';
import styles from './FastImageComponent.module.css';
import { fitPicture, type Size } from './fitPicture';
import { TintedPicture } from './TintedPicture';

/** A picture that ships with the app is its address alone, a remote one a record with its `uri`. */
export type ImageSource = string | { uri: string };

export interface FastImageHandle {
  /** Swaps the picture at once, until the caller gives another one. If it can't be loaded, the caller's comes back. */
  changeSource(source: ImageSource): void;
}

interface Props {
  source?: ImageSource | null;
  /** The box, in pixels of the stage. */
  width: number;
  height: number;
  resizeMode?: 'contain' | 'cover' | 'fill';
  opacity?: number;
  /** Laid over the picture's opaque parts. */
  tintColor?: string;
  /** Shows that something will come, until the first picture is there. */
  isAwaited?: boolean;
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
/** Milliseconds until the first one; each further one takes twice as long. */
const retryAfter = 500;
const mostTries = 4;
/** `isBusy` until the next try has brought the picture, `isOver` when there is none any more. */
const noFailure = { address: '', tries: 0, isBusy: false, isOver: false };

/** Shows a picture in a box, and then takes the size that its proportions ask for. */
export const FastImageComponent = memo(function FastImageComponent(props: Props) {
  const { source, width, height, resizeMode = 'contain', opacity, tintColor, className, style, alt = '' } = props;
  const view = useRef<HTMLSpanElement>(null);
  const [override, setOverride] = useState<{ source: ImageSource; over?: string } | null>(null);
  const [isAwaited, setAwaited] = useState(props.isAwaited);
  const [failure, setFailure] = useState(noFailure);

  // An override counts only for the picture that it was set over: the caller's next one wins.
  const isSwapped = override !== null && override.over === addressOf(source);
  if (override && !isSwapped) setOverride(null);
  const shown = isSwapped ? override.source : source;
  const address = addressOf(shown);
  const { tries, isBusy, isOver } = failure.address === address ? failure : noFailure;
  const isMissing = isOver || (!!shown && !address);

  const latest = useRef(source);
  latest.current = source;
  const { childRef, onPicture } = props;
  const handle = useRef<FastImageHandle>({
    changeSource: (next) => setOverride({ source: next, over: addressOf(latest.current) }),
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the handle is given once
  useEffect(() => childRef?.(handle.current), []);

  // Written straight to the page, so that a picture that arrives draws nothing anew.
  const take = useCallback((size: Size) => {
    if (view.current) Object.assign(view.current.style, { width: `${size.width}px`, height: `${size.height}px` });
  }, []);
  useLayoutEffect(() => take({ width, height }), [take, width, height]);
  const adapt = (picture: Size) => {
    if (!props.NoReSize && typeof shown === 'object') take(fitPicture(picture, { width, height }, props.FullViewbyWidth));
  };

  const timer = useRef(0);
  useEffect(() => () => clearTimeout(timer.current), []);
  const tryAgain = () => {
    if (!address) return;
    if (tries === 0) logger.warn('Error in function FastImageComponent.updateImageSize:', address);
    adapt({ width: 1, height: 1 });
    const isLast = tries + 1 >= mostTries;
    const next = { address, tries: tries + 1, isBusy: !isLast, isOver: isLast };
    clearTimeout(timer.current);
    if (isSwapped) timer.current = window.setTimeout(() => setOverride(null), retryAfter);
    else if (isLast) {
      setFailure(next);
      network.afterBreak(() => setFailure((latest) => (latest === next ? noFailure : latest)));
    } else timer.current = window.setTimeout(() => setFailure(next), retryAfter * 2 ** tries);
  };

  const tint = { opacity, '--fit': resizeMode === 'fill' ? '100% 100%' : resizeMode } as CSSProperties;
  return (
    // The size stands here as well: set afterwards alone, it would have the browser lay out the page once for every row.
    <span ref={view} className={`${styles.view} ${className ?? ''}`} style={{ ...style, width, height }}>
      {address && !isOver && (
        <img
          key={tries}
          src={address}
          alt={alt}
          className={styles.picture}
          style={{ objectFit: resizeMode, opacity: tintColor ? 0 : opacity }}
          decoding="async"
          draggable={false}
          onLoad={({ currentTarget: { naturalWidth, naturalHeight, style } }) => {
            style.visibility = '';
            if (isAwaited) setAwaited(false);
            if (isBusy) setFailure({ ...failure, isBusy: false });
            if (!naturalWidth || !naturalHeight) return;
            const picture = { width: naturalWidth, height: naturalHeight };
            adapt(picture);
            onPicture?.(picture);
          }}
          onError={({ currentTarget }) => {
            // Until the next try, or the browser draws its own sign of a broken picture.
            currentTarget.style.visibility = 'hidden';
            tryAgain();
          }}
        />
      )}
      {address && !isOver && tintColor && <TintedPicture src={address} color={tintColor} className={styles.tint} style={tint} />}
      {isMissing ? <span className={styles.missing} /> : (isBusy || isAwaited) && <span className={styles.busy} />}
      {props.children}
    </span>
  );
});
