import type { CSSProperties } from 'react';

type Normalize = (size: number, tabletSize?: number) => number;

/** Sizes for a style sheet, each for a phone or for phone and tablet: `{ card: [290, 450] }` becomes `--card: 288px`. */
export const sizeStyle = (normalize: Normalize, sizes: Record<string, number | [phone: number, tablet: number]>): CSSProperties =>
  Object.fromEntries(
    Object.entries(sizes).map(([name, size]) => {
      const [phone, tablet] = typeof size === 'number' ? [size] : size;
      return [`--${name}`, `${Math.max(0, normalize(phone, tablet))}px`];
    }),
  );
