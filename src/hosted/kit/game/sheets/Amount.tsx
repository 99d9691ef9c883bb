/*
 * Shows an amount of points or diamonds as formatted money behind its icon.
 */
import { formatNumberToMoney } from '../../format';
import { usePopup } from '../../popups/shown';
import { CoinIcon, DiamondIcon } from './pictures';
import styles from './sheets.module.css';

const icons = { point: CoinIcon, diamond: DiamondIcon };
/**
 * Needs the same keys as the icons, since one currency looks up both; the sizes are scaled by
 * normalize before use.
 */
const sizes = { point: 32, diamond: 22 };

interface AmountProps {
  currency: keyof typeof icons;
  amount: unknown;
}

/** A price with the picture of its currency. */
export function Amount({ currency, amount }: AmountProps) {
  const { normalize } = usePopup().foundation.DeviceUtils;
  const Icon = icons[currency];
  return (
    <span className={styles.amount}>
      <Icon size={normalize(sizes[currency])} />
      {formatNumberToMoney(amount)}
    </span>
  );
}
