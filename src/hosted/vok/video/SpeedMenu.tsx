import { ScaleButton } from '@/widgets';
import styles from './SpeedMenu.module.css';

const rates = [0.25, 0.5, 0.75, 1, 1.25, 1.5, 1.75, 2];

interface SpeedMenuProps {
  onChooseItem(rate: number): void;
  /** More room below the last row. */
  extraHeight?: boolean;
}

export const SpeedMenu = ({ onChooseItem, extraHeight = true }: SpeedMenuProps) => (
  <div className={styles.menu} data-extra={extraHeight}>
    {rates.map((rate) => (
      <ScaleButton key={rate} onPress={() => onChooseItem(rate)}>
        {rate === 1 ? 'Normal' : rate}
      </ScaleButton>
    ))}
  </div>
);
