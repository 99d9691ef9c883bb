import type { CSSProperties } from 'react';
import styles from './ConfettiEmitters.module.css';

/** Pieces fly to all sides from one point, some at a time, without end. */
const emitters = [
  { count: 12, rate: 4, interval: 500, speed: 20, size: 18, colour: '#ffc233' },
  { count: 9, rate: 3, interval: 400, speed: 18, size: 14, colour: '#2692ff' },
  { count: 12, rate: 4, interval: 300, speed: 15, size: 14, colour: '#fe7e73' },
];

/** How far a piece of speed 1 gets in its life. */
const reach = 9;
/** Spreads the pieces evenly without a pattern that the eye finds. */
const goldenAngle = 2.4;

const pieces = emitters.flatMap(({ count, rate, interval, speed, size, colour }) =>
  Array.from({ length: count }, (_, index) => ({
    key: `${colour}${index}`,
    style: {
      '--x': `${Math.cos(index * goldenAngle) * speed * reach}px`,
      '--y': `${Math.sin(index * goldenAngle) * speed * reach}px`,
      width: size,
      height: size / 2,
      background: colour,
      animationDelay: `${Math.floor(index / rate) * interval}ms`,
    } as CSSProperties,
  })),
);

export const ConfettiEmitters = () => (
  <div className={styles.point} aria-hidden="true">
    {pieces.map(({ key, style }) => (
      <i key={key} style={style} />
    ))}
  </div>
);
