import { type CSSProperties, useEffect, useState } from 'react';
import { LoadingIndicator } from '@/hosted/kit';
import styles from './LoadingImage.module.css';

interface LoadingImageProps {
  address: string | undefined;
  /** How the picture fills its place. */
  resizeMode?: CSSProperties['objectFit'];
  className?: string;
}

/** Milliseconds until a picture that didn't come is asked for again. */
const pause = 500;

/** Another address each time, so that no kept failure answers. */
export const retryAddress = (address: string, now: number): string => `${address}${address.includes('?') ? '&' : '?'}${now}`;

/** A spinner until the picture is there. It is asked for again as long as it is missing. */
export function LoadingImage({ address, resizeMode = 'cover', className = '' }: LoadingImageProps) {
  const [current, setCurrent] = useState(address);
  const [state, setState] = useState<'loading' | 'there' | 'missing'>('loading');
  const [asked, setAsked] = useState(address);
  if (asked !== address) {
    setAsked(address);
    setCurrent(address);
    setState('loading');
  }
  useEffect(() => {
    if (state !== 'missing' || !address) return;
    const timer = setTimeout(() => {
      setCurrent(retryAddress(address, Date.now()));
      setState('loading');
    }, pause);
    return () => clearTimeout(timer);
  }, [state, address]);

  return (
    <span className={`${styles.frame} ${className}`}>
      {address && state !== 'there' && <LoadingIndicator />}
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
