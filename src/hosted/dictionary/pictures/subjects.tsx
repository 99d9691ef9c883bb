/*
 * Turns a table of subjects into picture components, once when the module loads, and finds them by
 * name. Since the same component is handed out each time, React doesn't mount a picture anew
 * whenever its parent is drawn.
 */
import * as icons from 'lucide-react';
import type { Picture, PictureProps } from './picture';

/**
 * Keys have to be in lower case, because `subjectPicture` lowers the name before it looks: "Music"
 * finds `music`.
 */
const signs: Record<string, [Sign: icons.LucideIcon, color: string]> = {
  '3000 common words': [icons.BookA, '#0a6df6'],
  agriculture: [icons.Wheat, '#a87400'],
  anatomy: [icons.Bone, '#d2495c'],
  art: [icons.Palette, '#c2479b'],
  astronomy: [icons.Telescope, '#4a4fb5'],
  biology: [icons.Dna, '#1f8f4e'],
  chemistry: [icons.FlaskConical, '#8a4fc0'],
  computing: [icons.Laptop, '#33658a'],
  economics: [icons.Coins, '#a87400'],
  environment: [icons.Leaf, '#1f8f4e'],
  geography: [icons.Map, '#0e7f9c'],
  geology: [icons.Mountain, '#85644a'],
  health: [icons.HeartPulse, '#d2495c'],
  language: [icons.Languages, '#0a6df6'],
  literature: [icons.BookOpen, '#85644a'],
  maths: [icons.Calculator, '#33658a'],
  music: [icons.Music, '#c2479b'],
  physics: [icons.Atom, '#4a4fb5'],
  religion: [icons.Landmark, '#8a4fc0'],
  science: [icons.Microscope, '#0e7f9c'],
  'social studies': [icons.Users, '#c05621'],
};

/** A white sign on a coloured disc, by the subject's English name. A subject without one shows the picture of its list. */
export const subjectPicture = (name: string): Picture | undefined => pictures[name.toLowerCase()];

/**
 * In lower case, in the order of the table.
 */
export const subjectNames = Object.keys(signs);

/**
 * `subjectPicture` reads this constant only when called, so it mustn't be called before the module
 * has loaded. The sign is centred: 11 + 26 + 11 = 48.
 */
const pictures: Record<string, Picture> = Object.fromEntries(
  Object.entries(signs).map(([name, [Sign, color]]) => [
    name,
    (props: PictureProps) => (
      <svg viewBox="0 0 48 48" aria-hidden="true" {...props}>
        <circle cx="24" cy="24" r="24" fill={color} />
        <Sign x="11" y="11" width="26" height="26" color="#fff" strokeWidth={1.8} />
      </svg>
    ),
  ]),
);
