/*
 * Draws the bird in layers on a field of 200 × 200: the fixed body, the bill and cheek, then the
 * eye, the wing and an extra that depend on the pose. The parts share one set of coordinates, so
 * they fit together without being moved. `BusyPicture` builds on two of them, and `Logo` nests the
 * whole figure.
 */
import type { ReactNode, SVGProps } from 'react';

/**
 * A new pose needs an entry in `poses` as well, or the record there fails to compile.
 */
export type MascotPose = 'hello' | 'read' | 'search' | 'sleep' | 'oops' | 'cheer';

/** Legs, tail, head and belly: what never changes. */
export const body = (
  <g>
    <path
      d="M78 178v14h-16M110 178v14h16"
      fill="none"
      stroke="#f39a1e"
      strokeWidth="8"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <path d="M44 140q-20 4-26 20q16 8 34 2z" fill="#0788c0" />
    <path d="M48 66q0-42 42-42t42 42q0 18-6 32q14 20 10 44q-6 40-46 40q-48 0-50-44q0-26 12-42q-4-14-4-30z" fill="#00aaec" />
    <path d="M78 34q-14-6-18-20q14 0 22 10q0-12 10-18q6 10 2 22z" fill="#00aaec" />
    <path d="M92 112q38-4 38 32q-4 32-36 32q-26-2-28-30q4-32 26-34z" fill="#d5f2fa" />
  </g>
);

const eye = (
  <g>
    <circle cx="99" cy="62" r="11" fill="#fff" />
    <circle cx="102" cy="63" r="6.5" fill="#1d3b4a" />
    <circle cx="104.5" cy="60.5" r="2.2" fill="#fff" />
  </g>
);

/**
 * Sags to y 68 in the middle, a lowered lid; it spans x 89 to 109, centred on 99 like the white of
 * the open eye.
 */
const closedEye = <path d="M89 64q10 8 20 0" fill="none" stroke="#1d3b4a" strokeWidth="4" strokeLinecap="round" />;

/**
 * The same span bent the other way, up to about y 60.
 */
const happyEye = <path d="M89 66q10-11 20 0" fill="none" stroke="#1d3b4a" strokeWidth="4" strokeLinecap="round" />;

/**
 * Exported because `BusyPicture` puts it on its own bird.
 */
export const restingWing = <path d="M52 112q-16 26 6 50q28-4 32-34q-12-22-38-16z" fill="#0788c0" />;

/**
 * Joins the body near the same spot as the resting wing, but its tip points up to the left, at
 * 16,80.
 */
const raisedWing = <path d="M58 122q-34-6-42-42q30-4 50 22q6 14-8 20z" fill="#0788c0" />;

/**
 * Opens around a spine at x 142, right of the resting wing, so neither hides the other.
 */
const book = (
  <g>
    <path
      d="M104 132q20-9 38 2q18-11 38-2v40q-20-7-38 3q-18-10-38-3z"
      fill="#fff"
      stroke="#055381"
      strokeWidth="4"
      strokeLinejoin="round"
    />
    <path
      d="M142 134v41M114 142q10-3 18 1M114 153q10-3 18 1M152 143q8-4 18-1M152 154q8-4 18-1"
      fill="none"
      stroke="#9bd5ea"
      strokeWidth="4"
      strokeLinecap="round"
    />
  </g>
);

/**
 * The handle comes first so that the ring hides its upper end: that end lies 25 from the centre,
 * inside the ring's outer edge at 26.5. The glass sets its own fill against the group's `none`,
 * and so covers what is behind it.
 */
const lens = (
  <g fill="none" strokeLinecap="round">
    <path d="M130 158l-16 20" stroke="#f39a1e" strokeWidth="10" />
    <circle cx="145" cy="138" r="23" fill="#e9f8fe" stroke="#055381" strokeWidth="7" />
    <path d="M131 132q4-9 14-9" stroke="#fff" strokeWidth="5" />
  </g>
);

/**
 * A pose without `extra` simply draws nothing there, as `hello` does.
 */
const poses: Record<MascotPose, { eye: ReactNode; wing: ReactNode; extra?: ReactNode }> = {
  hello: { eye, wing: raisedWing },
  read: { eye, wing: restingWing, extra: book },
  search: { eye, wing: restingWing, extra: lens },
  sleep: {
    eye: closedEye,
    wing: restingWing,
    extra: (
      <g fill="none" stroke="#7fc8e4" strokeWidth="6" strokeLinecap="round" strokeLinejoin="round">
        <path d="M140 40h16l-16 18h16M166 16h12l-12 14h12" />
      </g>
    ),
  },
  oops: {
    eye,
    wing: restingWing,
    extra: (
      <g>
        <g transform="rotate(-28 72 44)">
          <rect x="54" y="37" width="36" height="15" rx="7.5" fill="#ffd9b8" />
          <rect x="65" y="37" width="14" height="15" fill="#ffc393" />
        </g>
        <path d="M150 32q10 14 0 20q-10-6 0-20z" fill="#7fd2f2" />
      </g>
    ),
  },
  cheer: {
    eye: happyEye,
    wing: raisedWing,
    extra: (
      <g>
        <path d="M166 30l4 9 10 1-7 7 2 10-9-5-9 5 2-10-7-7 10-1z" fill="#ffc233" />
        <circle cx="140" cy="22" r="5" fill="#ff7a59" />
        <circle cx="32" cy="34" r="5" fill="#4dbb6b" />
        <circle cx="184" cy="128" r="5" fill="#8b6fd6" />
      </g>
    ),
  },
};

/** Pelo, the pelican of Pelorin. Square. */
export function Mascot({ pose = 'hello', ...props }: { pose?: MascotPose } & SVGProps<SVGSVGElement>) {
  // From here on `eye` means the one of the pose and hides the open eye of the same name above.
  const { eye, wing, extra } = poses[pose];
  // The extra goes last so that the plaster of `oops` lies on top of the head. Props follow the
  // defaults, which lets `Logo` place the figure by `x`, `y` and size.
  return (
    <svg viewBox="0 0 200 200" aria-hidden="true" {...props}>
      {body}
      <path d="M106 78q36 4 78-6q6 36-30 40q-36 0-48-34z" fill="#f39a1e" />
      <path d="M104 76q40-10 84-12q8 0 6 6q-2 5-8 6q-40 8-80 6z" fill="#ffc233" />
      <circle cx="80" cy="83" r="8" fill="#ffa8a0" />
      {eye}
      {wing}
      {extra}
    </svg>
  );
}
