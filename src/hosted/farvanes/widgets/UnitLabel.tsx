import type { Unit } from '../course/records';
import styles from './UnitLabel.module.css';
import { colorsAt, UNIT_COLORS_LIST } from './unitColors';

/** The short name of a unit, in its colours. The unit for starters has none. */
export const UnitLabel = ({ unit: { id, name }, position }: { unit: Unit; position: number }) =>
  id !== 1 && (
    <span className={styles.label} style={colorsAt(UNIT_COLORS_LIST, position)}>
      {name}
    </span>
  );
