import { useSettling } from '@/platform';
import styles from './PartDrawer.module.css';

interface PartDrawerProps {
  names: readonly string[];
  current: number;
  isOpen: boolean;
  /** Some parts have no questions. */
  canOpen(part: number): boolean;
  onChoose(part: number): void;
  onClose(): void;
}

/** The parts of the test, from below the header. Away, it can be neither touched nor reached. */
export function PartDrawer({ names, current, isOpen, canOpen, onChoose, onClose }: PartDrawerProps) {
  useSettling(isOpen);
  return (
    <div className={styles.hook}>
      <div className={styles.layer} data-open={isOpen} inert={!isOpen}>
        <button type="button" className={styles.beside} aria-label="Close" onClick={onClose} />
        <nav className={styles.drawer}>
          {names.map((name, part) => (
            <button
              // biome-ignore lint/suspicious/noArrayIndexKey: parts never move
              key={part}
              type="button"
              disabled={!canOpen(part)}
              aria-current={part === current || undefined}
              onClick={() => part !== current && onChoose(part)}
            >
              {`Part ${part + 1}: ${name}`}
            </button>
          ))}
        </nav>
      </div>
    </div>
  );
}
