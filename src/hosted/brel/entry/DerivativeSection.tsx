import { type DerivativeItem, Examples, type Follow, inOrder, Line, looks, present, Section } from '@/hosted/dictionary';
import styles from './entry.module.css';
import { derivativeRuns } from './looks';
import { References } from './References';

interface DerivativeSectionProps {
  data?: DerivativeItem[];
  onTappedWord: Follow;
}

/** Words that are made of the head word. */
export const DerivativeSection = ({ data, onTappedWord }: DerivativeSectionProps) =>
  Array.isArray(data) &&
  data.length > 0 && (
    <Section title="Derivatives">
      {inOrder(data, ({ Derivative, Pos, Grammar, PhoneticNAmE, Examples: examples, CrossRefs }) => (
        <div className={styles.phrase}>
          <Line
            pieces={present([
              Grammar && [`[${Grammar}] `, looks.grammar],
              Derivative && [`${Derivative} `, { color: looks.emphasis.color }],
              PhoneticNAmE && [`/${PhoneticNAmE}/ `, looks.grammar],
              Pos && [Pos, looks.grammar],
            ])}
          />
          <Examples list={examples?.filter(({ Txt }) => Txt?.length)} rules={derivativeRuns} />
          <References list={CrossRefs} onTappedWord={onTappedWord} />
        </div>
      ))}
    </Section>
  );
