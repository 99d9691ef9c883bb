/*
 * Draws an island that carries one of several landmarks, and an open notebook. The landmarks are
 * built once, when the module loads, and Island picks one by number and paints it over the ground.
 * They share the island's coordinates, so a new landmark has to rest on the point named below or
 * it will float above the grass or sink into it.
 */
import type { ReactElement } from 'react';
import { draw, line, type PictureProps, star } from './shapes';

/** What stands on an island, with its foot at the middle of the lower edge (50, 62). */
const landmarks: readonly ReactElement[] = [
  <g key="palm">
    <path d="M50 62q-4-18 4-34" {...line} stroke="#a9682f" strokeWidth="6" />
    <path d="M54 28q-20-14-30 6q16-6 30-6q18-12 28 8q-14-8-28-8q-8-18-24-14q18 4 24 14q4-16 20-14q-14 4-20 14z" fill="#2f9e55" />
    <circle cx="52" cy="32" r="4" fill="#7a4519" />
    <circle cx="59" cy="33" r="4" fill="#7a4519" />
  </g>,
  <g key="mountains">
    <path d="M22 62l22-42 22 42z" fill="#7890a0" />
    <path d="M44 20l22 42H44z" fill="#56707f" />
    <path d="M44 20l9 17-5 3-4-4-5 4-4-3z" fill="#fff" />
    <path d="M54 62l13-24 13 24z" fill="#8fa8b8" />
  </g>,
  <g key="lighthouse">
    <path d="M42 62l3-38h12l3 38z" fill="#fff" />
    <path d="M44 38h14l1 10H43zM42.500 56h17l.5 6H42z" fill="#e8553a" />
    <path d="M43 14h16v10H43z" fill="#ffc233" />
    <path d="M41 14l10-9 10 9z" fill="#e8553a" />
    <path d="M64 18l14-5M64 22l14 3M38 18l-14-5M38 22l-14 3" {...line} stroke="#ffc233" strokeWidth="3" />
  </g>,
  <g key="castle">
    <path d="M30 62V28h8v8h6v-8h12v8h6v-8h8v34z" fill="#c9b8e6" />
    <path d="M50 28h6v8h6v-8h8v34H50z" fill="#9d86c9" />
    <path d="M44 62V52a6 6 0 0 1 12 0v10z" fill="#5d4790" />
    <path d="M50 28V8l14 5-14 5" fill="#ff7a59" stroke="#5d4790" strokeWidth="2" />
  </g>,
  <g key="forest">
    <path d="M32 62v-8M50 62V50M70 62v-8" {...line} stroke="#8a5423" strokeWidth="5" />
    <path d="M20 56l12-26 12 26zM58 56l12-26 12 26z" fill="#2f9e55" />
    <path d="M35 54l15-40 15 40z" fill="#4dbb6b" />
    <path d="M50 14l15 40H50z" fill="#2f9e55" />
  </g>,
  <g key="volcano">
    <path d="M22 62l18-36h20l18 36z" fill="#9a5f43" />
    <path d="M50 26h10l18 36H50z" fill="#74412b" />
    <path d="M40 26h20l4 9-6 8-5-8-5 6-5-5-6 3z" fill="#ff7a59" />
    <path d="M46 20q-8-8 2-12q2-8 11-3q10 1 5 9q-2 6-18 6z" fill="#d5f2fa" />
  </g>,
];

/**
 * Extends the usual picture props by the number alone; Island takes that number out and passes the
 * others on to draw.
 */
interface IslandProps extends PictureProps {
  /** From 0; after the last landmark the first comes again. */
  landmark?: number;
}

/**
 * SVG paints in the order of the elements, so the light rim, the soil, the sand and the grass come
 * first and the landmark last, in front of them. The remainder makes the numbers go round: with
 * six landmarks, 7 gives 1, the mountains, and 6 gives the palm again. The number has to be whole
 * and not negative, since -1 % 6 stays -1, where the list has no entry and the island is left
 * bare.
 */
export const Island = ({ landmark = 0, ...props }: IslandProps) => (
  <svg {...draw(100, 96, props)}>
    <ellipse cx="50" cy="74" rx="49" ry="20" fill="#fff" opacity=".45" />
    <path d="M6 68q4 26 44 26t44-26z" fill="#b9814a" />
    <path d="M50 94q40 0 44-26H50z" fill="#8a5423" opacity=".35" />
    <ellipse cx="50" cy="67" rx="45" ry="18" fill="#ffe2a0" />
    <ellipse cx="50" cy="63" rx="38" ry="14" fill="#8ed36b" />
    <path d="M20 70q10 7 26 8" {...line} stroke="#5cb044" strokeWidth="3" opacity=".6" />
    {landmarks[landmark % landmarks.length]}
  </svg>
);

/** Asks whether to unlock a topic. */
export const OpenNotebook = (props: PictureProps) => (
  <svg {...draw(156, 144, props)}>
    <path d="M8 36q40-8 70 10q30-18 70-10v92q-40-6-70 10q-30-16-70-10z" fill="#ff7a59" />
    <path d="M16 28q36-6 62 12v88q-28-16-62-10z" fill="#fff" />
    <path d="M140 28q-36-6-62 12v88q28-16 62-10z" fill="#d5f2fa" />
    <path d="M30 50q18-2 34 7M30 68q18-2 34 7M30 86q18-2 34 7" {...line} stroke="#9bd5ea" strokeWidth="6" />
    <path d={star(109, 76, 20)} fill="#ffc233" stroke="#ffc233" strokeWidth="5" strokeLinejoin="round" />
    <path d="M78 40v88" {...line} stroke="#0788c0" strokeWidth="3" opacity=".5" />
  </svg>
);
