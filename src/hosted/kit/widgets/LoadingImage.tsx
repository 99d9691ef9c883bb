import { type CSSProperties, useEffect, useState } from 'react';
import styles from './LoadingImage.module.css';
import { LoadingIndicator } from './LoadingIndicator';

interface LoadingImageProps {
  address: string | undefined;
  /** How the picture fills its place. */
  resizeMode?: CSSProperties['objectFit'];
  /** Of the spinner. */
  color?: string;
  /** Whether a missing picture is asked for again; otherwise its place stays empty. */
  isRetried?: boolean;
  className?: string;
}

/** Milliseconds until a picture that didn't come is asked for again. */
const pause = 500;

/** Another address each time, so that no kept failure answers. */
const retryAddress = (address: string, now: number): string => `${address}${address.includes('?') ? '&' : '?'}${now}`;

/** A spinner until the picture is there. */
export function LoadingImage({ address, resizeMode = 'cover', color, isRetried = true, className = '' }: LoadingImageProps) {
  const [current, setCurrent] = useState(address);
  const [state, setState] = useState<'loading' | 'there' | 'missing'>('loading');
  const [asked, setAsked] = useState(address);
  if (asked !== address) {
    setAsked(address);
    setCurrent(address);
    setState('loading');
  }
  useEffect(() => {
    if (state !== 'missing' || !address || !isRetried) return;
    const timer = setTimeout(() => {
      setCurrent(retryAddress(address, Date.now()));
      setState('loading');
    }, pause);
    return () => clearTimeout(timer);
  }, [state, address, isRetried]);

  return (
    <span className={`${styles.frame} ${className}`}>
      {address && (state === 'loading' || (state === 'missing' && isRetried)) && <LoadingIndicator color={color} />}
      {current && (
        <img
          src={current}
          alt=""
          draggable={false}
          style={{ objectFit: resizeMode, opacity: state === 'there' ? 1 : 0 }}
          onLoad={() => setState('there')}
          onError={() => setState('missing')}
        />
      )}
    </span>
  );
}
