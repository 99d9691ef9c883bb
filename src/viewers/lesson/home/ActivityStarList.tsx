/*
 * Renders one table row per activity in the order given, with the result as a number out of three.
 */
import { type ActivityRecord, UIStrings, useLanguage } from '@/core';
import { Stars } from '@/img';
import styles from './ActivityStarList.module.css';

/** The activities of a lesson with the stars of their best results. */
export function ActivityStarList({ data }: { data: readonly ActivityRecord[] }) {
  const language = useLanguage();
  // The stars in the head serve as the column's title. A missing StarPoint reads "0 / 3", and
  // empty data leaves only the head.
  return (
    <div className={styles.card}>
      <table>
        <thead>
          <tr>
            <th>{UIStrings.Activity[language]}</th>
            <th>
              <Stars value={3} of={3} />
            </th>
          </tr>
        </thead>
        <tbody>
          {data.map(({ IdActivity, Name, StarPoint }) => (
            <tr key={IdActivity}>
              <td>{Name}</td>
              <td>{StarPoint || 0} / 3</td>
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
}
