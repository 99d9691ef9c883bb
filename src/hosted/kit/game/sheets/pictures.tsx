import type { SVGProps } from 'react';
import { makeDeviceUtils } from '../../sizes';

type PictureProps = SVGProps<SVGSVGElement>;

const draw = (width: number, height: number, props: PictureProps) => ({
  viewBox: `0 0 ${width} ${height}`,
  'aria-hidden': true,
  ...props,
});

const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const coin = (
  <>
    <circle cx="32" cy="34" r="28" fill="#b86b0a" />
    <circle cx="32" cy="31" r="28" fill="#ffc233" />
    <circle cx="32" cy="31" r="20" fill="#f39a1e" />
    <path
      d="M32 17l4.300 9 9.700 1.200-7.100 6.800 1.800 9.700-8.700-4.800-8.700 4.800 1.800-9.700-7.100-6.800 9.700-1.200z"
      fill="#fff3c9"
    />
    <path d="M12 22q6-12 17-13" {...line} stroke="#fff" strokeWidth="4" opacity=".7" />
  </>
);

const diamond = (
  <>
    <path d="M16 8h32l14 17-30 33L2 25z" fill="#00aaec" />
    <path d="M16 8h32l-4 17H20z" fill="#9bd5ea" />
    <path d="M20 25h24L32 58z" fill="#2692ff" />
    <path d="M2 25h18l12 33z" fill="#0788c0" />
    <path d="M16 8l4 17H2z" fill="#d5f2fa" />
    <path d="M24 13h12" {...line} stroke="#fff" strokeWidth="4" />
  </>
);

export const Coin = (props: PictureProps) => <svg {...draw(64, 64, props)}>{coin}</svg>;
export const Diamond = (props: PictureProps) => <svg {...draw(64, 64, props)}>{diamond}</svg>;

export const CoinAndDiamond = (props: PictureProps) => (
  <svg {...draw(88, 84, props)}>
    <ellipse cx="44" cy="78" rx="34" ry="5" fill="#1d3b4a" opacity=".12" />
    <g transform="translate(28 0) scale(.92)">{diamond}</g>
    <g transform="translate(0 20) scale(.86)">{coin}</g>
  </svg>
);

/** For an exam that is passed. */
export const Wreath = (props: PictureProps) => (
  <svg {...draw(94, 70, props)}>
    <path d="M30 62Q6 48 14 14M64 62Q88 48 80 14" {...line} stroke="#2f8f4e" strokeWidth="4" />
    <g fill="#4dbb6b">
      <path d="M13 22q-11-4-9-16q11 4 9 16zM12 34q-12-1-13-13q12 0 13 13zM16 46q-12 3-16-8q11-4 16 8zM24 56q-10 7-17-3q10-7 17 3z" />
      <path d="M81 22q11-4 9-16q-11 4-9 16zM82 34q12-1 13-13q-12 0-13 13zM78 46q12 3 16-8q-11-4-16 8zM70 56q10 7 17-3q-10-7-17 3z" />
    </g>
    <path d="M47 10l6.500 13.500 14.500 2-10.500 10.500 2.500 15-13-7-13 7 2.500-15-10.500-10.500 14.500-2z" fill="#ffc233" />
    <path d="M47 10l6.500 13.500 14.500 2-10.500 10.500 2.500 15-13-7z" fill="#f39a1e" opacity=".5" />
    <path d="M36 60h22" {...line} stroke="#ff7a59" strokeWidth="7" />
  </svg>
);

/** A place on a topic's map. */
export const Island = (props: PictureProps) => (
  <svg {...draw(76, 74, props)}>
    <ellipse cx="38" cy="62" rx="36" ry="10" fill="#9bd5ea" />
    <path d="M8 52q30 28 60 0l-8 14q-22 10-44 0z" fill="#b86b0a" />
    <ellipse cx="38" cy="52" rx="30" ry="11" fill="#ffe08a" />
    <ellipse cx="38" cy="49" rx="24" ry="8" fill="#4dbb6b" />
    <path d="M38 48q6-16 0-30" {...line} stroke="#b86b0a" strokeWidth="5" />
    <path
      d="M38 18Q26 6 12 16q14-1 26 2zM38 18Q50 4 64 14q-14 0-26 4zM38 18Q24 18 18 32q10-10 20-14zM38 18q14 0 20 14q-10-10-20-14z"
      fill="#2f8f4e"
    />
    <circle cx="34" cy="21" r="3.500" fill="#ff7a59" />
    <circle cx="42" cy="22" r="3.500" fill="#ff7a59" />
  </svg>
);

export const OpenNotebook = (props: PictureProps) => (
  <svg {...draw(78, 72, props)}>
    <path d="M3 16h72v48H3z" fill="#0788c0" />
    <path d="M39 20Q24 8 7 12v46q17-4 32 6z" fill="#fff" />
    <path d="M39 20Q54 8 71 12v46q-17-4-32 6z" fill="#eaf6fb" />
    <path
      d="M14 24q9-1 17 4M14 34q9-1 17 4M14 44q9-1 17 4M47 28q8-5 17-4M47 38q8-5 17-4"
      {...line}
      stroke="#9bd5ea"
      strokeWidth="3"
    />
    <path d="M56 8v22l5-5 5 5V8z" fill="#ff7a59" />
  </svg>
);

const { normalize } = makeDeviceUtils('fitted');

export const CoinIcon = ({ size = normalize(23) }: { size?: number }) => <Coin width={size} height={size} />;

export const DiamondIcon = ({ size }: { size?: number }) => <Diamond width={size || 23} height={size || 23} />;
