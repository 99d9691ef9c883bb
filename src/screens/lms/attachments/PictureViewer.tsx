/*
 * Shows pictures as pages of a carousel, with a row of thumbnails for choosing. The carousel
 * leads: a swipe or a tapped thumbnail moves it, its `select` event sets `current`, and from that
 * follow the pictures to load, the marked thumbnail and the position of the row.
 */
import useEmblaCarousel from 'embla-carousel-react';
import { useEffect, useRef, useState } from 'react';
import type { LmsPostFile } from '@/core';
import { nameOf } from './nameOf';
import styles from './PictureViewer.module.css';
import strip from './strip.module.css';
import { useStrip } from './useStrip';

/** Pictures further away than this are fetched when they come closer. */
const near = 5;

/** One picture at a time, to be turned by a finger. A touch shows all of them in a strip. */
export function PictureViewer({ files, first }: { files: readonly LmsPostFile[]; first: number }) {
  const [view, pager] = useEmblaCarousel({ startIndex: first });
  const [current, setCurrent] = useState(first);
  const thumbs = useStrip(2000);
  const thumbnails = useRef<HTMLDivElement>(null);

  useEffect(() => {
    // There is no pager on the first drawing; the effect runs again once there is one.
    if (!pager) return;
    const tell = () => setCurrent(pager.selectedScrollSnap());
    pager.on('select', tell);
    return () => void pager.off('select', tell);
  }, [pager]);
  // Brings the current thumbnail to the middle of the row. One that is 60 wide and lies at 480 in
  // a row of 300 gives 480 - 120 = 360. Near the ends the browser limits the value itself.
  useEffect(() => {
    const row = thumbnails.current;
    const thumbnail = row?.children[current];
    if (row && thumbnail instanceof HTMLElement) {
      row.scrollLeft = thumbnail.offsetLeft - (row.clientWidth - thumbnail.offsetWidth) / 2;
    }
  }, [current]);

  // Each file keeps its page even without a picture, so that places and pages stay in step. At
  // place 10, the pages 5 to 15 hold one.
  return (
    <div className={styles.viewer} onPointerUp={thumbs.showForAWhile}>
      <div ref={view} className={styles.view}>
        <div className={styles.pages}>
          {files.map((file, place) => (
            <div key={file.Id} className={styles.page}>
              {Math.abs(place - current) <= near && <img src={file.Url} alt={nameOf(file)} draggable={false} />}
            </div>
          ))}
        </div>
      </div>
      {files.length > 1 && (
        <div ref={thumbnails} className={`${strip.strip} ${styles.strip}`} data-shown={thumbs.isShown || undefined}>
          {files.map((file, place) => (
            <button
              key={file.Id}
              type="button"
              aria-label={nameOf(file)}
              aria-current={place === current || undefined}
              onClick={() => pager?.scrollTo(place)}
            >
              <img src={file.Url} alt="" draggable={false} />
            </button>
          ))}
        </div>
      )}
    </div>
  );
}
