import { type SVGProps, useId } from 'react';

const shape = 'M25.500 5.500 31.600 18l13.800 2-10 9.700 2.400 13.700-12.300-6.500-12.300 6.500 2.400-13.700-10-9.700 13.800-2z';
const width = 51;

interface StarsProps extends SVGProps<SVGSVGElement> {
  /** May end inside a star: 3.4 fills two fifths of the fourth. */
  value: number;
  of?: number;
  color?: string;
  emptyColor?: string;
}

/** A row of stars, the earned ones in colour. Each one 51 × 48. */
export function Stars({ value, of = 1, color = '#ffc233', emptyColor = '#dfe7eb', ...props }: StarsProps) {
  const id = useId();
  const stars = Array.from({ length: of }, (_, index) => index * width).map((left) => (
    <path key={left} d={shape} transform={`translate(${left} 0)`} />
  ));
  return (
    <svg viewBox={`0 0 ${width * of} 48`} aria-hidden="true" {...props}>
      <clipPath id={id}>
        <path d={`M0 0h${width * Math.min(Math.max(value, 0), of)}v48H0z`} />
      </clipPath>
      <g fill={emptyColor} stroke={emptyColor} strokeWidth="6" strokeLinejoin="round">
        {stars}
      </g>
      <g fill={color} stroke={color} strokeWidth="6" strokeLinejoin="round" clipPath={`url(#${id})`}>
        {stars}
      </g>
    </svg>
  );
}
