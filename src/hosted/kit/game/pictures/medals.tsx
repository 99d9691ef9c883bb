/*
 * Draws medals, locks, wreaths and the pictures for a lesson or exam that is over. Small makers
 * take a set of three tones and return a component, so that gold, silver and bronze share one
 * drawing. The disc and the laurel are drawn around the point 0 0, and whoever uses them must
 * first move that point to the middle of the picture with a translate. Later elements cover
 * earlier ones, which several drawings use to hide the ends of shapes.
 */
import { draw, line, type PictureProps, star } from './shapes';

/**
 * Three tones of one material, from which a drawing gets its depth without gradients.
 */
interface Metal {
  /**
   * Fills the inner face of a disc, but only the highlight of a lock.
   */
  light: string;
  /**
   * The body colour; result medals also take it for the sparks around them.
   */
  main: string;
  /**
   * Serves for the lower edge, the star and the keyhole, so it has to stand out against the other
   * two.
   */
  dark: string;
}
const gold: Metal = { light: '#ffe084', main: '#ffc233', dark: '#c97a0c' };
const silver: Metal = { light: '#f4f9fc', main: '#c3d3de', dark: '#6f8798' };
const bronze: Metal = { light: '#f5c296', main: '#d98a4c', dark: '#8f4b1a' };

/** A disc of radius 40 around the middle, with a star. */
const disc = ({ light, main, dark }: Metal) => (
  <>
    <circle r="40" cy="3" fill={dark} />
    <circle r="40" fill={main} />
    <circle r="31" fill={dark} opacity=".3" />
    <circle r="29" fill={light} />
    <path d="M0-29a29 29 0 0 1 0 58z" fill={main} opacity=".45" />
    <path d={star(0, 1, 20)} fill={dark} />
    <path d="M-33-14q6-14 19-19" {...line} stroke="#fff" strokeWidth="5" opacity=".8" />
  </>
);

/** Leaves from the middle outwards: those of the left side, mirrored for the right. */
const leaves = [
  [-20, 46, 78],
  [-38, 36, 50],
  [-50, 20, 28],
  [-56, 1, 6],
  [-54, -19, -16],
  [-45, -36, -36],
] as const;

/**
 * The side is the horizontal scale: 1 leaves the leaves on the left, -1 mirrors them about x = 0.
 * A transform list works from right to left, so a leaf is first turned about its own origin and
 * then moved. The first one is turned by 78 - 32 = 46 degrees and set at -20 46, which the mirror
 * makes 20 46. The key is y, so no two leaves may have the same y.
 */
const laurel = (color: string) =>
  [1, -1].map((side) => (
    <g key={side} transform={`scale(${side} 1)`} fill={color}>
      {leaves.map(([x, y, turn]) => (
        <path key={y} d="M0 11q-10-11 0-24q10 13 0 24z" transform={`translate(${x} ${y}) rotate(${turn - 32})`} />
      ))}
    </g>
  ));

/**
 * Has to be called outside of rendering, as it is below: each call makes a new component type, and
 * React would mount the picture anew if that changed from one render to the next.
 */
const makeResultMedal = (metal: Metal) => (props: PictureProps) => (
  <svg {...draw(160, 110, props)}>
    <g transform="translate(80 53)">
      {laurel('#4dbb6b')}
      <g transform="scale(.98)">{disc(metal)}</g>
    </g>
    <path
      d="M14 30v12M8 36h12M146 26v12M140 32h12M22 82v8M18 86h8M138 82v8M134 86h8"
      {...line}
      stroke={metal.main}
      strokeWidth="4"
    />
  </svg>
);
export const GoldResult = makeResultMedal(gold);
export const SilverResult = makeResultMedal(silver);
export const BronzeResult = makeResultMedal(bronze);

/** A star that has to rest, with a plaster on it. */
export const NotPassed = (props: PictureProps) => (
  <svg {...draw(160, 110, props)}>
    <ellipse cx="80" cy="103" rx="44" ry="5" fill="#1d3b4a" opacity=".15" />
    <path d={star(80, 57, 50)} fill="#8fa8b8" stroke="#8fa8b8" strokeWidth="12" strokeLinejoin="round" />
    <path d={star(80, 54, 50)} fill="#d3e0e8" stroke="#d3e0e8" strokeWidth="12" strokeLinejoin="round" />
    <path d="M60 53q6 5 12 0M88 53q6 5 12 0M72 72q8-7 16 0" {...line} stroke="#1d3b4a" strokeWidth="4" />
    <g transform="rotate(-28 92 28)">
      <rect x="76" y="21" width="32" height="13" rx="6.500" fill="#ffc29b" />
      <path d="M87 25v5M92 25v5M97 25v5" {...line} stroke="#d9804a" strokeWidth="2" />
    </g>
    <path d="M128 24h10l-10 12h10M144 8h8l-8 10h8" {...line} stroke="#5b8aa6" strokeWidth="4" />
  </svg>
);

/** A mortarboard over a wreath. */
export const ExamPassed = (props: PictureProps) => (
  <svg {...draw(160, 150, props)}>
    <g transform="translate(80 92) scale(.98)">
      {laurel('#4dbb6b')}
      {disc(gold)}
    </g>
    <path d="M50 34v22q30 16 60 0V34z" fill="#0a4a73" />
    <path d="M80 6l62 24-62 26-62-26z" fill="#0788c0" />
    <path d="M80 6l62 24-62 26z" fill="#055381" opacity=".5" />
    <path d="M80 30l46 8v24" {...line} stroke="#ffc233" strokeWidth="4" />
    <path d="M120 60h12l3 16h-18z" fill="#ffc233" />
    <path d="M12 62v12M6 68h12M150 84v12M144 90h12" {...line} stroke="#ffc233" strokeWidth="4" />
  </svg>
);

/** An open book, out of which stars rise. */
export const LessonCompleted = (props: PictureProps) => (
  <svg {...draw(160, 110, props)}>
    <path d="M10 48q38-10 70 8q32-18 70-8v50q-38-8-70 10q-32-18-70-10z" fill="#0788c0" />
    <path d="M18 42q34-8 62 10v48q-28-16-62-10z" fill="#fff" />
    <path d="M142 42q-34-8-62 10v48q28-16 62-10z" fill="#d5f2fa" />
    <path d="M30 56q20-3 38 6M30 70q20-3 38 6M92 62q18-9 38-6M92 76q18-9 38-6" {...line} stroke="#9bd5ea" strokeWidth="5" />
    <path d={star(80, 24, 22)} fill="#ffc233" stroke="#ffc233" strokeWidth="5" strokeLinejoin="round" />
    <path d={star(40, 20, 11)} fill="#ff7a59" stroke="#ff7a59" strokeWidth="3" strokeLinejoin="round" />
    <path d={star(120, 20, 11)} fill="#4dbb6b" stroke="#4dbb6b" strokeWidth="3" strokeLinejoin="round" />
  </svg>
);

/** Hangs on an island. */
const makeIslandMedal = (metal: Metal) => (props: PictureProps) => (
  <svg {...draw(88, 112, props)}>
    <path d="M16 0h24l14 40H34z" fill="#ff7a59" />
    <path d="M72 0H48L34 40h20z" fill="#d9482f" />
    <g transform="translate(44 68)">{disc(metal)}</g>
  </svg>
);
/**
 * The ribbon is painted before the disc. It ends at y = 40, and the disc around 68 with radius 40
 * begins at 28, so the lower 12 units of the ribbon lie hidden behind the medal.
 */
export const GoldMedal = makeIslandMedal(gold);
export const SilverMedal = makeIslandMedal(silver);
export const BronzeMedal = makeIslandMedal(bronze);

/**
 * The shackle comes first, and its legs run down to 54, where the body that starts at 44 covers
 * their ends. The dark rectangle lies 4 units lower than the main one and shows as its lower edge.
 */
const makeLock =
  ({ light, main, dark }: Metal) =>
  (props: PictureProps) => (
    <svg {...draw(88, 112, props)}>
      <path d="M24 54V34a20 20 0 0 1 40 0v20" {...line} stroke={dark} strokeWidth="12" />
      <rect x="8" y="48" width="72" height="58" rx="14" fill={dark} />
      <rect x="8" y="44" width="72" height="58" rx="14" fill={main} />
      <path d="M44 44h22q14 0 14 14v30q0 14-14 14H44z" fill={dark} opacity=".18" />
      <circle cx="44" cy="68" r="8" fill={dark} />
      <path d="M44 70v16" {...line} stroke={dark} strokeWidth="7" />
      <path d="M17 66v-6q0-7 7-7" {...line} stroke={light} strokeWidth="4" />
    </svg>
  );
export const Lock = makeLock(gold);
/**
 * Greys in place of a metal; the shape stays that of the gold lock.
 */
export const DisabledLock = makeLock({ light: '#fff', main: '#c8d2d9', dark: '#788893' });

/** Asks whether to take an exam. */
export const Wreath = (props: PictureProps) => (
  <svg {...draw(140, 104, props)}>
    <g transform="translate(70 48)">
      {laurel('#4dbb6b')}
      <path d={star(0, 0, 27)} fill="#ffc233" stroke="#ffc233" strokeWidth="7" strokeLinejoin="round" />
      <path d="M0-27l6 19 20 0-16 12 6 18-16-11z" fill="#f39a1e" opacity=".35" />
    </g>
  </svg>
);
