import type { CSSProperties } from 'react';

/** The parts whose look a holder may change. */
type StylePart =
  | 'wrapper'
  | 'videoWrapper'
  | 'controls'
  | 'controlButton'
  | 'playControl'
  | 'controlIcon'
  | 'playIcon'
  | 'seekBar'
  | 'seekBarFullWidth'
  | 'seekBarProgress'
  | 'seekBarKnob'
  | 'seekBarKnobSeeking'
  | 'seekBarBackground';

export type CustomStyles = Partial<Record<StylePart, CSSProperties>>;
