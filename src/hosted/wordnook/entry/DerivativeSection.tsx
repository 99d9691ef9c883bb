import {
  type DerivativeItem,
  drawRuns,
  hasText,
  inOrder,
  Line,
  lookOf,
  looks,
  marks,
  present,
  type RunRule,
  Section,
  tones,
} from '@/hosted/dictionary';
import styles from './entry.module.css';

const example: RunRule[] = [{ fits: hasText, draw: (run) => [[run.Str ?? '', lookOf(run, tones.grey)]] }];

/** Words that are made of the head word. */
export const DerivativeSection = ({ data }: { data?: DerivativeItem[] }) =>
  Array.isArray(data) &&
  data.length > 0 && (
    <Section title="Derivatives">
      {inOrder(data, ({ Derivative, Pos, Grammar, Examples }) => (
        <>
          <Line
            pieces={present([
              Grammar && [`[${Grammar}] `, looks.grammar],
              Derivative && [`${Derivative} `, looks.emphasis],
              Pos && [Pos, looks.grammar],
            ])}
          />
          {inOrder(
            Examples,
            ({ Txt }) =>
              Txt?.length && (
                <Line
                  className={styles.example}
                  hang={1.1}
                  pieces={[[`${marks.common_shape_play} `, looks.sign], ...drawRuns(Txt, example).pieces]}
                />
              ),
          )}
        </>
      ))}
    </Section>
  );
