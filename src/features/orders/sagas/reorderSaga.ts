import { call, put, select } from 'typed-redux-saga';
import {
  BC_ENABLE_REMOVE_BASKET_INFO_TOASTS,
  MAX_PRODUCT_QUANTITY_PER_ORDER_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { succeeds } from '@/core/outcomes';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { storeFacade } from '@/core/storeFacade';
import { showSuccess } from '@/design/flashMessage/outcomeMessages';
import { setLoadingAction } from '@/features/app/actions';
import { addBasketItemsAction, addBasketItemsActionV2 } from '@/features/basket/actions';
import { readBasket } from '@/features/basket/storedBasket';
import type { BasketLine } from '@/features/basket/types';
import { selectKycData } from '@/features/membership/selectors';
import { Routes } from '@/navigation/routes';
import { trackBulkEventAction, trackEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { AnalyticEvents, SOURCE_EVENTS } from '@/tracking/events';
import type { addOrderItemsToBasketAction } from '../actions';
import { findReorderable } from '../orderUtils/sections';

const idOf = (line: BasketLine) => getProductIdWithoutPrefix(line.productDetails.id);

function trackAdded(lines: BasketLine[], kycData: object) {
  const { items, neededReduceQuantityItems } = readBasket().basket;
  if (items?.length === 0)
    storeFacade.dispatch(trackEventAction({ name: AnalyticEvents.BASKET_CREATED, dict: { kycData } }));

  const quantities = new Map(lines.map((line) => [idOf(line), line.quantity]));
  for (const line of neededReduceQuantityItems ?? []) quantities.delete(idOf(line));
  const basketLineItem = (items ?? []).flatMap((line) => {
    const quantity = quantities.get(idOf(line));
    return quantity === undefined ? [] : [{ ...line, quantity }];
  });
  if (basketLineItem.length === 0) return;
  storeFacade.dispatch(
    trackBulkEventAction({
      event: AnalyticsEvents.Basket.ADD_TO_BASKET,
      basketLineItem,
      sourceEvent: SOURCE_EVENTS.PAST_ORDERS,
      pageName: Routes.ShipmentDetails,
    }),
  );
}

export function* addOrderItemsToBasketSaga({ payload }: ReturnType<typeof addOrderItemsToBasketAction>) {
  const { items } = payload;
  try {
    const kycData = yield* select(selectKycData);
    const available = findReorderable(items);

    if (!getFeatureToggle(MAX_PRODUCT_QUANTITY_PER_ORDER_ENABLED)) {
      const lines = available.map((line) => ({
        ...line,
        productDetails: { ...line.productDetails, id: idOf(line) },
      }));
      return yield* call(() => succeeds(addBasketItemsAction(lines)));
    }

    const added = available.map((line) => ({ productId: idOf(line), quantity: line.quantity }));
    if (!(yield* call(() => succeeds(addBasketItemsActionV2({ items: added }))))) return false;
    if (available.length === items.length && !getFeatureToggle(BC_ENABLE_REMOVE_BASKET_INFO_TOASTS))
      showSuccess('order.message.itemsAddedToBasket');
    trackAdded(available, kycData);
    return true;
  } finally {
    yield* put(setLoadingAction(false));
  }
}
