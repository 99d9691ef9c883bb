import { emphasised, type FormItem, Line, looks, type Piece, textsOf } from '@/hosted/dictionary';
import styles from './entry.module.css';

/** Irregular forms of a word, or other ways to write it. */
export const WordFormList = ({ data }: { data?: FormItem[] }) => (
  <Line
    className={styles.part}
    pieces={textsOf(data).flatMap((item, place): Piece[] => [
      ...(place > 0 ? [[', ', looks.quiet] as const] : []),
      ...emphasised(item, looks.quiet),
    ])}
  />
);
