import { useEffect } from 'react';
import { appStrings, EventsPopup, type ShopItem } from '@/hosted/kit';
import { apps } from '../apps';
import { notices } from '../PlayerBar';

export const title = 'Shop';
export const only = 'Game';

const { Game } = apps;
const { shopReducer } = Game.actions;

const sell = (item: ShopItem) =>
  Game.PopupManager.showBottomSheetPurchaseShopping(item, (answer, bought, handleConfirmCallback) => {
    if (answer !== 'confirm' || !bought) return;
    const tell = (isSuccess: boolean, message?: string) =>
      handleConfirmCallback?.(EventsPopup.SHOW_NOTIFY, bought, notices.buildDataBottomSheetNotify(isSuccess, message));
    shopReducer.purchaseItem(
      bought,
      () => tell(true),
      // Of a lost connection the web client has told; the sheet still needs its answer.
      (message) => tell(false, message || appStrings.common_message_error_not_know),
    );
  });

export function Part() {
  const info = Game.use((state) => state.shopReducer.shoppingInfo) as { items: ShopItem[] } | null;
  useEffect(() => void shopReducer.fetchShoppingItems(), []);
  return info?.items.map((item) => (
    <button key={item.name} type="button" onClick={() => sell(item)}>
      {item.name}
    </button>
  ));
}
