/*
 * Draws one pressable row of a list: an icon, a name and, where there is one, a description.
 */
import type { ReactNode } from 'react';
import { ScaleButton } from '@/widgets';
import { Laurel } from './Laurel';
import styles from './lists.module.css';

interface ListRowProps {
  /**
   * Left out, it is the laurel. A null leaves the place empty, since a default replaces only
   * undefined.
   */
  iconLeft?: ReactNode;
  name?: string;
  desc?: string;
  onTapped(): void;
}

/** A card that opens what it names. */
export const ListRow = ({ iconLeft = <Laurel />, name, desc, onTapped }: ListRowProps) => (
  <ScaleButton className={styles.row} onPress={onTapped}>
    <span className={styles.icon}>{iconLeft}</span>
    <span className={styles.words}>
      <b>{name}</b>
      {desc && <span>{desc}</span>}
    </span>
  </ScaleButton>
);
