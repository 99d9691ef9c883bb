/*
 * Draws the popups' pictures as inline SVG components. Each one hands its props to draw, which
 * sets the coordinate space and leaves the size to the caller's class or style. Later shapes are
 * painted over earlier ones, so their order is part of the picture.
 */
import type { SVGProps } from 'react';

export type PictureProps = SVGProps<SVGSVGElement>;

/**
 * draw(150, 164, props) gives the viewBox '0 0 150 164'. Props come last, so a caller can override
 * aria-hidden, or the viewBox too.
 */
export const draw = (width: number, height: number, props: PictureProps) => ({
  viewBox: `0 0 ${width} ${height}`,
  'aria-hidden': true,
  ...props,
});

/**
 * Without fill 'none' SVG would fill an open path with black. Attributes after the spread win, as
 * the fill of the plug in NoNetwork does. As const keeps 'round' a literal, which the SVG prop
 * types ask for.
 */
export const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * The shade starts at x = 75, the middle of the 150, and darkens the right half only. The dot of
 * the exclamation mark is a line .1 long: its round caps make it a dot 14 wide.
 */
export const Warning = (props: PictureProps) => (
  <svg {...draw(150, 164, props)}>
    <ellipse cx="75" cy="152" rx="52" ry="8" fill="#1d3b4a" opacity=".1" />
    <path d="M75 20q9 0 14 9l48 86q10 19-11 21H24q-21-2-11-21l48-86q5-9 14-9z" fill="#ffc233" />
    <path d="M75 20q9 0 14 9l48 86q10 19-11 21H75z" fill="#f39a1e" opacity=".35" />
    <path d="M75 56v36M75 113v.1" {...line} stroke="#fff" strokeWidth="14" />
    <path d="M20 40l-8-8M130 40l8-8M8 66H2M142 66h6" {...line} stroke="#ffc233" strokeWidth="5" />
  </svg>
);

/**
 * Both circles are centred in the box of 132. Radius 62 leaves 4 free at each side, and 12 of it
 * shows as a halo around the inner 50.
 */
export const Checked = (props: PictureProps) => (
  <svg {...draw(132, 132, props)}>
    <circle cx="66" cy="66" r="62" fill="#4dbb6b" opacity=".2" />
    <circle cx="66" cy="66" r="50" fill="#4dbb6b" />
    <path d="M44 68l16 16 30-34" {...line} stroke="#fff" strokeWidth="11" />
  </svg>
);

/** A cloud whose plug has come out. */
export const NoNetwork = (props: PictureProps) => (
  <svg {...draw(400, 260, props)}>
    <ellipse cx="200" cy="236" rx="130" ry="12" fill="#055381" opacity=".1" />
    <path d="M128 148q-44-2-44-40q2-36 40-36q12-46 64-46q48 0 62 40q56-6 62 40q0 40-42 42z" fill="#d5f2fa" />
    <path d="M128 148q-44-2-44-40q2-36 40-36q-22 38 22 56q40 18 124 20z" fill="#9bd5ea" opacity=".6" />
    <circle cx="172" cy="94" r="7" fill="#1d3b4a" />
    <circle cx="228" cy="94" r="7" fill="#1d3b4a" />
    <path d="M184 122q16-14 32 0" {...line} stroke="#1d3b4a" strokeWidth="6" />
    <path d="M150 148v24q0 34-40 34H60" {...line} stroke="#0788c0" strokeWidth="8" />
    <path d="M250 148v24q0 34 40 34h50" {...line} stroke="#0788c0" strokeWidth="8" />
    <path d="M28 190h32v32H28zM28 198H14M28 214H14" {...line} fill="#ff7a59" stroke="#ff7a59" strokeWidth="7" />
    <path d="M340 186h36v40h-36z" fill="#ff7a59" stroke="#ff7a59" strokeWidth="7" strokeLinejoin="round" />
    <path d="M376 198h-12M376 214h-12" {...line} stroke="#fff" strokeWidth="6" />
    <path d="M196 172l-10 18 22-4-8 20" {...line} stroke="#ffc233" strokeWidth="8" />
  </svg>
);

/**
 * The hook ends at y = 98, and its round cap reaches 10 further, to 108. The dot begins at 128 -
 * 12 = 116, so a thicker stroke would eat into the gap of 8.
 */
export const Question = (props: PictureProps) => (
  <svg {...draw(96, 156, props)}>
    <ellipse cx="48" cy="148" rx="32" ry="6" fill="#1d3b4a" opacity=".12" />
    <path d="M18 46q2-34 32-34q30 2 30 32q0 20-18 30q-12 8-12 24" {...line} stroke="#2692ff" strokeWidth="20" />
    <path d="M22 38q6-20 26-20" {...line} stroke="#fff" strokeWidth="5" opacity=".7" />
    <circle cx="50" cy="128" r="12" fill="#ffc233" />
  </svg>
);

/**
 * The card must lie between the envelope's back and front. The front's notch dips to 66 + 62 =
 * 128, just where the card ends (18 + 110), so its lower edge doesn't show.
 */
export const Thanks = (props: PictureProps) => (
  <svg {...draw(224, 186, props)}>
    <path d="M22 60h180v96q0 14-14 14H36q-14 0-14-14z" fill="#00aaec" />
    <path d="M40 18h144v110H40z" fill="#fff" stroke="#d5f2fa" strokeWidth="4" />
    <path d="M112 92q-34-20-34-40q2-16 18-16q12 0 16 12q4-12 16-12q16 0 18 16q0 20-34 40z" fill="#ff7a59" />
    <path d="M22 66l90 62 90-62v90q0 14-14 14H36q-14 0-14-14z" fill="#0788c0" />
    <path d="M26 166l62-52M198 166l-62-52" {...line} stroke="#9bd5ea" strokeWidth="5" />
  </svg>
);

/**
 * The rings run from x = 16 to 38 across the cover's edge at 26, so they have to follow cover and
 * page.
 */
export const Notebook = (props: PictureProps) => (
  <svg {...draw(140, 154, props)}>
    <path d="M26 12h88q12 0 12 12v106q0 12-12 12H26z" fill="#0788c0" />
    <path d="M34 20h78q6 0 6 6v102q0 6-6 6H34z" fill="#fff" />
    <path d="M52 50h48M52 70h48M52 90h30" {...line} stroke="#9bd5ea" strokeWidth="7" />
    <path d="M16 36h22M16 62h22M16 88h22M16 114h22" {...line} stroke="#ffc233" strokeWidth="8" />
    <circle cx="106" cy="118" r="24" fill="#4dbb6b" />
    <path d="M95 119l8 8 14-16" {...line} stroke="#fff" strokeWidth="7" />
  </svg>
);

/**
 * The three shapes share their top and their lower edge at y = 100, and reach 46, 22 and 8 from
 * the middle. Painted from wide to narrow, each leaves stripes of the one before; reversed, the
 * widest would hide the rest.
 */
export const Balloon = (props: PictureProps) => (
  <svg {...draw(110, 140, props)}>
    <path d="M55 4q46 2 46 46q0 26-30 50H39Q9 76 9 50Q9 6 55 4z" fill="#ff7a59" />
    <path d="M55 4q22 4 22 46q0 26-14 50H47Q33 76 33 50Q33 8 55 4z" fill="#ffc233" />
    <path d="M55 4q8 6 8 46q0 26-4 50h-8q-4-24-4-50q0-40 8-46z" fill="#fff" />
    <path d="M24 32q4-12 14-16" {...line} stroke="#fff" strokeWidth="4" opacity=".7" />
    <path d="M41 100l3 16M69 100l-3 16" {...line} stroke="#055381" strokeWidth="2.500" />
    <path d="M40 115h30l-4 18q-1 4-5 4H49q-4 0-5-4z" fill="#f39a1e" />
    <path d="M40 115h30v6H40z" fill="#b86b0a" />
  </svg>
);
