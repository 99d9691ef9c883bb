import styles from './Mark.module.css';

export type MarkKind = 'right' | 'wrong';

interface MarkProps {
  /** None where nothing was judged. */
  kind: MarkKind | undefined;
  /** On the edge of an answer, on the corner of a gap, or in a line before its text. A class says it where it lies elsewhere. */
  at?: 'edge' | 'corner' | 'line';
  className?: string;
}

/** A tick or a cross in a disc: colours alone don't tell everybody what was right. */
export const Mark = ({ kind, at = 'edge', className = styles[at] }: MarkProps) =>
  kind && (
    <svg viewBox="0 0 32 32" className={className} role="img" aria-label={kind === 'right' ? 'Right' : 'Wrong'}>
      <circle cx="16" cy="16" r="15" fill={kind === 'right' ? '#1f9d27' : '#e0301c'} stroke="#fff" strokeWidth="2" />
      <path
        d={kind === 'right' ? 'M9 16.5l5 5 9.5-10' : 'M10.5 10.5l11 11M21.5 10.5l-11 11'}
        fill="none"
        stroke="#fff"
        strokeWidth="3.4"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </svg>
  );
