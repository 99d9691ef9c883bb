/*
 * Draws two plain text sections of an entry, the help on usage and the origin. Help lines are
 * first turned into styled pieces by readHelp, and data that is not an array gives an empty list.
 */
import { Line, ListSection, type Piece } from '@/hosted/dictionary';
import { readHelp } from './helpLines';
import { own } from './looks';

/**
 * Only the start of the first piece decides whether the line hangs. A line without pieces gets 0.
 */
const drawLine = (pieces: Piece[]) => <Line hang={pieces[0]?.[0].startsWith('‣') ? 1.1 : 0} pieces={pieces} />;

/** What helps to use the word well. */
export const MarkedUpText = ({ data, title }: { data?: string[]; title: string }) => (
  <ListSection title={title} data={Array.isArray(data) ? readHelp(data) : []} draw={drawLine} />
);

/** Where the word comes from. */
export const OriginSection = ({ data, title }: { data?: { Item2?: string }[]; title: string }) => (
  <ListSection title={title} data={data} draw={({ Item2 = '' }) => <Line pieces={[[Item2, own.origin]]} />} />
);
