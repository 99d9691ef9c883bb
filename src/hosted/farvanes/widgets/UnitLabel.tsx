import type { Unit } from '../server/records';
import { inked } from './inked';
import styles from './UnitLabel.module.css';
import { colorsAt, UNIT_COLORS_LIST } from './unitColors';

/** The short name of a unit, in its colours. The unit for starters has none. */
export function UnitLabel({ unit: { id, name }, position }: { unit: Unit; position: number }) {
  const { color, background } = colorsAt(UNIT_COLORS_LIST, position);
  return (
    id !== 1 && (
      <span className={styles.label} style={{ color: inked(color, background, 4.5), background }}>
        {name}
      </span>
    )
  );
}
