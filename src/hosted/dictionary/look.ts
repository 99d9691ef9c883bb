import { colors as courseColors } from '@/hosted/kit';
import { brelFonts } from './brelFonts';
import { wordnookFonts } from './wordnookFonts';

const colors = { ...courseColors, greyDark: '#9A9A9A', line: '#c6c6c8' } as const;

const wordnookColors = { ...colors, primary_color: 'rgb(10,109,246)' } as const;
const brelColors = { ...colors, primary_color: '#2A73E0' } as const;

type Face = 'Regular' | 'Medium' | 'Bold' | 'Italic' | 'BoldItalic';

/** What a dictionary looks like. Style sheets read it: see `DictionaryProvider`. */
export interface Look {
  colors: typeof wordnookColors | typeof brelColors;
  fonts: Record<Face, string>;
  /** In which Vietnamese meanings are written. */
  meaning: Face;
  /** Of the letters in title bars. */
  titleSize: number;
  /** Behind titles and search fields. */
  ground: string;
}

const disc = (place: string, radius: number) =>
  `radial-gradient(circle at ${place}, rgb(255 255 255 / 9%) ${radius}px, transparent ${radius + 1}px)`;

export const wordnookLook: Look = {
  colors: wordnookColors,
  fonts: wordnookFonts,
  meaning: 'Regular',
  titleSize: 24,
  ground: `${disc('calc(100% - 50px) 36px', 130)}, ${disc('30px calc(100% - 20px)', 150)},
    linear-gradient(160deg, #2f90fa, #0a6df6 60%, #0850c4)`,
};

export const brelLook: Look = {
  colors: brelColors,
  fonts: brelFonts,
  meaning: 'Medium',
  titleSize: 28,
  ground: 'linear-gradient(160deg, #3b86ef, #1b57b8)',
};
