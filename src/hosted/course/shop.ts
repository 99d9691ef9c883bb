/*
 * Defines the shop's actions and carries out the requests behind them. All but one of the actions
 * leave the state alone: they only bring their arguments to the listeners that `watchShop`
 * registers, which ask the server and answer through callbacks. The list of items is the one
 * answer kept in the store. A purchase also changes the user's balance, through the actions of
 * `auth`, but only once the server has agreed.
 */
import { defineSlice, unchanged } from '@/core';
import { convertToQueryString } from '@/hosted/kit';
import type { CourseApp } from './authentication';
import { messageOf } from './messageOf';

/** An item as the server sells it. */
export interface SoldItem {
  /** Its price in diamonds, and the points that it gives. */
  payDiamond?: number;
  pointPurchase?: number;
  /**
   * The whole item is sent to the server when it is bought, so fields unknown here must be kept.
   */
  [field: string]: unknown;
}

/**
 * Called only when the request succeeds; failures of the three fetches go to the app's
 * `errorHandler` instead.
 */
type Receive = (answer: unknown) => void;

/** The shop, where diamonds are paid. */
export const shop = defineSlice({ shoppingInfo: null as unknown }, (on) => ({
  fetchFlashSale: on('SHOPPING.FETCH_FLASH_SALE', (callback?: Receive) => ({ callback }), unchanged),
  fetchShoppingItems: on('SHOPPING.FETCH_SHOPPING_ITEMS', (callback?: Receive) => ({ callback }), unchanged),
  fetchInventoryList: on(
    'SHOPPING.FETCH_INVENTORY_LIST',
    (row?: number, maxId?: number, callback?: Receive) => ({ row, maxId, callback }),
    unchanged,
  ),
  purchaseItem: on(
    'SHOPPING.PURCHASE_ITEM',
    (itemInfo: SoldItem = {}, successHandler?: () => void, errorHandler?: (message?: string) => void) => ({
      itemInfo,
      successHandler,
      errorHandler,
    }),
    unchanged,
  ),
  fetchShopSuccessful: on('SHOPPING.FETCH_SHOP_SUCCESSFUL', (shoppingInfo: unknown) => ({ shoppingInfo })),
}));

export function watchShop({ HttpRequest, actions, errorHandler, listen, paths, store }: CourseApp): void {
  const { auth } = actions;
  const { fetchFlashSale, fetchShoppingItems, fetchInventoryList, purchaseItem, fetchShopSuccessful } = shop.actions;

  listen(fetchFlashSale, async ({ callback }, { wait }) => {
    try {
      const sale = await wait(HttpRequest.GET(paths.shopping_get_flash_sale, false));
      // An empty answer means that the callback isn't called at all, unlike with the inventory
      // below.
      if (sale) callback?.(sale);
    } catch (error) {
      errorHandler(error);
    }
  });

  listen(fetchShoppingItems, async ({ callback }, { wait }) => {
    try {
      // Stored before the callback is called, so the callback can already read the new list.
      store.dispatch(fetchShopSuccessful(await wait(HttpRequest.GET(paths.shopping_get_shopping_list, false))));
      callback?.(true);
    } catch (error) {
      errorHandler(error);
    }
  });

  listen(fetchInventoryList, async ({ row = 20, maxId = 0, callback }, { wait }) => {
    try {
      const inventory = await wait(
        HttpRequest.GET(paths.shopping_get_shopping_list_get_inventory_list + convertToQueryString({ row, maxId }), false),
      );
      callback?.(inventory);
    } catch (error) {
      errorHandler(error);
    }
  });

  // The caller's handler is renamed, because the app's own `errorHandler` has the same name and
  // isn't used for purchases.
  listen(purchaseItem, async ({ itemInfo, successHandler, errorHandler: tell }, { wait }) => {
    try {
      const reply = await wait(HttpRequest.POST(paths.shopping_purchase_item, itemInfo, false, false, false));
      const { success, message } = (reply ?? {}) as { success?: boolean; message?: string };
      // Anything but a literal `true` is a refusal, an empty reply included; the message may then
      // be undefined.
      if (success !== true) return tell?.(message);
      // Price and points come from the item that was passed in, not from the reply: `payDiamond:
      // 50` and `pointPurchase: 100` turn 80 and 10 into 30 and 110.
      auth.updateCoin('reduction', { diamond: itemInfo.payDiamond });
      auth.updateCoin('increment', { point: itemInfo.pointPurchase });
      successHandler?.();
    } catch (error) {
      tell?.(messageOf(error));
    }
  });
}
