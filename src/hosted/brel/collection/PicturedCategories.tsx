/*
 * Loads the categories of pictured words once the list appears and draws them as numbered cards. A
 * tap hands the whole record to the caller, which decides where it leads.
 */
import { useEffect, useState } from 'react';
import { type AppendixRecord, useDictionary } from '@/hosted/dictionary';
import { ListFooter, RowList } from '@/hosted/kit';
import { CountBadge } from './CountBadge';
import styles from './rows.module.css';

/** The categories of pictured words, a card each. */
export function PicturedCategories({ onSelectVisualVocaItem }: { onSelectVisualVocaItem(category: AppendixRecord): void }) {
  const { actions } = useDictionary();
  // Null means that no answer has come yet and shows the footer; an empty array is an answer and
  // gives an empty list.
  const [categories, setCategories] = useState<AppendixRecord[] | null>(null);
  useEffect(() => {
    // Rows with status 0 are left out; a row without a status stays.
    actions.extra.getExtraDataByType('category_vocab_builder', (rows) =>
      setCategories(rows.filter(({ status }) => status !== 0)),
    );
  }, [actions]);
  if (!categories) return <ListFooter />;
  return (
    <RowList
      items={categories}
      render={(category, index) => (
        <VisualVocabItem data={category} index={index} onSelectVisualVocaItem={() => onSelectVisualVocaItem(category)} />
      )}
    />
  );
}

interface VisualVocabItemProps {
  data: AppendixRecord;
  index: number;
  onSelectVisualVocaItem(): void;
}

/**
 * The number on the card is the index after filtering plus 1, so left-out categories leave no
 * gaps.
 */
const VisualVocabItem = ({ data, index, onSelectVisualVocaItem }: VisualVocabItemProps) => (
  <button type="button" className={styles.category} onClick={onSelectVisualVocaItem}>
    <span className={styles.pill}>{index + 1}</span>
    <span className={styles.categoryName} lang="vi">
      <b lang="en">{data.description_en}</b>
      {data.description_vi}
    </span>
    <CountBadge count={data.quantity_word} className={styles.green} />
  </button>
);
