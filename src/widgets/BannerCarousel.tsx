import useEmblaCarousel from 'embla-carousel-react';
import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { wantsCalm } from '@/platform';
import styles from './BannerCarousel.module.css';
import { FastImageComponent } from './FastImageComponent';
import type { Size } from './fitPicture';

interface Props {
  pictures: readonly string[];
  /** In pixels of the stage. Every picture is as wide, and as high as its own proportions ask for. */
  width: number;
  height: number;
  /** Milliseconds until the next picture comes by itself. */
  interval?: number;
  onPress?(index: number): void;
  /** Told the natural size of every picture that arrives. */
  onPicture?(size: Size): void;
  /** Name of each picture, for those who don't see it. */
  labels: readonly string[];
}

/** Height of a place whose picture is on its way, for a width of 1. */
const flattest = 0.3;

/** Pictures side by side that move on by themselves, round and round, with a dot for each. */
export function BannerCarousel({ pictures, width, height, interval = 5000, onPress, onPicture, labels }: Props) {
  const [view, slider] = useEmblaCarousel({ loop: true });
  const [current, setCurrent] = useState(0);
  const isHeld = useRef(false);
  const box = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (!slider) return;
    const tell = () => setCurrent(slider.selectedScrollSnap());
    slider.on('select', tell).on('reInit', tell);
    const timer = setInterval(() => {
      const isRead = isHeld.current || box.current?.querySelector(':focus-visible');
      if (!isRead && !wantsCalm() && document.visibilityState === 'visible') slider.scrollNext();
    }, interval);
    return () => {
      clearInterval(timer);
      slider.off('select', tell).off('reInit', tell);
    };
  }, [slider, interval]);

  const hold = (on: boolean) => () => {
    isHeld.current = on;
  };
  return (
    <div
      ref={box}
      className={styles.carousel}
      style={{ '--banner-width': `${width}px`, '--banner-height': `${height}px` } as CSSProperties}
      onPointerDown={hold(true)}
      onPointerUp={hold(false)}
      onPointerLeave={hold(false)}
      onPointerCancel={hold(false)}
    >
      <div ref={view} className={styles.view}>
        <div className={styles.slides}>
          {pictures.map((picture, index) => (
            <button
              // biome-ignore lint/suspicious/noArrayIndexKey: one picture may stand in two places
              key={`${index} ${picture}`}
              type="button"
              className={styles.slide}
              data-picture
              aria-label={labels[index]}
              // The slider follows the Tab key alone, but the focus also comes back from a screen.
              onFocus={() => slider?.scrollTo(index)}
              onClick={() => onPress?.(index)}
            >
              <img className={styles.ground} src={picture} alt="" draggable={false} />
              <FastImageComponent
                FullViewbyWidth
                className={styles.picture}
                source={{ uri: picture }}
                width={width}
                height={flattest * width}
                onPicture={onPicture}
              />
            </button>
          ))}
        </div>
      </div>
      {pictures.length > 1 && (
        <div className={styles.dots} aria-hidden="true">
          {pictures.map((picture, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: one picture may stand in two places
            <span key={`${index} ${picture}`} className={index === current ? styles.current : undefined} />
          ))}
        </div>
      )}
    </div>
  );
}
