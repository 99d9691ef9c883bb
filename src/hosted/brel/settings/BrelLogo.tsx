/** An owl that sits on an open book. The start animation holds both as pictures. */
export const BrelLogo = ({ className }: { className?: string }) => (
  <svg className={className} viewBox="0 0 272 272" role="img" aria-label="Brel">
    <g transform="translate(2 116.500)">
      <Book />
    </g>
    <g transform="translate(58.200 -8.500) scale(.85)">
      <Owl />
    </g>
  </svg>
);

/** 272 × 145. */
const Book = () => (
  <>
    <path d="M8 26v108q62-18 128 8 66-26 128-8V26q-62-18-128 10Q70 8 8 26Z" fill="#f08a24" />
    <path d="M18 18v106q60-14 118 10V32Q78 2 18 18Z" fill="#f8fbff" stroke="#c9dcfa" strokeWidth="2" />
    <path d="M254 18v106q-60-14-118 10V32Q194 2 254 18Z" fill="#edf4ff" stroke="#c9dcfa" strokeWidth="2" />
    <path d="M136 32v102" stroke="#a9caf9" strokeWidth="3" />
    <path
      d="M34 62q24-4 44 0M34 80q40-5 86 8M34 98q40-5 86 8M238 62q-24-4-44 0M238 80q-40-5-86 8M238 98q-40-5-86 8"
      fill="none"
      stroke="#a9caf9"
      strokeWidth="5"
      strokeLinecap="round"
    />
  </>
);

/** 183 × 213. */
const Owl = () => (
  <>
    <path d="M31 84 21 14l52 26h37l52-26-10 70z" fill="#6b4fc4" />
    <ellipse cx="91.500" cy="122" rx="66" ry="82" fill="#7d60d6" />
    <ellipse cx="91.500" cy="152" rx="42" ry="50" fill="#c9b8f7" />
    <path
      d="M69 138q7 9 15 0 8 9 15 0 8 9 15 0M76 158q8 9 16 0 8 9 16 0M84 177q8 8 15 0"
      fill="none"
      stroke="#7d60d6"
      strokeWidth="4.500"
      strokeLinecap="round"
    />
    <path d="M27 104q-18 46 14 84 16-40-2-86zM156 104q18 46-14 84-16-40 2-86z" fill="#5a3fb0" />
    <path d="M80 98h23l-11.500 22z" fill="#ffa43a" />
    <g stroke="#ffd166" strokeWidth="7">
      <circle cx="61" cy="82" r="30" fill="#fff8e6" />
      <circle cx="122" cy="82" r="30" fill="#fff8e6" />
    </g>
    <g fill="#2b2150">
      <circle cx="66" cy="84" r="14" />
      <circle cx="117" cy="84" r="14" />
    </g>
    <g fill="#fff">
      <circle cx="71" cy="78" r="5" />
      <circle cx="122" cy="78" r="5" />
    </g>
    <path d="M62 202v6m10-7v8m10-7v6M101 202v6m10-7v8m10-7v6" stroke="#ffa43a" strokeWidth="7" strokeLinecap="round" />
  </>
);
