import { listOf } from '@/services';
import type { EntryExample } from '../entryTypes';
import { appStrings } from '../words';
import { inOrder } from './inOrder';
import { looks, tones } from './looks';
import { Line, type Piece, present } from './pieces';
import { drawRuns, type RunRule, spaced } from './runs';
import styles from './texts.module.css';

interface ExamplesProps {
  list?: EntryExample[];
  /** How the runs of a sentence are drawn. */
  rules?: readonly RunRule[];
  /** What stands before a sentence besides its frame. */
  labels?(example: EntryExample): Piece[];
}

const plain = spaced(tones.grey);

/** Sentences that show how a word is used. */
export const Examples = ({ list, rules = plain, labels }: ExamplesProps) =>
  inOrder(list, (example) => (
    <Line
      className={styles.example}
      hang={1.1}
      pieces={[
        [`${appStrings.common_shape_play} `, looks.sign],
        ...present([example.ComplementFrame && [`[${example.ComplementFrame}] `, looks.grammar]]),
        ...(labels?.(example) ?? []),
        ...drawRuns(example.Txt, rules).pieces,
      ]}
    />
  ));

/** The bare sentences of a derived word. */
export const withText = (list: readonly EntryExample[] | undefined): EntryExample[] =>
  listOf(list).flatMap(({ Txt }) => (Txt?.length ? [{ Txt }] : []));
