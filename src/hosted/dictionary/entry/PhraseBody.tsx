import type { ComponentType, CSSProperties, ReactNode } from 'react';
import type { PhraseItem, Sense } from '../entryTypes';
import { BulletText } from './BulletText';
import { Examples } from './Examples';
import { inOrder } from './inOrder';
import { looks } from './looks';
import { Line, present } from './pieces';
import type { ReferencesProps } from './references';
import type { RunRule } from './runs';
import { labelsOf, number } from './senseLabels';
import styles from './texts.module.css';

interface PhraseBodyProps extends Pick<ReferencesProps, 'onTappedWord'> {
  item: PhraseItem;
  References: ComponentType<ReferencesProps>;
  /** Look of what is said in English. */
  english?: CSSProperties;
  /** How the runs of an example are drawn. */
  rules?: readonly RunRule[];
  /** What stands above each of several meanings. */
  drawAbove?(sense: Sense): ReactNode;
}

const withContext = (text = '', context?: string): string => `${context ? `(${context})` : ''} ${text}`.trim();

/** What follows the title of a phrasal verb or an idiom: its meaning, or its meanings, with examples and references. */
export function PhraseBody({ item, References, english = looks.english, rules, drawAbove, onTappedWord }: PhraseBodyProps) {
  const meaning = withContext(item.StrE, item.DcE);
  const vietnamese = withContext(item.StrV, item.DcV);
  return (
    <>
      {meaning && <Line pieces={[[meaning, english]]} />}
      {vietnamese && <BulletText text={vietnamese} />}
      <Examples list={item.Examples} rules={rules} />
      {inOrder(item.Meanings, (sense) => (
        <div className={styles.sense}>
          {drawAbove?.(sense)}
          <Line
            hang={number(sense) ? 1 : 0}
            pieces={present([number(sense), ...labelsOf({ ...sense, AltForms: [] }, ','), sense.StrE && [sense.StrE, english]])}
          />
          <div className={styles.more}>
            {sense.StrV?.trim() && <BulletText text={sense.StrV} />}
            <Examples list={sense.Examples} rules={rules} />
            <References list={sense.CrossRefs} onTappedWord={onTappedWord} />
          </div>
        </div>
      ))}
      <References list={item.CrossRefs} onTappedWord={onTappedWord} />
    </>
  );
}
