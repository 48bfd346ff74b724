import { put, select } from 'typed-redux-saga';
import { SHOW_ESTIMATED_POINTS_FEATURE_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getCurrencySymbol } from '@/core/money';
import { checkAppErrorAction, setLoadingAction, setLoadingPageSourceAction } from '@/features/app/actions';
import { setLoyaltyPointsAction } from '@/features/loyalty/actions';
import { setPriceLoadingAction } from '@/features/product/actions';
import { translator } from '@/localisation/translator';
import { ModulePageType } from '@/tracking/pages';
import {
  getBasketV5PreviewAction,
  setVoucherErrorAction,
  updateBasketSuccessAction,
  type updateBasketV4Action,
  writeBasketAction,
} from '../actions';
import { mapBasketData } from '../mapping';
import { showBasketMessage } from '../messages';
import { selectBasketStanding, selectStoredBasket } from '../selectors';
import { shopperOf } from '../shopper';
import type { Basket, BasketItemsUpdate, ServiceBasket } from '../types';
import { getVoucherValidationDetailedState, isPointsVoucher } from '../vouchers';
import { linesOf, lowering, readHeldBasket, replaceBasket } from './replaceBasket';
import { change, changeOrTell, reloadAction } from './steps';

type VoucherUpdate = ReturnType<typeof updateBasketV4Action>['payload'];

export function* storedBasket() {
  return (yield* select(selectStoredBasket)).basket;
}

const isPointsRequest = ({ voucherId, loyaltyPoints }: VoucherUpdate) =>
  isPointsVoucher(voucherId) || typeof loyaltyPoints === 'number';

function* showRefusal(
  request: VoucherUpdate,
  error: NonNullable<Basket['error']>,
  { prices, minimumSpend }: ServiceBasket,
) {
  // The text shows this figure as it is, so the subtraction's rounding noise must go.
  const remaining = Number(((prices?.totalDisplayPricePostVoucher ?? 0) - (minimumSpend ?? 0)).toFixed(2));
  const { UIerrorMessage } = getVoucherValidationDetailedState(
    error,
    request.voucherId ?? '',
    true,
    remaining,
  );
  if (!UIerrorMessage) return;
  showBasketMessage('danger', isPointsRequest(request) ? UIerrorMessage : error.message);
  if (isPointsRequest(request)) yield* put(setVoucherErrorAction(UIerrorMessage));
}

function successText(request: VoucherUpdate, before: Basket, { prices }: ServiceBasket) {
  if (isPointsRequest(request)) return translator.t('points.message.pointsRedeeemed');
  if (request.voucherId) {
    const amount = `${(prices?.roundedVoucherDiscountAmount ?? 0).toFixed(2)} ${getCurrencySymbol(before.priceUnit)}`;
    return translator.t('voucher.message.voucherApplied', {
      voucherName: request.voucherId.toUpperCase(),
      amount,
    });
  }
  if (isPointsVoucher(before.voucherId)) return translator.t('points.message.pointsDeleted');
  return translator.t('voucher.message.voucherDeleted', { voucherName: before.voucherId.toUpperCase() });
}

/** Whether the service took it. */
function* applyUpdate(request: VoucherUpdate) {
  const { basketItemInput, loyaltyPoints } = request;
  const voucherId = request.voucherId ?? '';
  const held = yield* readHeldBasket();
  const before = mapBasketData(held).basket;
  const { accessTradeClickId } = yield* select(shopperOf);
  const updated = yield* replaceBasket(held, {
    lines: basketItemInput,
    voucherId,
    loyaltyPoints,
    accessTradeClickId,
  });
  if (!updated) return false;
  if (updated.availableLoyaltyPoints) yield* put(setLoyaltyPointsAction(updated.availableLoyaltyPoints));
  if (updated.error?.hasError) {
    yield* showRefusal(request, updated.error, updated);
    return false;
  }

  yield* put(writeBasketAction({ data: mapBasketData(updated) }));
  const isSameVoucher = voucherId.toUpperCase() === (before.voucherId ?? '').toUpperCase();
  if (!isSameVoucher || typeof loyaltyPoints === 'number') {
    showBasketMessage('success', successText(request, before, updated));
    request.onApplicate?.();
  }
  yield* put(getBasketV5PreviewAction());
  return true;
}

/** Puts a voucher or points on the basket or takes them off, and tells the customer how that went. */
export function* updateBasketV4Saga({ payload }: ReturnType<typeof updateBasketV4Action>) {
  try {
    yield* put(setLoadingAction(true));
    return yield* changeOrTell(() => applyUpdate(payload));
  } finally {
    yield* put(setLoadingAction(false));
  }
}

type QuietUpdate = Partial<Omit<BasketItemsUpdate, 'onFinally'>> & {
  /** Absent: the voucher or the points stay. */
  voucherId?: string;
};

function* sendQuietly({ basketItemInput = [], isCut, voucherId, cacheResponse }: QuietUpdate) {
  const held = yield* readHeldBasket();
  const lines = isCut ? lowering(linesOf(held), basketItemInput) : basketItemInput;
  const fields = {
    lines,
    isShowEstimatedPointsEnabled: getFeatureToggle(SHOW_ESTIMATED_POINTS_FEATURE_FLAG),
  };
  const noReduction = { voucherId: '', loyaltyPoints: undefined };
  let updated = yield* replaceBasket(held, {
    ...fields,
    ...(voucherId === '' ? noReduction : voucherId && { voucherId }),
  });
  // The goods no longer carry the voucher that stood there. It must not hold up their change.
  if (updated?.error?.hasError && voucherId === undefined)
    updated = yield* replaceBasket(held, { ...fields, ...noReduction });
  yield* put(updateBasketSuccessAction());
  if (!updated || !cacheResponse) return;
  yield* put(writeBasketAction({ data: mapBasketData(updated, yield* storedBasket()) }));
  yield* put(getBasketV5PreviewAction());
}

/** A step for other sagas: changes the whole basket without a message, and never throws. Not for use within a turn. */
export function* updateBasketSaga(update: QuietUpdate) {
  try {
    yield* change(() => sendQuietly(update), undefined, 2);
    return true;
  } catch (failure) {
    yield* put(checkAppErrorAction(failure));
    return false;
  } finally {
    yield* put(setPriceLoadingAction(false));
  }
}

export function* updateBasketItemsSaga({ payload }: { payload: BasketItemsUpdate }) {
  const { removeVoucherAndPoints, ...update } = payload;
  yield* put(setLoadingPageSourceAction(ModulePageType.ProductQuantityIncrement));
  const isUnread = (yield* select(selectBasketStanding)) !== 'loaded';
  const isDone = yield* updateBasketSaga({ ...update, ...(removeVoucherAndPoints && { voucherId: '' }) });
  if (isUnread && !update.cacheResponse) yield* put(reloadAction());
  return isDone;
}
