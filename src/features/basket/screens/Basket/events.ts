import { BC_ENABLE_STANDALONE_CHECKOUT } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { selectDefaultAddress } from '@/features/account/selectors';
import { selectIsExpressMode } from '@/features/app/selectors';
import { readBasket } from '@/features/basket/storedBasket';
import type { Basket } from '@/features/basket/types';
import { appliedVoucherOf } from '@/features/basket/vouchers';
import { getCurrentStoreCode } from '@/features/product/productUtils/availability';
import { getCurrentPageName } from '@/features/product/productUtils/pageNames';
import { Routes } from '@/navigation/routes';
import { trackEventAction } from '@/tracking/actions';
import { reduceBasketItemsDataForAnalytic } from '@/tracking/basketRecords';
import { AnalyticEvents, BASKET_EDIT_SOURCE_EVENT } from '@/tracking/events';

const totalOf = ({ prices }: Basket) => prices?.totalFinalPriceToPay;

function track(name: string, { id, items, prices }: Basket, own: object) {
  const dict = {
    pageName: getCurrentPageName(Routes.BasketMain),
    storeCode: getCurrentStoreCode(),
    basketId: id,
    basketItems: reduceBasketItemsDataForAnalytic(items),
    priceBeforeDiscount: prices?.totalOriginalPrice,
    discount: prices?.roundedDiscountAmount,
    delivery: prices?.shippingFee,
    ...own,
  };
  storeFacade.dispatch(trackEventAction({ name, dict }));
}

function trackVoucher(sourceEvent: string, basket: Basket, totalDisplayPricePreVoucher?: number) {
  track(AnalyticEvents.BASKET_EDIT, basket, {
    sourceEvent,
    itemsCount: basket.items.length,
    totalDisplayPricePreVoucher,
    totalDisplayPricePostVoucher: totalOf(basket),
    voucherId: basket.voucherId?.toUpperCase(),
    voucherAmount: basket.prices?.roundedVoucherDiscountAmount,
  });
}

export const trackVoucherApplied = (sourceEvent: string, before: Basket) =>
  trackVoucher(sourceEvent, readBasket().basket, totalOf(before));

export function trackVoucherRemoved(before: Basket) {
  const voucher = appliedVoucherOf(before);
  const { CANCEL_REDEEM_POINTS, REMOVE_VOUCHER } = BASKET_EDIT_SOURCE_EVENT;
  const sourceEvent = voucher?.isLoyaltyVoucher ? CANCEL_REDEEM_POINTS : REMOVE_VOUCHER;
  trackVoucher(sourceEvent, before, (totalOf(before) ?? 0) - (voucher?.amount ?? 0));
}

export function trackAddressChange(sourceEvent: string, addressId: string) {
  const { basket } = readBasket();
  track(AnalyticEvents.BASKET_EDIT, basket, { sourceEvent, addressId, total: totalOf(basket) });
}

export function trackUpdateConfirmed() {
  const { basket } = readBasket();
  track(AnalyticEvents.BASKET_EDIT, basket, {
    sourceEvent: BASKET_EDIT_SOURCE_EVENT.OOS_FRICTION,
    itemsCount: basket.items.length,
    total: totalOf(basket),
    affectedItems: reduceBasketItemsDataForAnalytic(basket.mappedUnavailableItems ?? []),
  });
}

export function onCreateCheckoutHandler(checkoutId: string, basket: Basket) {
  const { id, items, voucherId } = basket;
  const state = storeFacade.getState();
  track(AnalyticEvents.CHECKOUT_STARTED, basket, {
    cart_id: id,
    itemsCount: items.length,
    productIds: items.map(({ productId }) => productId),
    total: totalOf(basket),
    voucherId,
    voucher: voucherId,
    voucherAmount: appliedVoucherOf(basket)?.amount ?? 0,
    loyaltyPoints: basket.availableLoyaltyPoints ?? 0,
    estimatedPoint: basket.estimatedPointsReceive,
    checkoutId,
    checkout_id: checkoutId,
    shippingAddress: (state && selectDefaultAddress(state)) ?? undefined,
    fromExpress: Boolean(state && selectIsExpressMode(state)),
    feType: getFeatureToggle(BC_ENABLE_STANDALONE_CHECKOUT) ? 'SAC' : 'TXW',
  });
}
