/**
 * The pictures of the tools, drawn in one hand on a board of 48 by 48 units.
 * They serve as stencils: `TintedPicture` lays any colour over them, half-transparent parts being its second tone.
 */
const ink = '%231d3b4a';
/**
 * The width `3.5` is also a search text: `tick` replaces it with 6 to get a thicker stroke.
 * Another number here needs the same change there, or the tick silently keeps the common width.
 */
const line = `fill='none' stroke='${ink}' stroke-width='3.5' stroke-linecap='round' stroke-linejoin='round'`;
const tone = `fill='${ink}' fill-opacity='.4'`;
/**
 * With `evenodd` a path drawn inside another becomes a hole. In `rectcircle` the centre lies
 * within both rectangles, a count of two, and stays empty; the rim lies within one and is filled.
 */
const full = `fill='${ink}' fill-rule='evenodd'`;

/** An outline over its own second tone. */
const toned = (path: string, details = '') => `<path ${tone} d='${path}'/><path ${line} d='${path}${details}'/>`;
const outline = (path: string) => `<path ${line} d='${path}'/>`;
const filled = (path: string) => `<path ${full} d='${path}'/>`;

/**
 * Each value is bare markup without its `svg` element, which `picture` adds. The keys become the
 * names in `ToolPictureName`, so removing one breaks the types of whoever uses it.
 */
const drawings = {
  painttool: toned('M31 7l10 10L18 40 6 42l2-12z', 'M25 13l10 10'),
  paint: toned('M31 5l9 9-17 17-11 2 2-11z', 'M26 10l9 9M7 42c6-4 9 2 16 0s11-3 18 0'),
  painthilight: `${toned('M30 5l12 12-13 13H17V18z', 'M17 24l-6 7 6 1 3-2')}<path ${tone} d='M6 37h36v7H6z'/>`,
  clear: `<path ${tone} d='M17 18l14 14-7 7H14l-7-7a3 3 0 0 1 0-4z'/>${outline('M27 8L41 22 24 39H14l-7-7a3 3 0 0 1 0-4zM17 18l14 14M24 39h18')}`,
  clearall: toned('M12 14l2 27h20l2-27z', 'M7 14h34M18 14V7h12v7M20 22v11M28 22v11'),
  star: toned('M24 5l5.9 12 13.1 1.9-9.5 9.3 2.2 13.100L24 35.100l-11.7 6.2 2.2-13.100L5 18.9 18.1 17z'),
  elipFull: filled('M24 10a20 14 0 1 0 0 28 20 14 0 1 0 0-28z'),
  reactFull: filled('M6 11h36a2 2 0 0 1 2 2v22a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V13a2 2 0 0 1 2-2z'),
  elipcircle: filled('M4 8h40v32H4zM24 14a14 10 0 1 0 0 20 14 10 0 1 0 0-20z'),
  rectcircle: filled('M4 8h40v32H4zM11 15v18h26V15z'),
  undo: outline('M15 8L6 17l9 9M6 17h22a11.5 11.5 0 0 1 0 23H17'),
  redo: outline('M33 8l9 9-9 9M42 17H20a11.5 11.5 0 0 0 0 23h11'),
  verticlerotate: toned('M7 9h18v31H7z', 'M32 10a13 13 0 0 1 10 12M36 18l6 5 4-7'),
  rotate: toned('M5 21h32v19H5zM21 21v19', 'M22 8a14 14 0 0 1 19 9M34 15l7 3 3-7'),
  thumnail: toned('M7 7h14v14H7zM27 27h14v14H27z', 'M27 7h14v14H27zM7 27h14v14H7z'),
  menu: outline('M8 12h.01M8 24h.01M8 36h.01M18 12h23M18 24h23M18 36h23'),
  link: outline('M20 27a8.5 8.5 0 0 0 12 0l7-7A8.5 8.5 0 0 0 27 8l-3 3M28 21a8.5 8.5 0 0 0-12 0l-7 7a8.5 8.5 0 0 0 12 12l3-3'),
  repeat: outline('M39 24A15 15 0 1 1 34.6 13.400L39 18M39 8v10H29'),
  home: toned('M11 21v20h26V21L24 9z', 'M6 25L24 9l18 16M20 41V30h8v11'),
  nextprev: toned('M38 9v30L16 24z', 'M9 10v28'),
  back: outline('M20 10L7 24l13 14M8 24h33'),
  close: outline('M11 11l26 26M37 11L11 37'),
  tick: `<path ${line.replace('3.5', '6')} d='M9 25l10 11 20-24'/>`,
} as const;

/**
 * `icDocument` is added by hand because it is not 48 by 48 and so is built outside `drawings`.
 */
export type ToolPictureName = keyof typeof drawings | 'icDocument';

/** Pictures that stand on buttons. */
export type ButtonPictureName = Exclude<ToolPictureName, 'icDocument' | 'tick'>;

export interface ToolPicture {
  readonly src: string;
  readonly width: number;
  readonly height: number;
}

/**
 * Only angle brackets are encoded, `<` to `%3C`. Everything else goes into the address as it
 * stands, so a colour needs `%23` for its hash sign, which would otherwise end the image data.
 * There is no `viewBox`: one unit is one pixel, and what lies beyond width or height is cut off.
 */
const picture = (drawing: string, width = 48, height = 48): ToolPicture => ({
  src: `data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' width='${width}' height='${height}'>${drawing}</svg>`.replaceAll(
    /[<>]/g,
    encodeURIComponent,
  ),
  width,
  height,
});

/**
 * `Object.fromEntries` forgets the names of the keys, hence the cast. The compiler therefore
 * doesn't notice a name in the type that has no picture here.
 */
export const ToolBtnImages = {
  ...Object.fromEntries(Object.entries(drawings).map(([name, drawing]) => [name, picture(drawing)])),
  icDocument: picture(toned('M3 3h17l9 9v27H3z', 'M20 3v9h9M10 21h12M10 29h12'), 32, 42),
} as Readonly<Record<ToolPictureName, ToolPicture>>;
