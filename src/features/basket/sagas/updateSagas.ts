import { put, select } from 'typed-redux-saga';
import {
  ENABLE_ADVANCED_PROMOTION,
  SHOW_ESTIMATED_POINTS_FEATURE_FLAG,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getCurrencySymbol } from '@/configuration/utilities/money';
import { getProductIdWithoutPrefix } from '@/configuration/utilities/productIds';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { checkAppErrorAction, setLoadingAction, setLoadingPageSourceAction } from '@/features/app/actions';
import { requestCheckoutAction } from '@/features/checkout/actions';
import { setLoyaltyPointsAction } from '@/features/loyalty/actions';
import { setPriceLoadingAction } from '@/features/product/actions';
import { translator } from '@/localisation/translator';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { ModulePageType } from '@/tracking/pages';
import {
  getBasketV5PreviewAction,
  setVoucherErrorAction,
  updateBasketItemsAction,
  updateBasketSuccessAction,
  type updateBasketV4Action,
  writeBasketAction,
} from '../actions';
import { updateWholeBasket, type WholeBasketUpdate } from '../api';
import { mapBasketItemsToInput } from '../basketUtils/conversions';
import { filterAvailableProducts, filterUnavailableProducts } from '../basketUtils/filters';
import { defaultBasket } from '../defaultBasket';
import { getBasketCalculationData, mapBasketData } from '../mapping';
import { showBasketMessage } from '../messages';
import { selectStoredBasket } from '../selectors';
import { type Shopper, shopperOf } from '../shopper';
import type { Basket, BasketItemInput, BasketItemsUpdate, ServiceBasket } from '../types';
import { getVoucherValidationDetailedState, isPointsVoucher } from '../vouchers';
import { basketReader, holdsLines, reloadAction, sendChange } from './steps';
import { inTurnAfterChanges } from './turns';

type VoucherUpdate = ReturnType<typeof updateBasketV4Action>['payload'];

function* storedBasket() {
  return (yield* select(selectStoredBasket)).basket;
}

type Lines = readonly BasketItemInput[];

/** The service drops what an update doesn't name: also the unavailable lines, and what was changed ahead of it. */
function wholeBasket(lines: Lines, changes: Lines, basket: Basket) {
  const idOf = ({ productId }: BasketItemInput) => getProductIdWithoutPrefix(productId);
  const all = mapBasketItemsToInput([...lines, ...basket.mappedUnavailableItems, ...changes]);
  const ids = all.map(idOf);
  return all
    .filter((line, index) => ids.indexOf(idOf(line)) === index)
    .map((line) => changes.find((change) => idOf(change) === idOf(line)) ?? line);
}

function isDone(basket: ServiceBasket, { basketItems, voucherId, loyaltyPoints }: WholeBasketUpdate) {
  const hasReduction = loyaltyPoints
    ? basket.loyaltyPoints === loyaltyPoints
    : (basket.voucherId ?? '').toUpperCase() === voucherId.toUpperCase();
  return hasReduction && holdsLines(basket, basketItems);
}

function* sendWholeBasket(shopper: Shopper, update: WholeBasketUpdate) {
  const read = yield* basketReader(shopper);
  return yield* sendChange({
    send: () => updateWholeBasket(shopper, update),
    find: () => read().then((basket) => (isDone(basket, update) ? basket : undefined)),
  });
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

function* applyUpdate(request: VoucherUpdate, changes: Lines) {
  const { basketItemInput = [], loyaltyPoints, onApplicate } = request;
  const voucherId = request.voucherId ?? '';
  const shopper = yield* select(shopperOf);
  const before = yield* storedBasket();
  const updated = yield* sendWholeBasket(shopper, {
    basketItems: wholeBasket(basketItemInput, changes, before),
    voucherId,
    loyaltyPoints,
    isEnableAdvancedPromotion: true,
    accessTradeClickId: shopper.accessTradeClickId,
  });
  if (!updated) return request.onError?.();
  if (updated.availableLoyaltyPoints) yield* put(setLoyaltyPointsAction(updated.availableLoyaltyPoints));
  if (updated.error?.hasError) {
    yield* showRefusal(request, updated.error, updated);
    return request.onError?.();
  }

  yield* put(writeBasketAction({ data: mapBasketData(updated) }));
  if (voucherId !== (before.voucherId ?? '') || typeof loyaltyPoints === 'number') {
    showBasketMessage('success', successText(request, before, updated));
    if (onApplicate) setTimeout(onApplicate, 1);
  }
  request.onComplete?.();
  yield* put(getBasketV5PreviewAction());
}

/** Sends the whole basket with a voucher or points, and tells the customer how that went. */
export function* updateBasketV4Saga({ payload }: ReturnType<typeof updateBasketV4Action>) {
  try {
    yield* put(setLoadingAction(true));
    yield* inTurnAfterChanges((changes) => applyUpdate(payload, changes));
  } catch (failure) {
    payload.onError?.();
    yield* put(checkAppErrorAction(failure));
  } finally {
    yield* put(setLoadingAction(false));
  }
}

type QuietUpdate = {
  accessToken?: string | null;
  voucherCode: string;
  basketItems: BasketItemInput[];
  cacheResponse?: boolean;
};

function* sendQuietly({ accessToken, voucherCode, basketItems, cacheResponse }: QuietUpdate, changes: Lines) {
  const shopper = { ...(yield* select(shopperOf)), accessToken: accessToken ?? '' };
  const updated = yield* sendWholeBasket(shopper, {
    basketItems: wholeBasket(basketItems, changes, yield* storedBasket()),
    voucherId: voucherCode,
    isEnableAdvancedPromotion: getFeatureToggle(ENABLE_ADVANCED_PROMOTION),
    isShowEstimatedPointsEnabled: getFeatureToggle(SHOW_ESTIMATED_POINTS_FEATURE_FLAG),
  });
  yield* put(updateBasketSuccessAction());
  if (updated && cacheResponse)
    yield* put(writeBasketAction({ data: mapBasketData(updated, yield* storedBasket()) }));
}

/** A step for other sagas: sends the whole basket without a message, and never throws. Not for use within a turn. */
export function* updateBasketSaga(update: QuietUpdate) {
  try {
    yield* inTurnAfterChanges((changes) => sendQuietly(update, changes));
  } catch (failure) {
    yield* put(checkAppErrorAction(failure));
  }
  yield* put(setPriceLoadingAction(false));
}

export function* updateBasketItemsSaga({ payload }: { payload: BasketItemsUpdate }) {
  try {
    yield* put(setLoadingPageSourceAction(ModulePageType.ProductQuantityIncrement));
    const before = yield* storedBasket();
    yield* updateBasketSaga({
      accessToken: yield* select(selectAccountAccessToken),
      voucherCode: payload.removeVoucherAndPoints ? '' : (before.voucherId ?? ''),
      basketItems: payload.basketItemInput,
      cacheResponse: payload.cacheResponse,
    });
    if (JSON.stringify(before) === JSON.stringify(defaultBasket.basket)) yield* put(reloadAction());
  } finally {
    payload.onFinally?.();
  }
}

/** Drops the lines that can't be bought and goes on to checkout. */
export function* removeUnavailableItemsSaga() {
  yield* put(setLoadingAction(true));
  const basket = yield* storedBasket();
  const items = filterAvailableProducts(basket.items);
  const dropped = filterUnavailableProducts(basket.items).map(({ productId }) => ({
    productId,
    quantity: 0,
  }));
  yield* put(
    writeBasketAction({ data: { basket: { ...basket, items, ...getBasketCalculationData(items, basket) } } }),
  );
  yield* put(
    updateBasketItemsAction({
      basketItemInput: [...dropped, ...mapBasketItemsToInput(items)],
      cacheResponse: false,
    }),
  );
  if (yield* select(selectAccountAccessToken)) yield* put(requestCheckoutAction({ isOnAuthorised: false }));
  else navigate(Routes.NoAccount);
  yield* put(setLoadingAction(false));
}
