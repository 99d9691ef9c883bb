import {
  type DerivativeItem,
  Examples,
  hasText,
  Line,
  ListSection,
  lookOf,
  looks,
  present,
  type RunRule,
  tones,
  withText,
} from '@/hosted/dictionary';

const example: RunRule[] = [{ fits: hasText, draw: (run) => [[run.Str ?? '', lookOf(run, tones.grey)]] }];

/** Words that are made of the head word. */
export const DerivativeSection = ({ data }: { data?: DerivativeItem[] }) => (
  <ListSection
    title="Derivatives"
    data={data}
    draw={({ Derivative, Pos, Grammar, Examples: examples }) => (
      <>
        <Line
          pieces={present([
            Grammar && [`[${Grammar}] `, looks.grammar],
            Derivative && [`${Derivative} `, looks.emphasis],
            Pos && [Pos, looks.grammar],
          ])}
        />
        <Examples list={withText(examples)} rules={example} />
      </>
    )}
  />
);
