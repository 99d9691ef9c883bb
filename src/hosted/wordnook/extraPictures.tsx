/** Speech bubbles that speak in symbols. */
export const Symbols = () => (
  <svg viewBox="0 0 130 170" aria-hidden="true">
    <path
      d="M16 20h72a12 12 0 0 1 12 12v36a12 12 0 0 1-12 12H50L34 96V80H16A12 12 0 0 1 4 68V32a12 12 0 0 1 12-12Z"
      fill="#fff"
    />
    <path
      d="M56 96h58a12 12 0 0 1 12 12v26a12 12 0 0 1-12 12h-6v14l-14-14H56a12 12 0 0 1-12-12v-26a12 12 0 0 1 12-12Z"
      fill="#ffd166"
    />
    <g fontFamily="Roboto-Medium, sans-serif" textAnchor="middle">
      <text x="52" y="61" fontSize="32" fill="#0a6df6">
        /ʃiː/
      </text>
      <text x="85" y="130" fontSize="24" fill="#7a4300">
        /ɪt/
      </text>
    </g>
    <g fill="none" stroke="#fff" strokeWidth="4" strokeLinecap="round" opacity=".75">
      <path d="M110 34q8 16 0 32M120 26q12 24 0 48" />
    </g>
  </svg>
);

/** One verb in its three forms, each on a card. */
export const Verbs = () => (
  <svg viewBox="0 0 130 170" aria-hidden="true">
    <g fontFamily="Roboto-Bold, sans-serif" fontSize="22" textAnchor="middle">
      {[
        ['go', '#fff', '#c2410c', -7],
        ['went', '#ffd166', '#7a4300', 4],
        ['gone', '#fff', '#c2410c', -3],
      ].map(([form, card, ink, turn], place) => (
        <g key={form} transform={`translate(${62 + place * 4} ${38 + place * 47}) rotate(${turn})`}>
          <rect x="-42" y="-20" width="84" height="40" rx="10" fill={String(card)} />
          <text y="8" fill={String(ink)}>
            {form}
          </text>
        </g>
      ))}
    </g>
  </svg>
);
