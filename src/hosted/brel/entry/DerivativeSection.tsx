import { type DerivativeItem, Examples, type Follow, Line, ListSection, looks, present, withText } from '@/hosted/dictionary';
import styles from './entry.module.css';
import { derivativeRuns } from './looks';
import { References } from './References';

interface DerivativeSectionProps {
  data?: DerivativeItem[];
  onTappedWord: Follow;
}

/** Words that are made of the head word. */
export const DerivativeSection = ({ data, onTappedWord }: DerivativeSectionProps) => (
  <ListSection
    title="Derivatives"
    data={data}
    draw={({ Derivative, Pos, Grammar, PhoneticNAmE, Examples: examples, CrossRefs }) => (
      <div className={styles.phrase}>
        <Line
          pieces={present([
            Grammar && [`[${Grammar}] `, looks.grammar],
            Derivative && [`${Derivative} `, { color: looks.emphasis.color }],
            PhoneticNAmE && [`/${PhoneticNAmE}/ `, looks.grammar],
            Pos && [Pos, looks.grammar],
          ])}
        />
        <Examples list={withText(examples)} rules={derivativeRuns} />
        <References list={CrossRefs} onTappedWord={onTappedWord} />
      </div>
    )}
  />
);
