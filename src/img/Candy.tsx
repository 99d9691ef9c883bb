import type { LucideIcon } from 'lucide-react';
import type { SVGProps } from 'react';

/** Face, its lighter upper edge, and the side below it. */
const colors = {
  sky: ['#00aaec', '#5fd0fa', '#0070bc'],
  sun: ['#ffc233', '#ffe08a', '#d98a12'],
  leaf: ['#4dbb6b', '#8fe0a4', '#2d9150'],
  coral: ['#ff7a59', '#ffb09c', '#d1502f'],
  plum: ['#8b6fd6', '#b9a5f0', '#6549b0'],
  berry: ['#f0402f', '#ff8e80', '#b31205'],
  stone: ['#a9bcc5', '#ccdae0', '#7d929c'],
  snow: ['#ffffff', '#ffffff', '#c4d8e1'],
} as const;

type CandyColor = keyof typeof colors;

interface CandyProps extends Omit<SVGProps<SVGSVGElement>, 'color'> {
  icon: LucideIcon;
  color?: CandyColor;
  shape?: 'round' | 'square';
  /** Draws the icon's surface as well as its lines, as a play triangle wants it. */
  isFilled?: boolean;
}

/** A thick, shiny button face with any line icon on it: next, play, close, sound … 100 × 100. */
export function Candy({ icon: Icon, color = 'sky', shape = 'round', isFilled = false, ...props }: CandyProps) {
  const [face, shine, side] = colors[color];
  const radius = shape === 'round' ? 46 : 24;
  const ink = color === 'snow' ? '#055381' : '#fff';
  return (
    <svg viewBox="0 0 100 100" aria-hidden="true" {...props}>
      <rect x="4" y="6" width="92" height="92" rx={radius} fill={side} />
      <rect x="4" y="2" width="92" height="89" rx={radius} fill={face} />
      <path
        d={shape === 'round' ? 'M20 30q10-19 32-20' : 'M14 30q1-16 17-18h18'}
        fill="none"
        stroke={shine}
        strokeWidth="6"
        strokeLinecap="round"
      />
      <Icon x="25" y="21.500" width="50" height="50" color={ink} fill={isFilled ? ink : 'none'} strokeWidth="2.800" />
    </svg>
  );
}
