import { type ReactNode, useState } from 'react';
import { useDictionary } from '../DictionaryProvider';
import { ImageAssets } from '../pictures';
import { inOrder } from './inOrder';
import styles from './Section.module.css';

interface SectionProps {
  title: string;
  /** Without a tint behind it. */
  isPlain?: boolean;
  children: ReactNode;
}

/** A part of an entry that is closed and opened by its title. */
export function Section({ title, isPlain = false, children }: SectionProps) {
  const { edition } = useDictionary();
  const [isOpen, setOpen] = useState(true);
  return (
    <section className={`${styles.section} ${styles[edition.name]} ${isOpen ? '' : styles.closed}`}>
      <h3 className={styles.title}>
        <button type="button" aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
          {title}
          <ImageAssets.ic_arrow_down strokeWidth={3} />
        </button>
      </h3>
      <div className={`${styles.body} ${isPlain ? styles.plain : ''}`}>
        <div>
          <div className={styles.content}>{children}</div>
        </div>
      </div>
    </section>
  );
}

interface ListSectionProps<Item> {
  title: string;
  data?: readonly Item[];
  draw(item: Item): ReactNode;
}

/** A part for each item of a list; nothing at all without one. */
export const ListSection = <Item,>({ title, data, draw }: ListSectionProps<Item>) =>
  Array.isArray(data) && data.length > 0 && <Section title={title}>{inOrder(data as readonly Item[], draw)}</Section>;
