/** Texts of questions have marks of their own: "%b bold %b", "%u underlined %u", "%c a line in the middle %c", tables in "%t". */
export interface Word {
  kind: 'word';
  /** With the blank that follows it. */
  text: string;
  isBold?: boolean;
  isUnderlined?: boolean;
}

export type Piece =
  | Word
  | { kind: 'break' }
  /** Takes the full width. */
  | { kind: 'centred'; pieces: Piece[] }
  /** Its first column is as wide as so many letters. */
  | { kind: 'table'; letters: number; rows: { first: Piece[]; second: Piece[] }[] };

type Look = Pick<Word, 'isBold' | 'isUnderlined'>;

const marks = 'bcut';
/** CR LF, a backslash with an n as editors type it, or LF. */
const lineBreak = /\r\n|\\n|\n/;

export const hasMarks = (text: string): boolean => /%[bcut]/i.test(text);

export function readMarkup(text = ''): Piece[] {
  // A server may send a plain number.
  const lines = String(text)
    // Every other piece is a table, which keeps its own line breaks.
    .split('%t')
    .flatMap((part, index) => (index % 2 ? [`%t${part}%t`] : part.split(lineBreak)))
    .filter(Boolean);
  return lines.flatMap((line, index) => [
    ...(index ? [{ kind: 'break' } as const] : []),
    ...readLine(line.startsWith(' ') ? line.slice(1) : line, {}),
  ]);
}

function readLine(line: string, look: Look): Piece[] {
  const pieces: Piece[] = [];
  let rest = line;
  while (rest) {
    const start = rest.indexOf('%');
    const mark = rest.charAt(start + 1);
    if (start < 0) return [...pieces, ...readWords(rest, look)];
    const isMark = mark !== '' && marks.includes(mark);
    const end = isMark ? rest.indexOf(`%${mark}`, start + 2) : -1;
    if (end < 0) {
      // A percent sign, or a mark that nothing closes: shown as it was typed.
      const typed = start + (isMark ? 2 : 1);
      pieces.push(...readWords(rest.slice(0, typed), look));
      rest = rest.slice(typed);
      continue;
    }
    if (start) pieces.push(...readWords(rest.slice(0, start), look));
    pieces.push(...readSpan(mark, rest.slice(start + 2, end), look));
    rest = rest.slice(end + 2);
  }
  return pieces;
}

function readSpan(mark: string, span: string, look: Look): Piece[] {
  if (mark === 'b') return readLine(span, { ...look, isBold: true });
  if (mark === 'u') return readLine(span, { ...look, isUnderlined: true });
  if (mark === 'c') return [{ kind: 'centred', pieces: readLine(span, { ...look, isBold: true }) }];
  const rows = span.split('#$').map((row) => row.split('%#'));
  const lettersOf = (cell: string) => cell.trim().length - 2 * (cell.split('%').length - 1);
  return [
    {
      kind: 'table',
      letters: Math.max(0, ...rows.map(([first = '']) => lettersOf(first))),
      rows: rows.map(([first = '', second]) => ({ first: readLine(first.trim(), look), second: readMarkup(second) })),
    },
  ];
}

const readWords = (text: string, look: Look): Word[] =>
  text
    .split(' ')
    .map((word, index, all) => (index < all.length - 1 ? `${word} ` : word))
    .filter(Boolean)
    .map((word) => ({ kind: 'word', text: word, ...look }));
