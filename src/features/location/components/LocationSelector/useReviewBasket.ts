import { useDispatch } from 'react-redux';
import { BC_ENABLE_BASKET_LIGHT } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { outcomeOf } from '@/core/outcomes';
import { getBasketV5Action } from '@/features/basket/actions';
import { readBasket } from '@/features/basket/storedBasket';
import type { Basket } from '@/features/basket/types';
import { getCurrentStoreCode } from '@/features/product/productUtils/availability';
import { getCurrentPageName } from '@/features/product/productUtils/pageNames';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents, BASKET_START_SOURCE_EVENT } from '@/tracking/events';
import type { PageAnalytic } from '@/tracking/types';

const HOST = Routes.HomePage;

const basketStart = ({ id, items, prices }: Basket) =>
  trackEventAction({
    name: AnalyticEvents.BASKET_START,
    dict: {
      sourceEvent: BASKET_START_SOURCE_EVENT.REVIEW_BASKET,
      pageName: getCurrentPageName(HOST),
      basketId: id,
      productsIds: JSON.stringify(items.map(({ productId }) => productId)),
      total: prices?.totalFinalPriceToPay,
      discount: prices?.roundedDiscountAmount,
      priceBeforeDiscount: prices?.totalOriginalPrice,
      delivery: prices?.shippingFee,
      storeCode: getCurrentStoreCode(),
    },
  });

export function useReviewBasket() {
  const dispatch = useDispatch();
  const isLightBasket = useFeatureToggle(BC_ENABLE_BASKET_LIGHT);

  return async () => {
    const pageAnalytic: PageAnalytic = { currentId: HOST, currentPage: HOST, prevLastPage: HOST };
    navigate(Routes.Basket, { screen: Routes.BasketMain, params: { pageAnalytic } });
    // Does not load the light basket here, because the basket screen loads it. Reports no event, because the amounts are not
    // known yet.
    if (isLightBasket) return;
    await outcomeOf(getBasketV5Action());
    dispatch(basketStart(readBasket().basket));
  };
}
