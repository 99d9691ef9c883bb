/*
 * Draws large backgrounds: one for a game won, one for a game lost and a night view of a school.
 * Both score scenes clip their landscape to a rounded rectangle, put the figures on top and finish
 * with a frame of the same shape. Each clip has an id of its own, because ids count for the whole
 * page and the scenes would otherwise cut with each other's shape. The rays are worked out once,
 * when the module loads.
 */
import { draw, line, type PictureProps, star } from './shapes';

/** Rays from the middle of the upper half, each as wide as the gap beside it. */
const rays = Array.from({ length: 12 }, (_, ray) => {
  // Gives one outer corner of a ray: step 0 is its first edge and step 1 its second.
  const at = (step: number) => {
    // The circle is cut into 24 parts of 15 degrees. Ray 0 takes the part from 0 to 15 and ray 1
    // that from 30 to 45, so every second part stays empty.
    const angle = ((ray * 2 + step) * Math.PI) / 12;
    // Angle 0 points upwards and grows clockwise, as y runs downwards in SVG. The reach of 320
    // goes beyond the farthest corner of the scene, about 265 away from 190 120, so no ray ends in
    // sight; the clip cuts off the rest.
    return `${(190 + 320 * Math.sin(angle)).toFixed(0)} ${(120 - 320 * Math.cos(angle)).toFixed(0)}`;
  };
  // Ray 0 becomes "M190 120L190 -200L273 -189z". Each piece closes itself with z, so the joined
  // text is one path of twelve triangles.
  return `M190 120L${at(0)}L${at(1)}z`;
}).join('');

/**
 * Half of the 8 wide stroke falls outside the rectangle and reaches exactly to the edges of the
 * 380 by 304 field. The inner half covers the border of the clipped landscape, so the frame has to
 * come last and its rectangle must match the one in the clipPath.
 */
const frame = (color: string) => <rect x="4" y="4" width="372" height="296" rx="34" fill="none" stroke={color} strokeWidth="8" />;

/** Behind the score of a game that was won. */
export const WinScene = (props: PictureProps) => (
  <svg {...draw(380, 304, props)}>
    <clipPath id="winScene">
      <rect x="4" y="4" width="372" height="296" rx="34" />
    </clipPath>
    <g clipPath="url(#winScene)">
      <path d="M0 0h380v304H0z" fill="#0788c0" />
      <path d={rays} fill="#2ba4e4" />
      <path d="M0 250q90-40 190-14t190-10v80H0z" fill="#2d9150" />
      <path d="M0 274q120-34 240-8t140-6v50H0z" fill="#237a41" />
    </g>
    <path d="M146 40H122q-2 40 32 42M234 40h24q2 40-32 42" {...line} stroke="#f39a1e" strokeWidth="9" />
    <path d="M142 28h96q2 78-48 78t-48-78z" fill="#ffc233" />
    <path d="M190 28h48q2 78-48 78z" fill="#f39a1e" opacity=".45" />
    <path d={star(190, 60, 20)} fill="#fff3c4" />
    <path d="M182 104h16v14h18v12h-52v-12h18z" fill="#b86b0a" />
    <path
      d="M52 60l12 8M330 50l-10 10M84 120l4 14M304 122l-12 6M46 170l12-4M334 176l-10-8"
      {...line}
      stroke="#ff7a59"
      strokeWidth="8"
    />
    <path
      d="M92 48l4 12M286 40l-8 12M58 112l12 6M322 108l-4 12M78 206l10-8M300 206l10 6"
      {...line}
      stroke="#ffc233"
      strokeWidth="8"
    />
    {frame('#ffe084')}
  </svg>
);

/** Behind the score of a game to try again: a star asleep below a cloud. */
export const FailedScene = (props: PictureProps) => (
  <svg {...draw(380, 304, props)}>
    <clipPath id="failedScene">
      <rect x="4" y="4" width="372" height="296" rx="34" />
    </clipPath>
    <g clipPath="url(#failedScene)">
      <path d="M0 0h380v304H0z" fill="#4d6b80" />
      <path d="M0 0h380v150H0z" fill="#5f7f95" />
      <path d="M0 250q90-40 190-14t190-10v80H0z" fill="#3c5566" />
    </g>
    <path d="M60 96q-26 0-26-22t26-22q6-26 36-26t36 24q30-2 30 22t-28 24z" fill="#8fa8b8" />
    <path d="M262 84q-20 0-20-16t20-16q6-20 28-20t26 18q24 0 24 18t-22 16z" fill="#8fa8b8" />
    <path d="M72 114l-6 16M104 114l-6 16M274 104l-6 16M306 104l-6 16" {...line} stroke="#b9d5e4" strokeWidth="5" />
    <path d={star(190, 84, 44)} fill="#ffe084" stroke="#ffe084" strokeWidth="14" strokeLinejoin="round" />
    <path d="M172 82q5 5 11 0M197 82q5 5 11 0M183 100q7-6 14 0" {...line} stroke="#6b4a12" strokeWidth="4" />
    <path d="M222 34h12l-12 14h12M242 14h9l-9 11h9" {...line} stroke="#fff" strokeWidth="4" />
    {frame('#c8d8e2')}
  </svg>
);

/** A school by night, with the lower part of the screen for what stands before it. */
export const Academy = (props: PictureProps) => (
  <svg {...draw(412, 892, props)}>
    <circle cx="344" cy="96" r="30" fill="#ffe084" opacity=".85" />
    <circle cx="331" cy="87" r="28" fill="#084d7a" />
    <path
      d="M30 90v.1M120 40v.1M226 60v.1M268 24v.1M40 420v.1M380 350v.1M320 440v.1M110 470v.1M390 520v.1"
      {...line}
      stroke="#d5f2fa"
      strokeWidth="5"
      opacity=".7"
    />
    <path d="M0 730q110-50 220-16t192-34v212H0z" fill="#0b5580" />
    <g transform="translate(-44 364) scale(.46)">
      <path d="M110 800V690h60v-34l36-26 36 26v34h60v110z" fill="#2b97d4" />
      <path d="M206 630l36 26v34h60v110h-96z" fill="#1a7fba" />
      <path d="M102 690h76v-12h-76zM234 690h76v-12h-76z" fill="#063f63" />
      <path d="M206 630V592l30 11-30 11" {...line} fill="#ff7a59" stroke="#d5f2fa" strokeWidth="4" />
      <path d="M124 712h18v26h-18zM152 712h18v26h-18zM244 712h18v26h-18zM272 712h18v26h-18z" fill="#ffe084" />
      <path d="M124 752h18v26h-18zM272 752h18v26h-18z" fill="#ffe084" />
      <circle cx="206" cy="676" r="14" fill="#fff" />
      <path d="M190 800v-38a16 16 0 0 1 32 0v38z" fill="#063f63" />
    </g>
    <path d="M330 726v-26M362 716v-30" {...line} stroke="#063f63" strokeWidth="6" />
    <path d="M312 706l18-44 18 44zM342 696l20-52 20 52z" fill="#12805a" />
    <path d="M0 770q130-36 260-10t152-14v146H0z" fill="#083f5f" />
  </svg>
);
