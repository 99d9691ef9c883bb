/*
 * Keeps a table of small drawings and shows the one asked for by name inside a common `svg` frame.
 * The drawings are elements made once, when the module loads, and reused by every icon on the
 * page; they hold no state and no ids, so the same one can appear many times without clashes.
 * Shapes are painted in the order written, so later ones cover earlier ones: `offline` lays a
 * white stroke 11 wide over the cloud, then a red one 5 wide on the same path, which leaves a
 * white edge of 3 on either side. Colours are fixed in the shapes, so a `color` from outside
 * changes nothing.
 */
import type { ReactNode, SVGProps } from 'react';

/**
 * Spread into strokes that must not be filled: without `fill: 'none'` SVG would fill even an open
 * path, in black by default. It sets neither colour nor width, so each path has to add its own
 * `stroke`, or it stays invisible. `as const` keeps `'round'` a literal, as the types of the SVG
 * attributes demand; a plain string would not compile. Dots are made another way, as a line only
 * .1 long with round caps: `M18 35h.1` at width 7 appears as a dot about 7 across, and with the
 * default flat caps it would shrink to a thin sliver.
 */
const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Flat pictures on a field of 64 × 64, in the palette of theme.css. */
const drawings = {
  store: (
    <>
      <path d="M10 28h44v26a4 4 0 0 1-4 4H14a4 4 0 0 1-4-4z" fill="#d5f2fa" />
      <path d="M36 36h12v22H36z" fill="#0788c0" />
      <path d="M16 36h14v12H16z" fill="#fff" stroke="#0788c0" strokeWidth="3" strokeLinejoin="round" />
      <path d="M12 6h40l8 18v4a7 7 0 0 1-14 0a7 7 0 0 1-14 0a7 7 0 0 1-14 0a7 7 0 0 1-14 0v-4z" fill="#ff7a59" />
      <path d="M23 6h9v22a7 7 0 0 1-14 0v-4zM41 6h11l8 18v4a7 7 0 0 1-14 0v-4z" fill="#ffe2d9" />
    </>
  ),
  library: (
    <>
      <path d="M6 12a4 4 0 0 1 4-4h8a4 4 0 0 1 4 4v44H6z" fill="#4dbb6b" />
      <path d="M22 18a4 4 0 0 1 4-4h8a4 4 0 0 1 4 4v38H22z" fill="#ffc233" />
      <path
        d="m39.500 16.500 9.700-2.600a4 4 0 0 1 4.900 2.800L62 47l-15.500 4.200z"
        fill="#00aaec"
        transform="translate(-1 5)"
      />
      <path d="M6 18h16M6 46h16M22 24h16M22 46h16" stroke="#fff" strokeWidth="4" />
      <path d="m41.500 28.500 13.500-3.600M46 46l13.500-3.600" stroke="#fff" strokeWidth="4" />
      <path d="M4 56h56" stroke="#055381" strokeWidth="5" strokeLinecap="round" />
    </>
  ),
  bell: (
    <>
      <path d="M25 50a7.500 7.500 0 0 0 14 0z" fill="#f39a1e" />
      <path
        d="M32 6a4 4 0 0 1 4 4v1c9 2 14 9 14 18c0 10 2 14 6 17a3 3 0 0 1-2 5H10a3 3 0 0 1-2-5c4-3 6-7 6-17c0-9 5-16 14-18v-1a4 4 0 0 1 4-4z"
        fill="#ffc233"
      />
      <path d="M22 30c0-6 3-10 8-11" {...line} stroke="#fff" strokeWidth="4" opacity=".8" />
    </>
  ),
  chat: (
    <>
      <path d="M24 24h28a8 8 0 0 1 8 8v14a8 8 0 0 1-8 8v8l-10-8H24a8 8 0 0 1-8-8V32a8 8 0 0 1 8-8z" fill="#4dbb6b" />
      <path d="M12 6h30a8 8 0 0 1 8 8v16a8 8 0 0 1-8 8H22l-10 9v-9a8 8 0 0 1-8-8V14a8 8 0 0 1 8-8z" fill="#00aaec" />
      <path d="M16 22h.1M27 22h.1M38 22h.1" stroke="#fff" strokeWidth="6" strokeLinecap="round" />
    </>
  ),
  me: (
    <>
      <circle cx="32" cy="32" r="27" fill="#d5f2fa" />
      <path d="M11 49a24 24 0 0 1 42 0a27 27 0 0 1-42 0z" fill="#8b6fd6" />
      <circle cx="32" cy="27" r="12" fill="#ffd9b8" />
      <path d="M19 27c-2-22 28-22 26 0c-4-1-6-4-7-8c-4 5-11 8-19 8z" fill="#1d3b4a" />
      <path d="M28 31q4 4 8 0" {...line} stroke="#b5654a" strokeWidth="2.500" />
    </>
  ),
  newSeries: (
    <>
      <path d="M8 14a4 4 0 0 1 4-4h26v44H12a4 4 0 0 1-4-4z" fill="#8b6fd6" />
      <path d="M16 10h30a4 4 0 0 1 4 4v36a4 4 0 0 1-4 4H16z" fill="#b6a2ec" />
      <path d="M24 22h17M24 31h12" {...line} stroke="#fff" strokeWidth="5" />
      <circle cx="48" cy="46" r="13" fill="#ff7a59" stroke="#fff" strokeWidth="3" />
      <path d="M48 40v12M42 46h12" {...line} stroke="#fff" strokeWidth="4" />
    </>
  ),
  newApp: (
    <>
      <rect x="6" y="6" width="23" height="23" rx="7" fill="#00aaec" />
      <rect x="35" y="6" width="23" height="23" rx="7" fill="#ffc233" />
      <rect x="6" y="35" width="23" height="23" rx="7" fill="#4dbb6b" />
      <path
        d="m46.500 33 3.800 8 8.700 1.200-6.300 6.100 1.500 8.700-7.700-4.100-7.700 4.100 1.500-8.700-6.300-6.100 8.700-1.200z"
        fill="#ff7a59"
      />
    </>
  ),
  update: (
    <>
      <circle cx="32" cy="32" r="27" fill="#4dbb6b" />
      <path d="M19 30a14 14 0 0 1 25-7M45 34a14 14 0 0 1-25 7" {...line} stroke="#fff" strokeWidth="5" />
      <path d="M46 14v10H36M18 50V40h10" {...line} stroke="#fff" strokeWidth="5" />
    </>
  ),
  rating: (
    <>
      <path d="M12 6h40a7 7 0 0 1 7 7v28a7 7 0 0 1-7 7H32L20 59V48h-8a7 7 0 0 1-7-7V13a7 7 0 0 1 7-7z" fill="#ff7a59" />
      <path
        d="m32 11 4.800 9.800 10.700 1.500-7.800 7.500 1.900 10.700L32 35.400l-9.600 5.100 1.900-10.700-7.800-7.500 10.700-1.500z"
        fill="#ffe08a"
      />
    </>
  ),
  homework: (
    <>
      <rect x="9" y="10" width="40" height="50" rx="6" fill="#00aaec" />
      <rect x="14" y="16" width="30" height="38" rx="3" fill="#fff" />
      <rect x="20" y="5" width="18" height="11" rx="4" fill="#055381" />
      <path d="m19 26 3 3 5-6M19 39l3 3 5-6" {...line} stroke="#4dbb6b" strokeWidth="3.500" />
      <path d="M32 27h7M32 40h4" {...line} stroke="#b7cdd7" strokeWidth="3.500" />
      <path d="m57 27-15 20-2 9 8-5 15-20z" fill="#ffc233" />
      <path d="m57 27 6 4 1-2a3.600 3.600 0 0 0-6-4z" fill="#ff7a59" />
    </>
  ),
  book: (
    <>
      <path d="M4 13q15-6 28 3q13-9 28-3v39q-15-5-28 4q-13-9-28-4z" fill="#055381" />
      <path d="M8 10q13-5 24 4v37q-11-8-24-4zM56 10q-13-5-24 4v37q11-8 24-4z" fill="#fff" />
      <path d="M14 20q7-2 12 1M14 29q7-2 12 1M50 20q-7-2-12 1M50 29q-7-2-12 1" {...line} stroke="#9adcf4" strokeWidth="3.500" />
    </>
  ),
  audio: (
    <>
      <path d="M10 36v-4a22 22 0 0 1 44 0v4" {...line} stroke="#055381" strokeWidth="6" />
      <rect x="5" y="33" width="15" height="24" rx="7" fill="#ff7a59" />
      <rect x="44" y="33" width="15" height="24" rx="7" fill="#ff7a59" />
      <path d="M11 40v9M50 40v9" {...line} stroke="#ffc0ae" strokeWidth="4" />
    </>
  ),
  video: (
    <>
      <rect x="4" y="11" width="56" height="42" rx="9" fill="#8b6fd6" />
      <path d="M13 11v42M51 11v42" stroke="#fff" strokeWidth="4" strokeDasharray="5 6" strokeDashoffset="-3" />
      <path d="M26 22.500v19a2 2 0 0 0 3 1.700l15-9.500a2 2 0 0 0 0-3.400l-15-9.500a2 2 0 0 0-3 1.700z" fill="#ffc233" />
    </>
  ),
  game: (
    <>
      <path d="M18 16h28c10 0 14 12 15 24c1 10-10 12-15 3l-3-5H21l-3 5c-5 9-16 7-15-3c1-12 5-24 15-24z" fill="#00aaec" />
      <path d="M20 22v12M14 28h12" {...line} stroke="#fff" strokeWidth="5" />
      <circle cx="42" cy="31" r="3.500" fill="#ffc233" />
      <circle cx="49" cy="25" r="3.500" fill="#ff7a59" />
    </>
  ),
  slides: (
    <>
      <path d="M32 44v8M22 60l10-9 10 9" {...line} stroke="#055381" strokeWidth="5" />
      <rect x="6" y="8" width="52" height="37" rx="4" fill="#fff" stroke="#055381" strokeWidth="4" />
      <path d="M17 36V27M27 36V20M37 36V24M47 36V16" {...line} stroke="#ffc233" strokeWidth="6" />
      <path d="M3 8h58" {...line} stroke="#055381" strokeWidth="6" />
    </>
  ),
  files: (
    <>
      <path d="M5 16a5 5 0 0 1 5-5h14l7 7h23a5 5 0 0 1 5 5v10H5z" fill="#f39a1e" />
      <rect x="14" y="17" width="36" height="24" rx="3" fill="#fff" />
      <path d="M3 30a4 4 0 0 1 4-4h50a4 4 0 0 1 4 4l-3 22a5 5 0 0 1-5 4H11a5 5 0 0 1-5-4z" fill="#ffc233" />
    </>
  ),
  cd: (
    <>
      <circle cx="32" cy="32" r="27" fill="#9adcf4" />
      <path d="M32 5a27 27 0 0 1 23 13L32 32zM32 59A27 27 0 0 1 9 46l23-14z" fill="#d9c9ff" />
      <circle cx="32" cy="32" r="10" fill="#fff" />
      <circle cx="32" cy="32" r="5" fill="#055381" />
    </>
  ),
  trophy: (
    <>
      <path d="M16 14H6c0 12 5 18 14 19M48 14h10c0 12-5 18-14 19" {...line} stroke="#f39a1e" strokeWidth="5" />
      <path d="M15 6h34v18a17 17 0 0 1-34 0z" fill="#ffc233" />
      <path d="M28 40h8v9h-8z" fill="#f39a1e" />
      <rect x="17" y="48" width="30" height="11" rx="4" fill="#055381" />
      <path d="m32 13 2.700 5.500 6 .9-4.300 4.200 1 6L32 26.700l-5.400 2.900 1-6-4.300-4.200 6-.9z" fill="#fff" />
    </>
  ),
  lock: (
    <>
      <path d="M20 30V20a12 12 0 0 1 24 0v10" {...line} stroke="#74858c" strokeWidth="6" />
      <rect x="11" y="28" width="42" height="31" rx="8" fill="#ffc233" />
      <circle cx="32" cy="41" r="5" fill="#055381" />
      <path d="M32 42v8" stroke="#055381" strokeWidth="5" strokeLinecap="round" />
    </>
  ),
  calendar: (
    <>
      <rect x="6" y="10" width="52" height="48" rx="8" fill="#fff" stroke="#d9e6ec" strokeWidth="2" />
      <path d="M6 25v-7a8 8 0 0 1 8-8h36a8 8 0 0 1 8 8v7z" fill="#ff7a59" />
      <path d="M19 5v11M45 5v11" {...line} stroke="#055381" strokeWidth="5" />
      <path d="M18 35h.1M32 35h.1M46 35h.1M18 47h.1M32 47h.1" stroke="#00aaec" strokeWidth="7" strokeLinecap="round" />
      <path d="M46 47h.1" stroke="#ffc233" strokeWidth="9" strokeLinecap="round" />
    </>
  ),
  clock: (
    <>
      <circle cx="32" cy="32" r="27" fill="#00aaec" />
      <circle cx="32" cy="32" r="20" fill="#fff" />
      <path d="M32 20v12l8 6" {...line} stroke="#055381" strokeWidth="5" />
    </>
  ),
  teacher: (
    <>
      <rect x="4" y="6" width="56" height="38" rx="5" fill="#2d9150" stroke="#b9793f" strokeWidth="4" />
      <path d="M38 17h13M38 26h9" {...line} stroke="#fff" strokeWidth="3.500" />
      <path d="M6 60a17 17 0 0 1 34 0z" fill="#ff7a59" />
      <circle cx="23" cy="32" r="11" fill="#ffd9b8" />
      <path d="M11 33c-1-20 25-20 24 0c-4-2-6-4-7-7c-4 4-10 6-17 7z" fill="#5b3a29" />
    </>
  ),
  student: (
    <>
      <path d="M10 61a22 18 0 0 1 44 0z" fill="#00aaec" />
      <path d="m25 44 7 7 7-7" fill="#fff" />
      <circle cx="32" cy="32" r="14" fill="#ffd9b8" />
      <path d="M17 30q15-10 30 0v-9H17z" fill="#1d3b4a" />
      <path d="M32 4 4 15l28 11 28-11z" fill="#055381" />
      <path d="M54 17v13" {...line} stroke="#ffc233" strokeWidth="4" />
      <path d="M27 38q5 4 10 0" {...line} stroke="#b5654a" strokeWidth="2.500" />
    </>
  ),
  classroom: (
    <>
      <path d="M32 5 4 22v6h56v-6z" fill="#ff7a59" />
      <path d="M9 28h46v30H9z" fill="#ffe9c2" />
      <path d="M26 40h12v18H26z" fill="#0788c0" />
      <path d="M14 35h8v8h-8zM42 35h8v8h-8z" fill="#00aaec" />
      <circle cx="32" cy="19" r="5" fill="#fff" />
      <path d="M4 58h56" {...line} stroke="#4dbb6b" strokeWidth="5" />
    </>
  ),
  microphone: (
    <>
      <path d="M13 28a19 19 0 0 0 38 0M32 47v12M22 59h20" {...line} stroke="#055381" strokeWidth="5" />
      <rect x="21" y="4" width="22" height="36" rx="11" fill="#ff7a59" />
      <path d="M28 14v9" {...line} stroke="#ffc0ae" strokeWidth="4" />
    </>
  ),
  pencil: (
    <>
      <path d="m44 6 14 14-34 34-18 5 5-18z" fill="#ffc233" />
      <path d="m37 13 14 14-27 27-5.500-5.500L45 22z" fill="#f39a1e" />
      <path d="m44 6 3-2a5 5 0 0 1 7 0l6 6a5 5 0 0 1 0 7l-2 3z" fill="#ff7a59" />
      <path d="m11 41 13 13-18 5z" fill="#ffe9c2" />
      <path d="m8 51 5 5-7 3z" fill="#1d3b4a" />
    </>
  ),
  puzzle: (
    <path
      d="M10 20h12c-5-15 15-15 10 0h14v13c14-5 14 15 0 10v15H32c5-14-15-14-10 0H10V43c12 5 12-15 0-10z"
      fill="#8b6fd6"
      stroke="#8b6fd6"
      strokeWidth="4"
      strokeLinejoin="round"
    />
  ),
  report: (
    <>
      <rect x="5" y="5" width="54" height="54" rx="11" fill="#d5f2fa" />
      <path d="M17 47V35M32 47V19M47 47V27" {...line} stroke="#00aaec" strokeWidth="9" />
      <path d="M17 35h.1M47 27h.1" stroke="#4dbb6b" strokeWidth="9" strokeLinecap="round" />
    </>
  ),
  newsfeed: (
    <>
      <rect x="5" y="9" width="54" height="46" rx="8" fill="#00aaec" />
      <rect x="11" y="16" width="20" height="17" rx="3" fill="#ffc233" />
      <path d="M37 19h15M37 29h15M13 41h39M13 48h24" {...line} stroke="#fff" strokeWidth="4" />
    </>
  ),
  download: (
    <>
      <path d="M16 44a13 13 0 0 1 0-26a17 17 0 0 1 32-3a14.500 14.500 0 0 1 2 29z" fill="#9adcf4" />
      <path d="M32 28v28M22 47l10 10 10-10" {...line} stroke="#055381" strokeWidth="6" />
    </>
  ),
  offline: (
    <>
      <path d="M16 50a13 13 0 0 1 0-26a17 17 0 0 1 32-3a14.500 14.500 0 0 1 2 29z" fill="#b7cdd7" />
      <path d="M12 8l42 48" {...line} stroke="#fff" strokeWidth="11" />
      <path d="M12 8l42 48" {...line} stroke="#e81300" strokeWidth="5" />
    </>
  ),
  alphabet: (
    <>
      <rect x="4" y="28" width="30" height="30" rx="6" fill="#ff7a59" />
      <rect x="30" y="28" width="30" height="30" rx="6" fill="#4dbb6b" />
      <rect x="17" y="3" width="30" height="30" rx="6" fill="#ffc233" />
      <path d="m27 26 5-15 5 15M29 21h6" {...line} stroke="#fff" strokeWidth="3.500" />
      <path d="M14 36v14h5a4 4 0 0 0 0-8h-5h4a3 3 0 0 0 0-6z" {...line} stroke="#fff" strokeWidth="3.500" />
      <path d="M51 39a7 7 0 1 0 0 9" {...line} stroke="#fff" strokeWidth="3.500" />
    </>
  ),
} satisfies Record<string, ReactNode>;

/**
 * Taken from the keys of the table, so adding a drawing is enough to make its name valid. This
 * works because the table is checked with `satisfies`; annotated as `Record<string, ReactNode>` it
 * would make this type plain `string`, and a misspelt name would compile and draw an empty frame.
 * Renaming or removing a key shows up as a type error where the name is written out, as in the
 * `icons` of `Cover.tsx`, whose fallback `'book'` relies on this table too.
 */
export type ColorIconName = keyof typeof drawings;

/** A coloured picture of a thing, where a plain line icon would be too dry. Square. */
export function ColorIcon({ name, ...props }: { name: ColorIconName } & SVGProps<SVGSVGElement>) {
  // No width or height is set, so the caller gives the size through props or CSS. The picture
  // keeps its shape in a box that is not square: at 96 × 48 the scale is the smaller of 1.5 and
  // 0.75, which gives a picture of 48 × 48 with 24 free on the left and on the right. Strokes
  // shrink along with it, so a width of 5 is 2.5 pixels at a size of 32. Props come after the
  // defaults and can replace them: an icon that stands without a text beside it needs its own
  // `aria-hidden={false}`, `role` and label. Children passed in are ignored, because the drawing
  // takes their place.
  return (
    <svg viewBox="0 0 64 64" aria-hidden="true" {...props}>
      {drawings[name]}
    </svg>
  );
}
