import { put, select } from 'typed-redux-saga';
import {
  BC_APP_BULK_UPDATE_FAV_ODR_HISTORY,
  BC_RESTRICT_BASKET_SIZE,
  REDUCE_GET_BASKET_ACTION,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import {
  type addBasketItemsAction,
  type addBasketItemsActionV2,
  getBasketV5Action,
  getBasketV5PreviewAction,
  setUnfinishedGroupAction,
  writeBasketPreviewAction,
} from '../actions';
import { getBasketItemsLimit } from '../basketUtils/totals';
import { UpdateBasketItemErrorTypes } from '../constants';
import { mappingErrorTypeToMessage, showBasketMessage, showUpdateFailure } from '../messages';
import { selectStoredBasket, selectUnfinishedGroup } from '../selectors';
import type { BasketItemInput, BasketProduct, ServiceBasket } from '../types';
import { linesOf, readHeldBasket, replaceBasket } from './replaceBasket';
import { changeOrTell, mapBasket, previewIn, quantityLimitAction, sendLine, whileLoading } from './steps';

type Group = ReturnType<typeof addBasketItemsActionV2>['payload'];

const { ITEMS_MORE_THAN_THRESHOLD, QUANTITY_MORE_THAN_MAX_ALLOWED } = UpdateBasketItemErrorTypes;

/** The quantities that the lines come to with the added ones. */
function summed(held: readonly BasketItemInput[], added: readonly BasketItemInput[]): BasketItemInput[] {
  const quantities = new Map<string, number>();
  for (const { productId, quantity } of [...held, ...added]) {
    const id = getProductIdWithoutPrefix(productId);
    quantities.set(id, (quantities.get(id) ?? 0) + quantity);
  }
  return [...quantities].map(([productId, quantity]) => ({ productId, quantity }));
}

const quantityOf = (lines: readonly BasketItemInput[], bareId: string) =>
  lines.find(({ productId }) => productId === bareId)?.quantity;

/**
 * What the products of a group come to with it. A second try leaves out those that the first one got through: it may have
 * arrived whole or in part without having been seen to.
 */
export function* planGroup(held: readonly BasketItemInput[], items: readonly BasketItemInput[], name = '') {
  const key = JSON.stringify([name, items]);
  const earlier = yield* select(selectUnfinishedGroup);
  const arrived = (earlier?.key === key ? earlier.wanted : []).filter(
    (line) => quantityOf(held, line.productId) === line.quantity,
  );
  const ids = items.map(({ productId }) => getProductIdWithoutPrefix(productId));
  const missing = items.filter((_, index) => !arrived.some(({ productId }) => productId === ids[index]));
  const wanted = summed(held, missing).filter(({ productId }) => ids.includes(productId));
  yield* put(setUnfinishedGroupAction({ key, wanted }));
  return { key, wanted };
}

function* addAtOnce(held: ServiceBasket, lines: readonly BasketItemInput[]) {
  const updated = yield* replaceBasket(held, { lines });
  const isAdded = Boolean(updated && !updated.error?.hasError);
  if (isAdded) yield* mapBasket(updated);
  else showUpdateFailure(updated?.error?.message);
  yield* put(getBasketV5PreviewAction());
  return { isAdded, isLimited: false };
}

export function* addBasketItemsSaga({ payload }: ReturnType<typeof addBasketItemsAction>) {
  const added = payload.map(({ productDetails, quantity }) => ({ productId: productDetails.id, quantity }));
  return yield* changeOrTell(function* () {
    const held = yield* readHeldBasket();
    return (yield* addAtOnce(held, summed(linesOf(held), added))).isAdded;
  }, 2);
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

function* addOneByOne(lines: readonly BasketItemInput[]) {
  const { isRefused, isLimited, preview, basket } = yield* sendOneByOne(lines);
  if (preview) yield* put(writeBasketPreviewAction({ data: preview }));
  if (getFeatureToggle(REDUCE_GET_BASKET_ACTION)) yield* mapBasket(basket);
  else if (!preview && !basket) yield* put(getBasketV5Action());
  return { isAdded: !isRefused, isLimited };
}

function* addGroup({ items, onSomeProductLimited }: Group) {
  const held = yield* readHeldBasket();
  const heldLines = linesOf(held);
  if (getFeatureToggle(BC_RESTRICT_BASKET_SIZE) && heldLines.length + items.length > getBasketItemsLimit()) {
    showBasketMessage('danger', mappingErrorTypeToMessage(ITEMS_MORE_THAN_THRESHOLD, heldLines.length));
    return false;
  }

  const { wanted } = yield* planGroup(heldLines, items);
  // A line that stays is not sent: the service may refuse what has sold out.
  const changed = wanted.filter((line) => quantityOf(heldLines, line.productId) !== line.quantity);
  const isBulk = getFeatureToggle(BC_APP_BULK_UPDATE_FAV_ODR_HISTORY);
  const { isAdded, isLimited } = yield* isBulk ? addAtOnce(held, changed) : addOneByOne(changed);
  if (isAdded) yield* put(setUnfinishedGroupAction(undefined));
  if (isLimited) onSomeProductLimited?.();
  return isAdded;
}

export function* addBasketItemsSagaV2({ payload }: ReturnType<typeof addBasketItemsActionV2>) {
  const work = () => addGroup(payload);
  return yield* whileLoading(() => changeOrTell(work, 2 + payload.items.length));
}
