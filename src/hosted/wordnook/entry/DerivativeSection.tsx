/*
 * Lists the derivatives of an entry, each as an emphasised word followed by its examples, with
 * those that have no text left out.
 */
import {
  type DerivativeItem,
  DerivedWord,
  Examples,
  hasText,
  ListSection,
  lookOf,
  looks,
  type RunRule,
  tones,
  withText,
} from '@/hosted/dictionary';

/**
 * One rule serves for the runs that have text, drawing each as a single grey-toned piece.
 */
const example: RunRule[] = [{ fits: hasText, draw: (run) => [[run.Str ?? '', lookOf(run, tones.grey)]] }];

/** Words that are made of the head word. */
export const DerivativeSection = ({ data }: { data?: DerivativeItem[] }) => (
  <ListSection
    title="Derivatives"
    data={data}
    draw={(item) => (
      <>
        <DerivedWord item={item} look={looks.emphasis} />
        <Examples list={withText(item.Examples)} rules={example} />
      </>
    )}
  />
);
