/*
 * Sells the items of the shop and shows what is on sale and what has been bought. The items arrive
 * in the store, while the sale and the inventory come by callback into local state. A press opens
 * the purchase sheet, which gets its outcome back as a notice; once the sheet is finished, the
 * inventory is read again.
 */
import { useEffect, useState } from 'react';
import { appStrings, EventsPopup, type ShopItem } from '@/hosted/kit';
import { apps } from '../apps';
import { notices } from '../PlayerBar';

export const title = 'Shop';
export const only = 'Game';

const { Game } = apps;
const { shopReducer } = Game.actions;

/**
 * The sheet may call this handler more than once: with something bought it starts the purchase,
 * and with 'finish' it runs whenOver. Any other call without an item is ignored.
 */
const sell = (item: ShopItem, whenOver: () => void) =>
  Game.PopupManager.showBottomSheetPurchaseShopping(item, (answer, bought, handleConfirmCallback) => {
    if (answer === 'finish') return whenOver();
    if (!bought) return;
    const tell = (isSuccess: boolean, message?: string) =>
      handleConfirmCallback?.(EventsPopup.SHOW_NOTIFY, bought, notices.buildDataBottomSheetNotify(isSuccess, message));
    // Exactly one notice is meant for each purchase, a good one or one with a message, and an
    // empty message is replaced by the general text.
    shopReducer.purchaseItem(
      bought,
      () => tell(true),
      // Of a lost connection the web client has told; the sheet still needs its answer.
      (message) => tell(false, message || appStrings.common_message_error_not_know),
    );
  });

/**
 * A list that is not there yet and an empty one both read "nothing yet", the first by the default
 * and the second because join gives an empty string.
 */
const namesOf = (items: ShopItem[] = []) => items.map(({ name }) => name).join(', ') || 'nothing yet';

export function Part() {
  // Null until the items have been fetched, hence the optional access below.
  const info = Game.use((state) => state.shopReducer.shoppingInfo) as { items: ShopItem[] } | null;
  const [sale, setSale] = useState<{ items: ShopItem[] }>();
  const [inventory, setInventory] = useState<{ list: ShopItem[] }>();
  // Used twice, at the start and after a sale, so the list of bought things follows the purchase.
  const readInventory = () => shopReducer.fetchInventoryList(20, 0, (own) => setInventory(own as typeof inventory));
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once
  useEffect(() => {
    // No callback is needed here, as the result is read from the store above.
    shopReducer.fetchShoppingItems();
    shopReducer.fetchFlashSale((now) => setSale(now as typeof sale));
    readInventory();
  }, []);
  return (
    <>
      {info?.items.map((item) => (
        <button key={item.name} type="button" onClick={() => sell(item, readInventory)}>
          {item.name}
        </button>
      ))}
      <p>On sale: {namesOf(sale?.items)}</p>
      <p>Bought: {namesOf(inventory?.list)}</p>
    </>
  );
}
