import { emphasised, type FormItem, Line, looks, type Piece } from '@/hosted/dictionary';
import styles from './entry.module.css';

/** Irregular forms of a word, or other ways to write it. */
export const WordFormList = ({ data = [] }: { data?: FormItem[] }) => (
  <Line
    className={styles.part}
    pieces={data
      .filter((item) => typeof item === 'string')
      .flatMap((item, place): Piece[] => [
        ...(place > 0 ? [[', ', looks.quiet] as const] : []),
        ...emphasised(item, looks.quiet),
      ])}
  />
);
