/*
 * Three drawings as inline SVG components, for the pages that praise or console a pupil. They are
 * hidden from screen readers, as the text beside them has to carry the meaning. Shapes are painted
 * in the order they are written, so moving one changes what covers what.
 */
import type { SVGProps } from 'react';

/**
 * A caller's props are spread last, so a class, a size or even aria-hidden given from outside wins
 * over the defaults.
 */
type PictureProps = SVGProps<SVGSVGElement>;

/**
 * For open strokes: without fill 'none' the curves would be filled with black. The const assertion
 * keeps the literal types that the SVG attributes ask for.
 */
const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * The shade on the right follows the face: its path starts at y 32, which is the centre 108 less
 * the radius 76. Whoever moves or resizes the circle must change that path as well.
 */
export const Smile = (props: PictureProps) => (
  <svg viewBox="0 0 200 200" aria-hidden="true" {...props}>
    <path d="M28 44l10 10M172 44l-10 10M14 100H2M198 100h-12M100 2v10" {...line} stroke="#ffc233" strokeWidth="7" />
    <circle cx="100" cy="108" r="76" fill="#ffd45c" />
    <path d="M100 32a76 76 0 0 1 0 152q40-34 40-76t-40-76z" fill="#ffb92e" opacity=".45" />
    <path d="M62 92q8-14 18 0M120 92q8-14 18 0" {...line} stroke="#4a3210" strokeWidth="8" />
    <path d="M58 118h84q-4 42-42 42t-42-42z" fill="#4a3210" />
    <path d="M74 146q12-16 26-8t26 8q-10 14-26 14t-26-14z" fill="#ff7a6b" />
    <circle cx="50" cy="116" r="9" fill="#ff9d7a" opacity=".8" />
    <circle cx="150" cy="116" r="9" fill="#ff9d7a" opacity=".8" />
  </svg>
);

/**
 * The ribbons come first, so that the badge covers their upper ends. The inner shade again hangs
 * on its circle: 91 - 58 = 33 is where its path starts.
 */
export const Medal = (props: PictureProps) => (
  <svg viewBox="0 0 200 230" aria-hidden="true" {...props}>
    <path d="M58 122l-34 88 34-10 18 30 30-82z" fill="#2b8dfa" />
    <path d="M142 122l34 88-34-10-18 30-30-82z" fill="#1668d8" />
    <path
      d="M100 6l20 14 24-4 10 22 23 9-2 25 15 19-15 19 2 25-23 9-10 22-24-4-20 14-20-14-24 4-10-22-23-9 2-25-15-19 15-19-2-25 23-9 10-22 24 4z"
      fill="#ffc233"
    />
    <circle cx="100" cy="91" r="58" fill="#ffdf80" />
    <path d="M100 33a58 58 0 0 1 0 116q26-24 26-58t-26-58z" fill="#ffc233" opacity=".5" />
    <path d="M100 52l12 26 28 3-21 19 6 28-25-14-25 14 6-28-21-19 28-3z" fill="#f58a1f" />
  </svg>
);

/**
 * The face is mirrored about x = 100, with the eyes at 74 and 126. Both pupils sit 2 further in
 * and 4 lower than their eyes, which gives the look its direction.
 */
export const Oops = (props: PictureProps) => (
  <svg viewBox="0 0 200 230" aria-hidden="true" {...props}>
    <ellipse cx="100" cy="216" rx="58" ry="8" fill="#1d3b4a" opacity=".12" />
    <path d="M62 60q-18-36-4-42q16-2 30 32zM138 60q18-36 4-42q-16-2-30 32z" fill="#ff9d8c" />
    <path d="M100 42q66 0 70 74q2 88-70 88t-70-88q4-74 70-74z" fill="#ffb3a4" />
    <path d="M100 42q66 0 70 74q2 88-70 88q42-20 42-82t-42-80z" fill="#fe7e73" opacity=".5" />
    <circle cx="74" cy="110" r="15" fill="#fff" />
    <circle cx="126" cy="110" r="15" fill="#fff" />
    <circle cx="76" cy="114" r="7" fill="#4a2320" />
    <circle cx="124" cy="114" r="7" fill="#4a2320" />
    <path d="M56 86q12-10 24-4M144 86q-12-10-24-4" {...line} stroke="#4a2320" strokeWidth="6" />
    <path d="M78 160q22-20 44 0" {...line} stroke="#4a2320" strokeWidth="7" />
    <path d="M160 62q12 16 0 22q-12-6 0-22z" fill="#5db9f5" />
  </svg>
);
