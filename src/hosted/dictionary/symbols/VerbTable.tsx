/*
 * Loads the irregular verbs once the component is mounted and lays them out as a table, one row
 * for each verb. Slashes in a form get a break mark behind them, so 'a/b' may wrap after the slash
 * and nowhere else that this code adds.
 */
import { useEffect, useState } from 'react';
import type { IrregularVerb } from '../actions';
import { useDictionary } from '../DictionaryProvider';
import type { ExtraRecord } from '../records';
import styles from './rows.module.css';

/**
 * Pairs a field of the verb with the key of its heading. Head and body both run through this list,
 * so reordering it moves headings and cells together.
 */
const columns = [
  ['infinitive', 'extra_title_infinitive'],
  ['past', 'extra_title_tab_past_tense'],
  ['participle', 'extra_title_tab_past_participle'],
] as const;

/** A line may end between two forms, rather than in one. */
const mayBreak = '\u200b';

/** The irregular verbs with their forms, in the package's order. */
export function VerbTable() {
  const { actions, edition, I18n } = useDictionary();
  const t = I18n.useTexts();
  const [verbs, setVerbs] = useState<ExtraRecord<IrregularVerb>[]>([]);
  useEffect(() => {
    // The state setter itself is the callback; until it is called, only the headings are seen.
    actions.extra.getDataIrregularVerbs(setVerbs);
  }, [actions]);
  return (
    <div className={`${styles.verbs} ${styles[edition.name]}`}>
      <table>
        <thead>
          <tr>
            {columns.map(([field, title]) => (
              <th key={field}>{t(title)}</th>
            ))}
          </tr>
        </thead>
        <tbody>
          {verbs.map(({ id, content }) => (
            <tr key={id}>
              {columns.map(([field]) => (
                <td key={field}>{content?.[field]?.replaceAll('/', `/${mayBreak}`)}</td>
              ))}
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
}
