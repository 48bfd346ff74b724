import { combineReducers, createReducer, original } from '@reduxjs/toolkit';
import { getProductIdWithoutPrefix } from '@/configuration/utilities/productIds';
import { assign } from '@/core/assign';
import { withUnchanged } from '@/core/withUnchanged';
import { clearAccountDataAction } from '@/features/account/actions';
import * as actions from './actions';
import { defaultBasket } from './defaultBasket';
import type { ClickId, LocalBasket, StockReservation, VoucherState } from './types';

const emptyBasket: LocalBasket = { data: defaultBasket, previewBasketData: [], fastPreviewBasketData: {} };

const localBasket = createReducer(emptyBasket, (builder) =>
  builder
    .addCase(actions.writeBasketAction, (state, { payload }) => {
      const { basket } = payload.data;
      const items = withUnchanged(basket.items, original(state)?.data.basket.items, (line) => line.variantId);
      state.data = { basket: { ...basket, items } };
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
