/*
 * Draws a titled section with a line for each derived word: its grammar in brackets, the word,
 * then its class, and below them the examples that have runs. Data that is no list, or an empty
 * one, gives false, which React draws as nothing, so no bare title is left. The sentence of an
 * example goes through `drawRuns`, behind a sign put there by hand.
 */
import type { DerivativeItem } from '../entryTypes';
import { marks } from '../words';
import { inOrder } from './inOrder';
import { looks, tones } from './looks';
import { Line, present } from './pieces';
import { drawRuns, hasText, lookOf, type RunRule } from './runs';
import { Section } from './Section';
import texts from './texts.module.css';

/**
 * The sole rule for the runs of an example; grey is handed to `lookOf` along with each run.
 */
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
                  className={texts.example}
                  hang={1.1}
                  pieces={[[`${marks.common_shape_play} `, looks.sign], ...drawRuns(Txt, example).pieces]}
                />
              ),
          )}
        </>
      ))}
    </Section>
  );
