import {
  type ActivityRecord,
  answersOf,
  byCount,
  byPoints,
  type Clip,
  checkIsAnswerCorrect,
  isTyped,
  keyText,
  type Option,
  type Verdict,
} from '@/hosted/questions';

/** What the answers of each kind are worth: plain functions from a question's record and what the pupil answered. */

const isUngraded = ({ totalPoint }: ActivityRecord) => totalPoint === -1;

// One of several

type Pick = number | undefined;

export const optionsOf = (record: ActivityRecord) => answersOf<Option[]>(record) ?? [];
export const clipOf = <Content>(record: ActivityRecord) => answersOf<Clip<Content>[][]>(record)?.[0]?.[0];
export const clipOptionsOf = (record: ActivityRecord) => clipOf<Option>(record)?.content ?? [];

/** Of words that go with three pictures. */
export const wordsOf = (record: ActivityRecord) => answersOf<{ images?: string[]; answer?: Option[] }[]>(record)?.[0];

export const judgePick = (record: ActivityRecord, options: readonly { isCorrect?: boolean }[], pick: Pick): Verdict =>
  byPoints(record, options[pick ?? -1]?.isCorrect === true);

// Several of several

export type Ticks = readonly boolean[];

export const ticksOf = (record: ActivityRecord) => answersOf<{ content?: Option[]; isColor?: boolean }[]>(record)?.[0];

/** All that are right are ticked, and no others. */
const areTicked = (options: readonly Option[], ticks: Ticks = []): boolean =>
  options.every(({ isCorrect }, index) => isCorrect === (ticks[index] ?? false));

export const judgeClipTicks = (record: ActivityRecord, ticks?: Ticks): Verdict =>
  byPoints(record, areTicked(clipOptionsOf(record), ticks));

export function judgeTicks(record: ActivityRecord, ticks?: Ticks): Verdict {
  const isRight = areTicked(ticksOf(record)?.content ?? [], ticks);
  return { ...byPoints(record, isRight), isCorrect: isRight || isUngraded(record) };
}

// Statements

export const judgeStatements = (record: ActivityRecord, answer?: readonly boolean[]): Verdict =>
  byPoints(record, answer !== undefined && areTicked(optionsOf(record), answer));

export interface Placed {
  text: string;
  /** The column or box that it belongs to, from 0; -1 for none. */
  position: number;
}

/** Texts for two columns or boxes. */
export const placedOf = (record: ActivityRecord) => answersOf<{ label?: string[]; content?: Placed[] }[]>(record)?.[0];

export const judgeColumns = (record: ActivityRecord, answer: readonly number[] = []): Verdict =>
  byPoints(
    record,
    (placedOf(record)?.content ?? []).every(({ position }, index) => answer[index] === position),
  );

// Cards in boxes

/** Numbers of the cards in either box, in the order in which they came there. */
export type Boxes = readonly [readonly number[], readonly number[]];

export function judgeBoxes(record: ActivityRecord, boxes?: Boxes): Verdict {
  const cards = placedOf(record)?.content ?? [];
  if (isUngraded(record)) return { isCorrect: true, points: 0 };
  // Without a box for the first card there is nothing to sort: any arrangement will do.
  if (cards[0]?.position === -1) return { isCorrect: true, points: boxes ? 1 : 0 };
  const boxOf = (card: number) => boxes?.findIndex((box) => box.includes(card));
  return byCount(cards.every(({ position }, card) => boxOf(card) === position));
}

// Orders

/** What lies in each place, from the top. */
export type Order = readonly number[];

export function judgeOrder(record: ActivityRecord, order?: Order): Verdict {
  const isRight = order?.every((item, place) => item === place) ?? false;
  return { ...byCount(isRight), isCorrect: isRight || isUngraded(record) };
}

// Pairs

export interface Pair {
  /** Without it there is no row. */
  left?: string;
  right: string;
  /** Number of the pair whose right text is its partner. */
  rightAnswerPosition: number;
}

export interface Matched {
  connectedList: readonly boolean[];
  /** Numbers of the pairs whose right texts lie in the rows. */
  order: Order;
}

export const pairsOf = (record: ActivityRecord) => answersOf<Pair[]>(record) ?? [];

/** Numbers of the pairs that make a row. */
export const rowsOf = (pairs: readonly Pair[]): number[] => pairs.flatMap(({ left }, pair) => (left ? [pair] : []));

/** Numbers of the pairs whose right texts are shown: those of the rows and, below them, what belongs to a row but has none. */
export const piecesIn = (pairs: readonly Pair[]): Order => {
  const rows = rowsOf(pairs);
  return [...new Set([...rows, ...rows.map((pair) => pairs[pair]?.rightAnswerPosition ?? pair)])].filter((pair) => pairs[pair]);
};

/** Equal texts may take each other's place. */
export const isPartner = (pairs: readonly Pair[], pair: number, piece: number | undefined): boolean =>
  pairs[piece ?? -1] !== undefined && pairs[piece ?? -1]?.right === pairs[pairs[pair]?.rightAnswerPosition ?? -1]?.right;

export function judgeMatched(record: ActivityRecord, answer?: Matched): Verdict {
  const pairs = pairsOf(record);
  return byPoints(
    record,
    rowsOf(pairs).every((pair, row) => answer?.connectedList[row] && isPartner(pairs, pair, answer.order[row])),
  );
}

// Words below pictures

export interface Labelled {
  image: string;
  text: string;
}

export const labelledOf = (record: ActivityRecord) => answersOf<Labelled[]>(record) ?? [];

/** `texts`: the word below each picture, null where none is. */
export const judgeLabels = (record: ActivityRecord, texts: readonly (string | null)[] = []): Verdict =>
  byPoints(
    record,
    labelledOf(record).every(({ text }, place) => texts[place] === text),
  );

// Typed texts

export type Texts = readonly (string | undefined)[];

export function blankOf(record: ActivityRecord) {
  const blank = answersOf<{ answer?: string; start?: string }[]>(record)?.[0];
  return blank && { ...blank, answer: keyText(blank.answer) };
}

/** One key, compared whole. */
export const judgeBlank = (record: ActivityRecord, text = ''): Verdict =>
  byPoints(record, isTyped(text, [blankOf(record)?.answer ?? '']));

interface Key {
  answer?: string;
}

const toTexts = (keys: readonly Key[] = []) => keys.map(({ answer }) => keyText(answer) ?? '');

/** Its sentence has gaps such as "%1%". */
export const clipGapsOf = (record: ActivityRecord) => toTexts(clipOf<Key>(record)?.content);
export const gapsOf = (record: ActivityRecord) => toTexts(answersOf<Key[]>(record));

export const isClipGapRight = (key: string, text: string | undefined) => text !== undefined && checkIsAnswerCorrect(text, key);

/** Blanks inside the text count. An empty key accepts nothing. */
export const isGapRight = (key: string, text: string | undefined) =>
  key !== '' && text !== undefined && isTyped(text, key.split('/'), (typed) => typed.trim());

export const judgeClipGaps = (record: ActivityRecord, texts: Texts = []): Verdict =>
  byPoints(
    record,
    clipGapsOf(record).every((key, gap) => isClipGapRight(key, texts[gap])),
  );

export const judgeGaps = (record: ActivityRecord, texts: Texts = []): Verdict =>
  byCount(gapsOf(record).every((key, gap) => isGapRight(key, texts[gap])));

// Whole texts for what a picture shows

export interface Label {
  /** With gaps at its beginning or end. */
  label: string;
  /** Keys of the gaps. */
  answer?: string[];
}

export const labelsOf = (record: ActivityRecord) => answersOf<Label[][]>(record)?.[0] ?? [];

/** Empty where a marker begins or ends the label: that is a gap. A marker alone is one gap, not two. */
export function piecesOf(label: string): string[] {
  const pieces = label.split(/%\d+%/);
  return pieces.length === 2 && pieces.every((piece) => piece === '') ? [''] : pieces;
}

/** The accepted texts. Alternatives of several gaps go together by their places: the first with the first. */
export function variantsOf({ label, answer = [] }: Label): string[] {
  const pieces = piecesOf(label);
  const keys = answer.map((key) => (keyText(key) ?? '').split('/'));
  const count = Math.max(1, ...keys.map(({ length }) => length));
  return Array.from({ length: count }, (_, variant) => {
    let gap = 0;
    return pieces
      .map((piece) => {
        if (piece !== '') return piece;
        const key = keys[gap++] ?? [''];
        return key[variant] ?? key.at(-1);
      })
      .join('');
  });
}

const withoutBlanks = (text: string) => text.replaceAll(' ', '');

export const isLabelRight = (label: Label, text: string) => isTyped(text, variantsOf(label), withoutBlanks);

/** One right text is enough, as long as no other one is wrong. */
export function judgeLabelTexts(record: ActivityRecord, texts: Texts = []): Verdict {
  const labels = labelsOf(record);
  const typed = texts.flatMap((text, index) => (text === undefined || !labels[index] ? [] : [isLabelRight(labels[index], text)]));
  return byCount(typed.length > 0 && typed.every(Boolean));
}
