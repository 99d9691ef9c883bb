import type { EntryExample } from '../entryTypes';
import { marks } from '../words';
import { inOrder } from './inOrder';
import { looks, tones } from './looks';
import { Line, present } from './pieces';
import { drawRuns, spaced } from './runs';
import styles from './texts.module.css';

const rules = spaced(tones.grey);

/** Sentences that show how a word is used. */
export const Examples = ({ list }: { list?: EntryExample[] }) =>
  inOrder(list, ({ ComplementFrame, Txt = [] }) => (
    <Line
      className={styles.example}
      hang={1.1}
      pieces={[
        [`${marks.common_shape_play} `, looks.sign],
        ...present([ComplementFrame && [`[${ComplementFrame}] `, looks.grammar]]),
        ...drawRuns(Txt, rules).pieces,
      ]}
    />
  ));
