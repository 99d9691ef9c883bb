import { inOrder, Line, type Piece, Section } from '@/hosted/dictionary';
import { readHelp } from './helpLines';
import { own } from './looks';

interface LinesProps {
  title: string;
  lines: readonly Piece[][];
}

const Lines = ({ title, lines }: LinesProps) =>
  lines.length > 0 && (
    <Section title={title}>
      {inOrder(lines, (pieces) => (
        <Line hang={pieces[0]?.[0].startsWith('‣') ? 1.1 : 0} pieces={pieces} />
      ))}
    </Section>
  );

/** What helps to use the word well. */
export const MarkedUpText = ({ data, title }: { data?: string[]; title: string }) => (
  <Lines title={title} lines={Array.isArray(data) ? readHelp(data) : []} />
);

/** Where the word comes from. */
export const OriginSection = ({ data, title }: { data?: { Item2?: string }[]; title: string }) => (
  <Lines
    title={title}
    lines={Array.isArray(data) ? data.map(({ Item2 = '' }) => [[Item2, { color: own.vietnamese.color }]]) : []}
  />
);
