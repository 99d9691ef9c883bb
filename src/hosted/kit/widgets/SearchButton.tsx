/*
 * Draws two pieces that handle no presses themselves: a round search sign and a box with a
 * gradient behind its children.
 */
import { Search } from 'lucide-react';
import type { CSSProperties, ReactNode } from 'react';
import { sizeStyle } from '../sizeStyle';
import { normalize } from './sizes';
import styles from './widgets.module.css';

/** Only the look: the screen makes it something to press or to drag. */
export const SearchButton = () => (
  <span className={styles.search} style={sizeStyle(normalize, { disc: [54, 64], icon: [20, 28] })}>
    <Search strokeWidth={2.5} />
  </span>
);

interface HorizontalGradientProps {
  /**
   * From left to right, evenly spread: of three, the second stands in the middle.
   */
  colors?: readonly string[];
  style?: CSSProperties;
  children?: ReactNode;
}

/**
 * A `background` in `style` replaces the gradient.
 */
export const HorizontalGradient = ({ colors = ['#2692FF', '#0E58FF'], style, children }: HorizontalGradientProps) => (
  <div style={{ background: `linear-gradient(to right, ${colors.join(', ')})`, ...style }}>{children}</div>
);
