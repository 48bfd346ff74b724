import { createAction } from '@reduxjs/toolkit';
import { answering } from '@/core/callbacks';
import type {
  CheckoutCallbacks,
  CheckoutRequest,
  CheckoutStart,
  CheckoutState,
  DirectCheckoutRequest,
  Purchase,
} from './types';

export const setCheckoutAction = createAction<Omit<CheckoutState, 'loading'>>('SET_CHECKOUT_ACTION');
export const resetCheckoutAction = createAction('RESET_CHECKOUT_ACTION');
export const orderPlacedAction = createAction<{ orderId: string; purchase: Purchase }>('ORDER_PLACED_ACTION');
export const setCheckoutLoadingAction = createAction<boolean>('SET_CHECKOUT_LOADING_ACTION');
export const requestCheckoutAction = createAction<CheckoutRequest>('REQUEST_CHECKOUT_ACTION');
export const requestCheckoutSuccessAction = createAction<CheckoutRequest>('REQUEST_CHECKOUT_SUCCESS_ACTION');
export const startCheckoutProcessAction = createAction<CheckoutStart>('START_PROCESS_ACTION');
/** Despite its type string, this creates the checkout of the whole basket. */
export const createCheckoutV2Action = answering(
  createAction<CheckoutRequest & CheckoutCallbacks>('CREATE_DIRECT_CHECKOUT_V2_ACTION'),
  ({ onCreatedCheckout, onError }, isDone, reference?: string) =>
    isDone ? onCreatedCheckout?.(reference ?? '') : onError?.(true),
);
export const createDirectCheckoutAction = answering(
  createAction<DirectCheckoutRequest>('CREATE_DIRECT_CHECKOUT_ACTION'),
  ({ onSuccess, onError }, isDone) => (isDone ? onSuccess : onError)?.(),
);
