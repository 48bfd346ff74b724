import { put, select } from 'typed-redux-saga';
import { sendAndCheck } from '@/clients/lostReply';
import { BC_ENABLE_BASKET_LIGHT, REDUCE_GET_BASKET_ACTION } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getProductIdWithoutPrefix } from '@/configuration/utilities/productIds';
import { checkAppErrorAction } from '@/features/app/actions';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import { setProductQuantityLimitItem } from '@/features/product/actions';
import {
  getBasketV5Action,
  getBasketV5PreviewAction,
  rereadBasketAction,
  writeBasketAction,
} from '../actions';
import {
  calculateBasket,
  fetchBasket,
  fetchPreview,
  type LineAnswer,
  type LineRequest,
  updateBasketItemV5,
  updateBasketPreview,
} from '../api';
import { UpdateBasketItemErrorTypes } from '../constants';
import { mapBasketData } from '../mapping';
import { type Shopper, shopperOf } from '../shopper';
import type { BasketItemInput, BasketProduct, ServiceBasket } from '../types';
import { noteChangedLine } from './turns';

/** The light basket keeps only the preview up to date; its prices are calculated on demand. */
export const isLightBasket = () => getFeatureToggle(BC_ENABLE_BASKET_LIGHT);

export const quantityIn = (products: readonly BasketProduct[], productId: string) =>
  products.find(({ id }) => getProductIdWithoutPrefix(id) === getProductIdWithoutPrefix(productId))
    ?.quantitySetByUser ?? 0;

const holds = (products: readonly BasketProduct[], lines: readonly BasketItemInput[]) =>
  lines.every(({ productId, quantity }) => quantityIn(products, productId) === quantity);

export const holdsLines = (basket: ServiceBasket, lines: readonly BasketItemInput[]) =>
  holds([...(basket.basketItems ?? []), ...(basket.unavailableItems ?? [])], lines);

/** A read for the turn whose reply was lost. The usual ones would wait for that turn's end. */
export function* basketReader(shopper: Shopper) {
  const card = yield* select(selectDefaultTovakMemberCard);
  return () => (isLightBasket() ? calculateBasket(shopper, card) : fetchBasket(shopper));
}

/**
 * `sendAndCheck`, after which the basket shown is true also where nobody could tell whether the change was made.
 * A refused voucher or quantity is an answer, not a failure; what else is refused may be about a basket that has changed.
 */
export function* sendChange<Result>(change: Parameters<typeof sendAndCheck<Result>>[0]) {
  try {
    return yield* sendAndCheck(change);
  } catch (failure) {
    yield* put(rereadBasketAction());
    throw failure;
  }
}

async function findLineAnswer(request: LineRequest): Promise<LineAnswer | undefined> {
  const basketItems = await fetchPreview(request);
  if (!holds(basketItems, [request.basketLineItem])) return undefined;
  if (isLightBasket()) return { data: { basketItems } };
  return {
    data: { basketPreview: { basketItems }, basket: request.withBasket ? await fetchBasket(request) : null },
  };
}

export function* sendLine(line: Omit<LineRequest, keyof Shopper>) {
  const request = { ...(yield* select(shopperOf)), ...line };
  const answer = yield* sendChange({
    send: () => (isLightBasket() ? updateBasketPreview : updateBasketItemV5)(request),
    find: () => findLineAnswer(request),
  });
  const { code, remainingQuantity } = answer.error ?? {};
  if (!code) noteChangedLine(line.basketLineItem);
  else if (
    code === UpdateBasketItemErrorTypes.QUANTITY_MORE_THAN_MAX_ALLOWED &&
    Number(remainingQuantity) > 0
  )
    noteChangedLine({ ...line.basketLineItem, quantity: Number(remainingQuantity) });
  return answer;
}

export const previewIn = ({ data }: LineAnswer) =>
  (isLightBasket() ? data : data?.basketPreview)?.basketItems;

/** Stores a basket of the service. One that can't be read is reported and changes nothing. */
export function* mapBasket(sent: ServiceBasket | null | undefined) {
  try {
    if (sent) yield* put(writeBasketAction({ data: mapBasketData(sent) }));
  } catch (failure) {
    yield* put(checkAppErrorAction(failure));
  }
}

export const reloadAction = () => (isLightBasket() ? getBasketV5PreviewAction() : getBasketV5Action());

export function* reloadUnlessAnswered({ data }: LineAnswer) {
  if (!getFeatureToggle(REDUCE_GET_BASKET_ACTION) && !data?.basketPreview) yield* put(reloadAction());
}

export const quantityLimitAction = (productId: string, { error }: LineAnswer) =>
  setProductQuantityLimitItem({ productId, maxQuantityAllowed: Number(error?.remainingQuantity) });
