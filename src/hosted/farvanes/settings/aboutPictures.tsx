/*
 * Draws the publisher's mark and the map as inline pictures, both hidden from screen readers as
 * decoration. The mark passes its props on to the `svg`, so callers size and place it by class;
 * the map fills the width it is given.
 */
import type { SVGProps } from 'react';

/** A weather vane with a kite's tail. */
export const PublisherMark = (props: SVGProps<SVGSVGElement>) => (
  <svg viewBox="0 0 90 90" aria-hidden="true" {...props}>
    <circle cx="45" cy="45" r="43" fill="#3098ff" />
    <path d="M45 12l22 22-22 24-22-24z" fill="#fff" />
    <path d="M45 12l22 22H23z" fill="#fdb62f" />
    <path d="M45 58q-12 8 0 14t0 12" fill="none" stroke="#fff" strokeWidth="4" strokeLinecap="round" />
  </svg>
);

/**
 * Where the tips of the pins touch, in units of the map's view box. A pin rises 98 above its tip,
 * so a smaller y would cut off its head. The x is the React key and must not repeat.
 */
const pins = [
  [420, 190],
  [610, 330],
  [760, 250],
  [900, 470],
  [1050, 640],
  [980, 800],
  [700, 610],
  [520, 760],
];

/** Land by the sea, with a pin for each school town. */
export const SchoolMap = () => (
  <svg viewBox="0 0 1575 987" width="100%" aria-hidden="true">
    <path d="M0 0h1575v987H0z" fill="#cfeafb" />
    <path
      d="M250 90q240-90 420 30 160 110 330 60 210 40 150 240-20 110 90 210 60 150-110 250-170 90-330 20-150 90-300 0-190-60-130-250 60-140-70-240-130-160-50-320z"
      fill="#bfe6b4"
    />
    <path d="M330 170q220 20 330 160t330 190 110 260" fill="none" stroke="#8fcdf0" strokeWidth="22" strokeLinecap="round" />
    <path d="M1290 260q60-30 90 20t-50 60-40-80zM1340 640q50-20 70 20t-40 40-30-60z" fill="#bfe6b4" />
    {pins.map(([x, y]) => (
      <g key={x} transform={`translate(${x} ${y})`}>
        <path d="M0 0q-34-40-34-64a34 34 0 0 1 68 0q0 24-34 64z" fill="#f8685d" />
        <circle cy="-64" r="13" fill="#fff" />
      </g>
    ))}
  </svg>
);
