import { call, put, select } from 'typed-redux-saga';
import { sendAndCheck } from '@/clients/lostReply';
import { BC_ENABLE_BASKET_LIGHT, REDUCE_GET_BASKET_ACTION } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { TookTooLong } from '@/core/changes';
import { createMark } from '@/core/createMark';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { showText } from '@/design/flashMessage/outcomeMessages';
import { checkAppErrorAction, setBasketLoadingAction } from '@/features/app/actions';
import { selectMemberCardForCheckout } from '@/features/loyalty/selectors';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import type { TovakMembership } from '@/features/membership/types';
import { setProductQuantityLimitItem } from '@/features/product/actions';
import {
  getBasketV5Action,
  getBasketV5PreviewAction,
  rereadBasketAction,
  setBasketPreviewStandingAction,
  writeBasketAction,
  writeBasketPreviewAction,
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
import { basketChanges } from '../changes';
import { mapBasketData } from '../mapping';
import { showUpdateFailure } from '../messages';
import { selectBasketPreview, selectIsPreviewLoaded } from '../selectors';
import { type Shopper, shopperOf } from '../shopper';
import type { BasketItemInput, BasketProduct, ServiceBasket } from '../types';

/** The light basket keeps only the preview up to date; its prices are calculated on demand. */
export const isLightBasket = () => getFeatureToggle(BC_ENABLE_BASKET_LIGHT);

export const whileLoading = createMark(setBasketLoadingAction);

/** The preview learns of this change only when it is read. The next one in the queue must not start from the old one. */
export function* doubtPreview() {
  yield* put(setBasketPreviewStandingAction('unasked'));
}

/**
 * A change in its turn. One that failed may have been made all the same (its reply was lost, or it came through in part),
 * so the basket is then read until the service answers.
 */
export function* change<Result>(work: () => Generator<unknown, Result>, key?: string, requests?: number) {
  try {
    return yield* basketChanges.inTurn(work, key, requests);
  } catch (failure) {
    yield* doubtPreview();
    yield* put(rereadBasketAction());
    throw failure;
  }
}

/** `change` for work that tells its own failures: what it can't tell is that nobody has answered in time. */
export function* changeOrTell<Result>(work: () => Generator<unknown, Result>, requests?: number) {
  try {
    return yield* change(work, undefined, requests);
  } catch (failure) {
    if (failure instanceof TookTooLong) showText('warning', 'global.message.notConfirmed');
    throw failure;
  }
}

export const quantityIn = (products: readonly BasketProduct[], productId: string) =>
  products.find(({ id }) => getProductIdWithoutPrefix(id) === getProductIdWithoutPrefix(productId))
    ?.quantitySetByUser ?? 0;

const holds = (products: readonly BasketProduct[], lines: readonly BasketItemInput[]) =>
  lines.every(({ productId, quantity }) => quantityIn(products, productId) === quantity);

export const holdsLines = (basket: ServiceBasket, lines: readonly BasketItemInput[]) =>
  holds([...(basket.basketItems ?? []), ...(basket.unavailableItems ?? [])], lines);

/** The card that pays with its points. */
export function* payingCard() {
  return (yield* select(selectMemberCardForCheckout)) ?? (yield* select(selectDefaultTovakMemberCard));
}

export const readRecord = (shopper: Shopper, card?: TovakMembership) =>
  isLightBasket() ? calculateBasket(shopper, card) : fetchBasket(shopper);

/** A read for a change in its turn. The usual ones would wait for that turn's end. */
export function* basketReader(shopper: Shopper) {
  const card = yield* payingCard();
  return () => readRecord(shopper, card);
}

/** What a change starts from. Without it nothing is sent, and the customer is told. */
export function* readOrTell<Reply>(read: () => Promise<Reply>) {
  try {
    return (yield* call(read)) as Reply;
  } catch (failure) {
    showUpdateFailure();
    throw failure;
  }
}

/** The preview, read first where it is not known yet: an unread basket is no empty one. For a change in its turn. */
export function* knownPreview() {
  if (!(yield* select(selectIsPreviewLoaded))) {
    const shopper = yield* select(shopperOf);
    yield* put(writeBasketPreviewAction({ data: yield* call(fetchPreview, shopper) }));
  }
  return yield* select(selectBasketPreview);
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
  return yield* sendAndCheck({
    send: () => (isLightBasket() ? updateBasketPreview : updateBasketItemV5)(request),
    find: () => findLineAnswer(request),
  });
}

export const previewIn = ({ data }: LineAnswer) =>
  (isLightBasket() ? data : data?.basketPreview)?.basketItems;

/** Stores a basket of the service. One that can't be read is reported and changes nothing. */
export function* mapBasket(sent: ServiceBasket | null | undefined) {
  try {
    if (sent?.basketItems) yield* put(writeBasketAction({ data: mapBasketData(sent) }));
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
