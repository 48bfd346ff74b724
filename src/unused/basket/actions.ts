// Unused. These actions reserved the stock, removed unavailable products and applied vouchers. The checkout and the basket now
// do this without them.
import { createAction } from '@reduxjs/toolkit';
import type { BasketItemsUpdate } from '@/features/basket/types';

export const updateBasketItemsDebounceAction = createAction<BasketItemsUpdate>(
  'UPDATE_BASKET_ITEMS_DEBOUNCE',
);

export const removeUnavailableItemsAction = createAction('REMOVE_UNAVILABLE_ITEMS');
export const verifyBasketItemsQuantityAction = createAction('VERIFY_BASKET_ITEMS_QUANTITY');
export const createStockReservationAction = createAction('CREATE_STOCK_RESERVATION');
export const validateStockReservationAction = createAction('VALIDATE_STOCK_RESERVATION');
export const cancelStockReservationAction = createAction('CANCEL_STOCK_RESERVATION');
export const verifyVoucherAction = createAction('VERIFY_VOUCHER');
export const updateBasketWithVoucherAction = createAction<string>('UPDATE_BASKET_WITH_VOUCHER');
