import type { CSSProperties } from 'react';
import type { BookPage } from '@/core';
import { reachOf } from '../links/reach';
import type { PageEvents } from '../types';
import { WiggleView } from '../WiggleView';
import styles from './Hotspots.module.css';
import { middleOf, type PlacedHotspot, placeHotspots } from './hotspots';

interface Props {
  page: BookPage;
  /** Of the whole page, in stage units. */
  width: number;
  height: number;
  events: PageEvents;
  /** Only the icons of this half of the page; the right one has its corner at the page's middle. */
  half?: 'left' | 'right';
}

/** The icons on a page. Small as they are, each is hit by a finger that comes near. */
export function Hotspots({ page, width, height, events, half }: Props) {
  const spots = placeHotspots(page, { width, height });
  const reaches = reachOf(spots.map(middleOf), spots[0]?.width ?? 0);
  const isOnRight = (spot: PlacedHotspot) => middleOf(spot).x >= width / 2;
  const start = half === 'right' ? width / 2 : 0;
  return spots.map(
    (spot, index) =>
      (!half || isOnRight(spot) === (half === 'right')) && (
        <HotspotButton
          key={spot.key}
          imgSources={spot.kind.picture}
          name={spot.name}
          width={spot.width}
          height={spot.height}
          reach={reaches[index]}
          className={spot.kind.isLate && styles.late}
          style={{ left: spot.left - start, top: spot.top }}
          callback={() => spot.kind.press(events, page, spot.index)}
        />
      ),
  );
}

interface ButtonProps {
  imgSources: string;
  name: string;
  width: number;
  height: number;
  /** The side of the square in which a finger hits it. */
  reach?: number;
  className?: string;
  style?: CSSProperties;
  callback(): void;
}

function HotspotButton({ imgSources, name, width, height, reach = 44, className = '', style, callback }: ButtonProps) {
  const room = { '--aside': `${(width - reach) / 2}px`, '--above': `${(height - reach) / 2}px` };
  return (
    <button
      type="button"
      aria-label={name}
      className={`${styles.hotspot} ${className}`}
      style={{ width, height, ...room, ...style } as CSSProperties}
      onClick={callback}
    >
      <WiggleView duration={500}>
        <img src={imgSources} alt="" width={width} height={height} draggable={false} />
      </WiggleView>
    </button>
  );
}
