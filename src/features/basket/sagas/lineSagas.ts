import { call, put, select } from 'typed-redux-saga';
import { BC_ENABLE_REMOVE_BASKET_INFO_TOASTS } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getProductIdWithoutPrefix } from '@/configuration/utilities/productIds';
import { checkAppErrorAction } from '@/features/app/actions';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import { setPriceLoadingAction, setProductQuantityLimitItem } from '@/features/product/actions';
import { translator } from '@/localisation/translator';
import {
  changeBasketItemQuantityAction,
  getBasketV5PreviewAction,
  type removeBasketItemAction,
  updateBasketItemQuantityAction,
  writeBasketPreviewAction,
} from '../actions';
import { calculateBasket, fetchStock } from '../api';
import { findPreviewBasketItemByVariantOrProductId, globalVariantId } from '../basketUtils/finders';
import { UpdateBasketItemErrorTypes } from '../constants';
import { mappingErrorTypeToMessage, showBasketMessage, showUpdateFailure } from '../messages';
import { selectBasketPreview, selectStoredBasket } from '../selectors';
import { shopperOf } from '../shopper';
import type { QuantityChange } from '../types';
import {
  isLightBasket,
  mapBasket,
  previewIn,
  quantityLimitAction,
  reloadUnlessAnswered,
  sendLine,
} from './steps';
import { inTurn } from './turns';

export function* changeBasketItemQuantitySaga({
  payload,
}: ReturnType<typeof changeBasketItemQuantityAction>) {
  const { item, hideFlashMessage, ...change } = payload;
  const { productId, variantId, productDetails } = item;
  const stock = Number(productDetails?.variants?.[0]?.inventoryQuantity || productDetails?.totalInventory);
  if (stock > 0 && change.quantity > stock && !hideFlashMessage) {
    showBasketMessage('warning', translator.t('basket.message.quantityExceed'));
    yield* put(
      setProductQuantityLimitItem({
        productId: getProductIdWithoutPrefix(productId),
        maxQuantityAllowed: stock,
        limitStockExceed: true,
      }),
    );
    change.quantity = stock;
  }
  yield* put(updateBasketItemQuantityAction({ ...change, productId, variantId }));
}

export function* removeBasketItemSaga({
  payload: { productId, variantId },
}: ReturnType<typeof removeBasketItemAction>) {
  yield* put(
    updateBasketItemQuantityAction({
      productId,
      variantId,
      quantity: 0,
      withBasket: true,
      withBasketPreview: true,
    }),
  );
}

/** The light basket's answer has no prices. The line has changed whatever becomes of this. */
function* recalculate() {
  try {
    const card = yield* select(selectDefaultTovakMemberCard);
    yield* mapBasket(yield* call(calculateBasket, yield* select(shopperOf), card));
  } catch (failure) {
    yield* put(checkAppErrorAction(failure));
  }
}

function* sendQuantity(
  productId: string,
  { quantity, withBasket, withBasketPreview, onLimitErrorCallback }: QuantityChange,
) {
  const answer = yield* sendLine({ basketLineItem: { productId, quantity }, withBasket, withBasketPreview });
  if (isLightBasket()) yield* put(getBasketV5PreviewAction());
  else yield* mapBasket(answer.data?.basket);
  const lines = previewIn(answer);
  if (lines) yield* put(writeBasketPreviewAction({ data: lines }));
  if (withBasket && isLightBasket()) yield* recalculate();

  const code = answer.error?.code;
  if (code === UpdateBasketItemErrorTypes.QUANTITY_MORE_THAN_MAX_ALLOWED) {
    yield* put(quantityLimitAction(productId, answer));
    onLimitErrorCallback?.();
  } else if (code) {
    showUpdateFailure(mappingErrorTypeToMessage(code, (yield* select(selectBasketPreview)).length));
  } else {
    if (quantity === 0 && !getFeatureToggle(BC_ENABLE_REMOVE_BASKET_INFO_TOASTS))
      showBasketMessage('info', translator.t('basket.message.productRemoved'));
    yield* reloadUnlessAnswered(answer);
  }
}

/** The newest open change of each product. Older ones that still wait for their turn need not be sent. */
const newestChanges = new Map<string, QuantityChange>();

export function* updateBasketItemQuantitySaga({
  payload: change,
}: ReturnType<typeof updateBasketItemQuantityAction>) {
  const held = findPreviewBasketItemByVariantOrProductId(
    yield* select(selectBasketPreview),
    change.variantId,
    change.productId,
  );
  // The preview lacks a line that is still on its way to the service.
  const productId = held?.productId ?? getProductIdWithoutPrefix(change.productId);
  const isNewest = () => newestChanges.get(productId) === change;
  newestChanges.set(productId, change);
  try {
    yield* put(setPriceLoadingAction(true));
    yield* inTurn(function* () {
      if (isNewest()) yield* sendQuantity(productId, change);
    });
  } catch (failure) {
    showUpdateFailure();
    throw failure;
  } finally {
    if (isNewest()) newestChanges.delete(productId);
    if (newestChanges.size === 0) yield* put(setPriceLoadingAction(false));
    change.onFinally?.();
  }
}

export function* verifyBasketItemsQuantitySaga() {
  const { accessToken } = yield* select(shopperOf);
  const { items } = (yield* select(selectStoredBasket)).basket;
  const stocks = yield* call(
    fetchStock,
    accessToken,
    items.map((line) => globalVariantId(line.variantId)),
  );
  for (const item of items) {
    const stock = stocks.get(globalVariantId(item.variantId));
    if (stock === undefined || item.quantity <= stock) continue;
    showBasketMessage('warning', translator.t('basket.message.quantityChanged'));
    yield* put(changeBasketItemQuantityAction({ item, quantity: stock, withBasketPreview: true }));
  }
}
