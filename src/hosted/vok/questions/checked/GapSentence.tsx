import styles from './GapSentence.module.css';

interface GapSentenceProps {
  text: string;
  /** What stands in the gap. */
  underlineText?: string;
  mark?: 'right' | 'wrong';
}

/** A sentence with one gap, "%s". What is stuck to the gap goes with it. */
export const GapSentence = ({ text, underlineText, mark }: GapSentenceProps) => (
  <p className={styles.sentence} data-sentence>
    {text.split(' ').map((piece, index) => {
      // Pieces never move: the sentence is drawn anew as a whole.
      const key = `${index} ${piece}`;
      if (piece === '\\n') return <br key={key} />;
      if (!piece.includes('%s')) return `${piece} `;
      return (
        <span key={key}>
          <span className={styles.gap} data-mark={mark} data-empty={!underlineText || undefined}>
            {underlineText}
          </span>{' '}
        </span>
      );
    })}
  </p>
);
