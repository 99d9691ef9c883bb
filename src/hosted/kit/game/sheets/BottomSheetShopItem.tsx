/*
 * Draws the sheet for one purchase, marking the price and disabling the buy button while the
 * balance is too low. The two buttons call decide and cancel from useDecision, and the rest of
 * what that returns goes to the frame.
 */
import { CancelButton, ConfirmButton } from '../../popups/sheets/PillButtons';
import { usePopup } from '../../popups/shown';
import { covers } from '../prices';
import type { ShopItem } from '../types';
import { Amount } from './Amount';
import { DecisionFrame } from './DecisionFrame';
import styles from './sheets.module.css';
import { type DecisionProps, useDecision } from './useDecision';

interface ShopItemProps extends DecisionProps<ShopItem> {
  name?: string;
  description?: string;
  price?: number;
}

/** One item of the shop. Only who has the diamonds can buy it. */
export function BottomSheetShopItem({ name, description, price, ...sheet }: ShopItemProps) {
  const { player } = usePopup().foundation;
  // With 49 diamonds a price of 50 fails. A missing price can't be paid either, and a player not
  // there yet counts as having 0.
  const canPay = covers(player.use()?.diamond, price);
  const menu = player.useMenu();
  const { decide, cancel, ...shown } = useDecision(sheet);
  return (
    <DecisionFrame {...shown}>
      <h2>{name}</h2>
      <p>{description}</p>
      <p className={`${styles.price} ${canPay ? '' : styles.tooDear}`}>
        Price: <Amount currency="diamond" amount={price} />
      </p>
      <div className={styles.buttons}>
        <CancelButton title={menu.cancel} onPress={cancel} />
        <ConfirmButton title={menu.buy} disabled={!canPay} onPress={decide} />
      </div>
    </DecisionFrame>
  );
}
