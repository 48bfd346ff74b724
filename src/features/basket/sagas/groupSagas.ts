import { call, put, select } from 'typed-redux-saga';
import {
  BC_APP_BULK_UPDATE_FAV_ODR_HISTORY,
  BC_RESTRICT_BASKET_SIZE,
  REDUCE_GET_BASKET_ACTION,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getProductIdWithoutPrefix } from '@/configuration/utilities/productIds';
import { selectAccountCustomerId } from '@/features/account/selectors';
import {
  type addBasketItemsAction,
  type addBasketItemsActionV2,
  getBasketV5Action,
  updateBasketItemsAction,
  updateBasketV4Action,
  writeBasketPreviewAction,
} from '../actions';
import { fetchPreview } from '../api';
import { getBasketItemsLimit } from '../basketUtils/totals';
import { UpdateBasketItemErrorTypes } from '../constants';
import { mappingErrorTypeToMessage, showBasketMessage, showUpdateFailure } from '../messages';
import { selectStoredBasket } from '../selectors';
import type { BasketItemInput, BasketProduct, ServiceBasket } from '../types';
import { load, whileLoading } from './loadSagas';
import { mapBasket, previewIn, quantityIn, quantityLimitAction, sendLine } from './steps';
import { inTurn } from './turns';

type Group = ReturnType<typeof addBasketItemsActionV2>['payload'];

const { ITEMS_MORE_THAN_THRESHOLD, QUANTITY_MORE_THAN_MAX_ALLOWED } = UpdateBasketItemErrorTypes;

/** What is sent replaces the basket, so it must start from what the service holds now. */
function* readPreview() {
  try {
    const preview = yield* load(fetchPreview);
    yield* put(writeBasketPreviewAction({ data: preview }));
    return preview;
  } catch (failure) {
    showUpdateFailure();
    throw failure;
  }
}

/** The whole basket, old lines first. */
function merged(preview: readonly BasketProduct[], added: readonly BasketItemInput[]): BasketItemInput[] {
  const quantities = new Map<string, number>();
  const held = preview.map(({ id, quantitySetByUser }) => ({
    productId: id,
    quantity: quantitySetByUser ?? 0,
  }));
  for (const { productId, quantity } of [...held, ...added]) {
    const id = getProductIdWithoutPrefix(productId);
    quantities.set(id, (quantities.get(id) ?? 0) + quantity);
  }
  return [...quantities].map(([productId, quantity]) => ({ productId, quantity }));
}

/** The last group that was not seen to arrive whole, and the basket that it was to make. */
let unfinished: { key: string; wanted: BasketItemInput[] } | undefined;

/** `merged`, except that a second try leaves out the lines that the first one got through. */
function* plan(
  preview: readonly BasketProduct[],
  items: readonly BasketItemInput[],
  earlier: typeof unfinished,
) {
  const key = JSON.stringify([yield* select(selectAccountCustomerId), items]);
  const arrived = (earlier?.key === key ? earlier.wanted : [])
    .filter(({ productId, quantity }) => quantityIn(preview, productId) === quantity)
    .map(({ productId }) => productId);
  const missing = items.filter(({ productId }) => !arrived.includes(getProductIdWithoutPrefix(productId)));
  unfinished = { key, wanted: merged(preview, missing) };
  return unfinished.wanted;
}

export function* addBasketItemsSaga({ payload }: ReturnType<typeof addBasketItemsAction>) {
  const added = payload.map(({ productDetails, quantity }) => ({ productId: productDetails.id, quantity }));
  yield* put(
    updateBasketItemsAction({ basketItemInput: merged(yield* readPreview(), added), cacheResponse: true }),
  );
}

function* showRefusal(code: string, accepted: number) {
  const { mappedUnavailableItems } = (yield* select(selectStoredBasket)).basket;
  showUpdateFailure(mappingErrorTypeToMessage(code, accepted + mappedUnavailableItems.length));
}

function* sendOrTell(line: BasketItemInput) {
  try {
    return yield* sendLine({ basketLineItem: line, withBasketPreview: true });
  } catch (failure) {
    showUpdateFailure();
    throw failure;
  }
}

/** Stops at the first line that the service refuses. A line that it caps counts as accepted. */
function* sendOneByOne(lines: readonly BasketItemInput[]) {
  const run = { isRefused: false, isLimited: false };
  let preview: BasketProduct[] | undefined;
  let basket: ServiceBasket | undefined;
  for (const [accepted, line] of lines.entries()) {
    const answer = yield* sendOrTell(line);
    const answered = previewIn(answer);
    if (answered?.length) preview = answered;
    basket = answer.data?.basket ?? basket;
    const code = answer.error?.code;
    if (code === QUANTITY_MORE_THAN_MAX_ALLOWED) {
      yield* put(quantityLimitAction(line.productId, answer));
      run.isLimited = true;
    } else if (code) {
      yield* showRefusal(code, accepted);
      run.isRefused = true;
      break;
    }
  }
  return { ...run, preview, basket };
}

function* addOneByOne(
  lines: readonly BasketItemInput[],
  { onSuccess, onError, onSomeProductLimited }: Group,
) {
  const { isRefused, isLimited, preview, basket } = yield* sendOneByOne(lines);
  (isRefused ? onError : onSuccess)?.();
  if (isLimited) onSomeProductLimited?.();
  if (preview) yield* put(writeBasketPreviewAction({ data: preview }));
  if (getFeatureToggle(REDUCE_GET_BASKET_ACTION)) yield* mapBasket(basket);
  return Boolean(preview || basket);
}

function* addGroup(group: Group) {
  const { items, onError } = group;
  function onSuccess() {
    unfinished = undefined;
    group.onSuccess?.();
  }
  // As it stood at the press: the read waits for a first try that is still on its way.
  const earlier = unfinished;
  const preview = yield* readPreview();
  if (getFeatureToggle(BC_RESTRICT_BASKET_SIZE) && preview.length + items.length > getBasketItemsLimit()) {
    const message = mappingErrorTypeToMessage(ITEMS_MORE_THAN_THRESHOLD, preview.length);
    showBasketMessage('danger', message);
    throw new Error(message);
  }

  const basketItemInput = yield* plan(preview, items, earlier);
  const isBulk = getFeatureToggle(BC_APP_BULK_UPDATE_FAV_ODR_HISTORY);
  if (isBulk) yield* put(updateBasketV4Action({ basketItemInput, onComplete: onSuccess, onError }));
  const isAnswered = !isBulk && (yield* inTurn(() => addOneByOne(basketItemInput, { ...group, onSuccess })));
  if (!isAnswered && !getFeatureToggle(REDUCE_GET_BASKET_ACTION)) yield* put(getBasketV5Action());
}

export function* addBasketItemsSagaV2({ payload }: ReturnType<typeof addBasketItemsActionV2>) {
  try {
    yield* call(whileLoading, () => addGroup(payload));
  } catch (failure) {
    if (!payload.onError) throw failure;
    payload.onError();
  }
}
