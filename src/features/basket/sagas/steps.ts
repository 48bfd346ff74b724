import { call, put, select } from 'typed-redux-saga';
import { BC_ENABLE_BASKET_LIGHT, REDUCE_GET_BASKET_ACTION } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { checkAppErrorAction } from '@/features/app/actions';
import { setProductQuantityLimitItem } from '@/features/product/actions';
import { getBasketV5Action, getBasketV5PreviewAction, writeBasketAction } from '../actions';
import { type LineAnswer, type LineRequest, updateBasketItemV5, updateBasketPreview } from '../api';
import { UpdateBasketItemErrorTypes } from '../constants';
import { mapBasketData } from '../mapping';
import { type Shopper, shopperOf } from '../shopper';
import type { ServiceBasket } from '../types';
import { noteChangedLine } from './turns';

/** The light basket keeps only the preview up to date; its prices are calculated on demand. */
export const isLightBasket = () => getFeatureToggle(BC_ENABLE_BASKET_LIGHT);

export function* sendLine(line: Omit<LineRequest, keyof Shopper>) {
  const shopper = yield* select(shopperOf);
  const answer = yield* call(isLightBasket() ? updateBasketPreview : updateBasketItemV5, {
    ...shopper,
    ...line,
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
