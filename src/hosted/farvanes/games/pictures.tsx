/*
 * Draws the pictures of the games as inline SVG, without state: what they show follows from their
 * props alone. Each has its own coordinates in its `viewBox` and grows with the box it is given;
 * shapes that come later are painted over earlier ones. Pictures that tell something carry a label
 * for screen readers. The others are hidden from them, so whatever holds such a picture must bring
 * its own text, as the memory card does with its `aria-label`.
 */
import type { ReactNode } from 'react';

/**
 * Ten petals, 36 degrees apart, with petal 0 at the top and the rest following clockwise. Those
 * numbered below `lives` are colored: with 7 lives petals 0 to 6 are pink, and 7 to 9, at 252, 288
 * and 324 degrees, are grey. More than ten lives would color all ten, and only the number in the
 * middle would tell the difference.
 */
const petals = [...Array(10).keys()];

/** A flower that loses a petal with each life. */
export const Lives = ({ lives, className }: { lives: number; className?: string }) => (
  <svg viewBox="-50 -50 100 100" className={className} role="img" aria-label={`♥ ${lives}`}>
    {petals.map((petal) => (
      <ellipse
        key={petal}
        cy="-32"
        rx="9.5"
        ry="16"
        transform={`rotate(${36 * petal})`}
        fill={petal < lives ? '#F58FA8' : '#EDF1F5'}
        stroke={petal < lives ? '#E0708C' : '#DCE4EC'}
        strokeWidth="1.5"
      />
    ))}
    <circle r="19" fill="#FFD45C" stroke="#F0B93A" strokeWidth="2" />
    <text y="7.5" textAnchor="middle" fontSize="21" fontWeight="700" fill="#7A4B00">
      {lives}
    </text>
  </svg>
);

/**
 * A star with four points, drawn around the origin with its tips 10 units away. It is scaled first
 * and moved afterwards, so `at` is its middle in the coordinates of the picture, whatever its
 * size: at 62, 84 with size 1.3 it reaches from 49 to 75 across. The pair `at` becomes "62,84" in
 * the text, which `translate` takes as x and y. It is a bare path and has to stand inside an
 * `svg`.
 */
const Sparkle = ({ at, size = 1, color = '#fff' }: { at: [x: number, y: number]; size?: number; color?: string }) => (
  <path
    transform={`translate(${at}) scale(${size})`}
    fill={color}
    d="M0-10Q1.5-1.5 10 0 1.5 1.5 0 10-1.5 1.5-10 0-1.5-1.5 0-10z"
  />
);

/** A closed chest, which keeps the picture of a hidden word. */
export const SecretPicture = () => (
  <svg viewBox="0 0 312 230" preserveAspectRatio="xMidYMid slice" aria-hidden="true">
    <rect width="312" height="230" fill="#CDEEE1" />
    <circle cx="156" cy="124" r="104" fill="#E0F6ED" />
    <circle cx="156" cy="124" r="76" fill="#F1FBF7" />
    <ellipse cx="156" cy="192" rx="92" ry="11" fill="#A9DCC8" />
    <path d="M84 112c0-34 22-52 46-52h52c24 0 46 18 46 52z" fill="#C9803F" />
    <path d="M96 108c1-24 16-38 34-38h52c18 0 33 14 34 38z" fill="#DB9450" />
    <path d="M84 112h144v66a12 12 0 0 1-12 12H96a12 12 0 0 1-12-12z" fill="#B96F32" />
    <path d="M92 124h128v52a8 8 0 0 1-8 8H100a8 8 0 0 1-8-8z" fill="#CC8243" />
    <path d="M92 144h128M92 164h128" stroke="#B96F32" strokeWidth="3" />
    <path d="M104 66c5-4 12-6 20-6v130h-20zM188 60c8 0 15 2 20 6v124h-20z" fill="#FFD45C" />
    <path d="M104 112h20M188 112h20" stroke="#E5AE2E" strokeWidth="4" />
    <rect x="80" y="106" width="152" height="13" rx="6" fill="#FFD45C" />
    <path d="M136 102h40v30a20 20 0 0 1-40 0z" fill="#FFE48F" stroke="#E5AE2E" strokeWidth="3" />
    <path d="M156 115a7 7 0 0 1 4 12.7l2.5 10.3h-13l2.5-10.3a7 7 0 0 1 4-12.7z" fill="#7A4B00" />
    <Sparkle at={[62, 84]} size={1.3} color="#FFD45C" />
    <Sparkle at={[252, 70]} size={1.6} color="#FFD45C" />
    <Sparkle at={[240, 142]} size={0.9} />
    <Sparkle at={[70, 146]} size={0.8} />
    <g fill="#44B88F" fontWeight="700" textAnchor="middle">
      <text x="96" y="52" fontSize="34" transform="rotate(-14 96 52)">
        ?
      </text>
      <text x="156" y="42" fontSize="42">
        ?
      </text>
      <text x="216" y="52" fontSize="34" transform="rotate(14 216 52)">
        ?
      </text>
    </g>
  </svg>
);

/** What the cards of the memory game look like from behind. */
export const CardBack = () => (
  <svg viewBox="0 0 163 120" preserveAspectRatio="xMidYMid slice" aria-hidden="true">
    <rect width="163" height="120" fill="#6F6DE0" />
    <g fill="#8483E8">
      <circle cx="14" cy="16" r="22" />
      <circle cx="150" cy="108" r="30" />
      <circle cx="142" cy="8" r="12" />
      <circle cx="22" cy="112" r="14" />
    </g>
    <rect
      x="8"
      y="8"
      width="147"
      height="104"
      rx="10"
      fill="none"
      stroke="#fff"
      strokeOpacity="0.5"
      strokeWidth="2"
      strokeDasharray="1 7"
      strokeLinecap="round"
    />
    <path
      d="M81.5 26l10 20.5 22.5 3.2-16.3 15.8 3.9 22.4-20.1-10.6-20.1 10.6 3.9-22.400L49 49.700l22.5-3.200z"
      fill="#FFD45C"
      stroke="#FFD45C"
      strokeWidth="9"
      strokeLinejoin="round"
    />
    <circle cx="73" cy="57" r="3.2" fill="#7A4B00" />
    <circle cx="90" cy="57" r="3.2" fill="#7A4B00" />
    <path d="M74 66q7.5 7 15 0" fill="none" stroke="#7A4B00" strokeWidth="2.8" strokeLinecap="round" />
    <g fill="#F58FA8">
      <circle cx="67" cy="64" r="3.5" />
      <circle cx="96" cy="64" r="3.5" />
    </g>
    <Sparkle at={[30, 40]} size={0.7} />
    <Sparkle at={[134, 76]} size={0.8} />
    <Sparkle at={[128, 34]} size={0.5} />
    <Sparkle at={[38, 84]} size={0.5} />
  </svg>
);

/** Cheers for a pair that was found. */
export const WellMatched = ({ className }: { className?: string }) => (
  <svg viewBox="0 0 142 82" className={className} role="img" aria-label="✓">
    <path d="M8 34l22-4v32L8 58l8-12zM134 34l-22-4v32l22-4-8-12z" fill="#389C77" />
    <rect x="22" y="22" width="98" height="42" rx="21" fill="#44B88F" />
    <rect x="27" y="27" width="88" height="32" rx="16" fill="none" stroke="#fff" strokeOpacity="0.45" strokeWidth="2" />
    <path d="M58 43l10 10 18-20" fill="none" stroke="#fff" strokeWidth="7" strokeLinecap="round" strokeLinejoin="round" />
    <Sparkle at={[34, 12]} color="#FFD45C" />
    <Sparkle at={[71, 10]} size={0.7} color="#F58FA8" />
    <Sparkle at={[108, 12]} color="#FFD45C" />
    <Sparkle at={[52, 74]} size={0.6} color="#F58FA8" />
    <Sparkle at={[92, 74]} size={0.6} color="#FFD45C" />
  </svg>
);

/** Two pieces of a jigsaw: the left one has a knob, the right one a hole for it. */
const edges = {
  left: 'M83 29v-17a12 12 0 0 0-12-12H12a12 12 0 0 0-12 12v56a12 12 0 0 0 12 12h59a12 12 0 0 0 12-12v-17q0-4 5-2a15 15 0 1 0 0-18q-5 2-5-2z',
  right:
    'M0 28v-16a12 12 0 0 1 12-12h156a12 12 0 0 1 12 12v56a12 12 0 0 1-12 12H12a12 12 0 0 1-12-12v-16q0-5 5-2a16.5 16.5 0 1 0 0-20q-5 3-5-2z',
};

/**
 * Both pieces are 80 units high, with knob and hole around the middle at 40, so they fit when
 * drawn at the same scale. The left body ends at 83 and its knob reaches to 115, hence the wider
 * `viewBox`. The hole has a radius of 16.5 against 15 for the knob, which leaves a narrow gap
 * between them. No fill is set here, so the color has to come from the styles.
 */
export const JigsawPiece = ({ side, className }: { side: 'left' | 'right'; className?: string }): ReactNode => (
  <svg viewBox={side === 'left' ? '0 0 115 80' : '0 0 180 80'} className={className} aria-hidden="true">
    <path d={edges[side]} />
  </svg>
);
