import type { Dispatch } from '@reduxjs/toolkit';
import type { RootState } from '@/core/storeHooks';
import type { ProductContract } from '@/features/product/types';
import type { Fields } from '@/features/webView/messages';
import type { TBasketEventMessage } from './protocol';

/** The state and data of the app when a message arrives. */
export type Arrival = {
  dispatch: Dispatch;
  state: RootState;
  directCheckoutProduct?: ProductContract;
  directCheckoutQuantity?: number;
};
export type Handler = (message: Fields, arrival: Arrival) => unknown;
export type Handlers = Partial<Record<TBasketEventMessage, Handler>>;
