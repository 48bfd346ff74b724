import { combineReducers, createReducer, original } from '@reduxjs/toolkit';
import { getProductIdWithoutPrefix } from '@/configuration/utilities/productIds';
import { assign } from '@/core/assign';
import { clearAccountDataAction } from '@/features/account/actions';
import * as actions from './actions';
import { defaultBasket } from './defaultBasket';
import type { BasketLine, ClickId, LocalBasket, StockReservation, StoredBasket, VoucherState } from './types';

const emptyBasket: LocalBasket = { data: defaultBasket, previewBasketData: [], fastPreviewBasketData: {} };

/** A line that came back as it was stays the same object, so that its row is not drawn again. */
function withUnchangedLines(lines: BasketLine[], held?: StoredBasket) {
  const before = new Map(held?.basket.items.map((line) => [line.variantId, line]));
  return lines.map((line) => {
    const old = before.get(line.variantId);
    return old && JSON.stringify(old) === JSON.stringify(line) ? old : line;
  });
}

const localBasket = createReducer(emptyBasket, (builder) =>
  builder
    .addCase(actions.writeBasketAction, (state, { payload }) => {
      const { basket } = payload.data;
      state.data = { basket: { ...basket, items: withUnchangedLines(basket.items, original(state)?.data) } };
    })
    .addCase(actions.setBasketFreshAction, assign('isFresh'))
    .addCase(actions.clearDeviceBasketAction, (state) => {
      state.isFresh = undefined;
    })
    .addCase(actions.writeBasketPreviewAction, (state, { payload }) => {
      state.previewBasketData = payload.data;
      state.fastPreviewBasketData = Object.fromEntries(
        payload.data.map((line) => [getProductIdWithoutPrefix(line.id), line.quantitySetByUser]),
      );
    })
    .addCase(actions.savePendingBasketItemAction, assign('pendingItemToAdd'))
    .addCase(actions.removePendingBasketItemAction, (state) => {
      state.pendingItemToAdd = undefined;
    })
    .addCase(actions.clearLocalBasketAction, () => emptyBasket),
);

const noAccessTrade: { accessTradeClickId: string | null } = { accessTradeClickId: null };

const accessTrade = createReducer(noAccessTrade, (builder) =>
  builder
    .addCase(actions.setAccessTradeClickIdAction, (_, { payload: { accessTradeClickId } }) => ({
      accessTradeClickId,
    }))
    .addCase(actions.clearAccessTradeClickIdAction, () => noAccessTrade),
);

const noClickId: ClickId = { clickId: null, clickIdSource: null };

const clickId = createReducer(noClickId, (builder) =>
  builder
    .addCase(actions.setClickIdAction, (_, { payload }) => payload)
    .addCase(actions.clearClickIdAction, () => noClickId),
);

export const basketReducer = combineReducers({ localBasket, accessTrade, clickId });

const noStock: StockReservation = {
  reservationStatus: null,
  reservationId: null,
  lookupResponse: [],
  error: null,
};

export const stockReducer = createReducer(noStock, (builder) =>
  builder
    .addCase(actions.setStockReservationAction, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(actions.removeStockReservationAction, () => noStock)
    .addCase(clearAccountDataAction, () => noStock),
);

const noSlot: { id?: string } = {};

export const slotReservationReducer = createReducer(noSlot, (builder) =>
  builder
    .addCase(actions.setSlotReservationAction, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(actions.removeSlotReservationAction, () => noSlot)
    .addCase(clearAccountDataAction, () => noSlot),
);

const noVoucher: VoucherState = { error: '' };

export const voucherReducer = createReducer(noVoucher, (builder) =>
  builder
    .addCase(actions.setVoucherErrorAction, assign('error'))
    .addCase(clearAccountDataAction, () => noVoucher),
);
