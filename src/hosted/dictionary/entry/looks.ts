import type { CSSProperties } from 'react';

const size = (base: number): string => `calc(${base} * var(--unit) + var(--more))`;

/** Colours of texts in an entry. The last two are Brel's. */
export const tones = { ink: '#1e1f25', link: 'var(--primary)', grey: '#757575', slate: '#373b45', mist: '#6b7a98' } as const;

/** How the parts of a line look, by what they say. */
export const looks = {
  /** Number of a sense. */
  index: { color: tones.ink, fontFamily: 'var(--medium)' },
  altForm: { color: tones.link, fontFamily: 'var(--bold)' },
  grammar: { color: tones.grey },
  /** Where and how a head word is used. */
  label: { color: tones.grey, fontFamily: 'var(--italic)', fontSize: size(16) },
  subject: { color: tones.link, fontFamily: 'var(--medium)' },
  english: { color: tones.ink },
  vietnamese: { color: tones.link },
  emphasis: { color: tones.link, fontFamily: 'var(--bold)' },
  quiet: { color: tones.grey },
  /** Begins an example. */
  sign: { color: tones.grey, fontSize: size(24), lineHeight: 0, verticalAlign: '-0.15em' },
  bullet: { color: tones.link, fontSize: size(16) },
} satisfies Record<string, CSSProperties>;
