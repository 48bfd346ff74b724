import { readBasket } from '@/features/basket/storedBasket';
import { getCurrentStoreCode } from '@/features/product/productUtils/availability';
import { getCurrentPageName } from '@/features/product/productUtils/pageNames';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents, BASKET_START_SOURCE_EVENT } from '@/tracking/events';
import { Routes } from '../routes';

export function basketStartEvent(origin?: { sourceEvent: string; pageName: string }) {
  const { id, items, prices } = readBasket().basket;
  return trackEventAction({
    name: AnalyticEvents.BASKET_START,
    dict: {
      sourceEvent: BASKET_START_SOURCE_EVENT.CART_ICON,
      pageName: getCurrentPageName(Routes.Basket),
      ...origin,
      basketId: id,
      productIds: JSON.stringify(items.map((line) => line.productId)),
      total: prices?.totalFinalPriceToPay,
      discount: prices?.roundedDiscountAmount,
      priceBeforeDiscount: prices?.totalOriginalPrice,
      delivery: prices?.shippingFee,
      storeCode: getCurrentStoreCode(),
    },
  });
}
