import { useDispatch } from 'react-redux';
import { THREE_SECONDS_TIMEOUT_LOADER } from '@/configuration/constants/timing';
import { BC_ENABLE_STANDALONE_BASKET, SHOPPING_ENABLE_STICKY_CTA_PDP } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { ownValue } from '@/core/ownValue';
import { useAppSelector } from '@/core/storeHooks';
import { setIsCreatedAccFromCheckoutFlow } from '@/features/account/actions';
import { setPrevRouteV2Action } from '@/features/app/actions';
import { selectAppPreviousRoute, selectAppPreviousRouteV2 } from '@/features/app/selectors';
import { selectIsPaymentPage } from '@/features/orders/selectors';
import { Routes } from '@/navigation/routes';
import { startBackgroundTimer } from '@/platform/backgroundTimer';
import { isCheckoutView, isPaymentView, isWalletPage } from '../../addresses';
import { ShopifyUrlPath, WebViewType } from '../../constants';
import type { Destination, Leave } from '../../hooks/useLeave';
import type { WebViewRef } from '../../messages';
import { asRouteName } from '../../routeParams';
import type { WebViewParams } from '../../types';
import type { NavStateRef } from './types';

const POINTS_PROMOTIONS: Destination = {
  name: Routes.Loyalty,
  params: { screen: Routes.BasketQorPointsPromotions },
};

/** The way back to a loyalty page, by the route that the user came from. */
const LOYALTY_RETURNS: Record<string, Destination> = {
  [Routes.Loyalty]: { name: Routes.Loyalty, params: { screen: Routes.LoyaltyReview } },
  [Routes.LoyaltyMyRewardsTab]: {
    name: Routes.LoyaltyRewardCenter,
    params: { initialRouteName: Routes.LoyaltyMyRewardsTab },
  },
  [Routes.BasketQorPointsPromotions]: POINTS_PROMOTIONS,
};

const TAB_OF_LIST = { [Routes.FavouriteList]: Routes.Favourites, [Routes.OrderList]: Routes.Orders };

type Options = {
  params: WebViewParams;
  routeName: string;
  webViewRef: WebViewRef;
  navStateRef: NavStateRef;
  previousNavStateRef: NavStateRef;
};

/** Where each way out of the page leads. */
export function useWaysOut({ params, routeName, webViewRef, navStateRef, previousNavStateRef }: Options) {
  const dispatch = useDispatch();
  const previousRoute = asRouteName(useAppSelector(selectAppPreviousRoute));
  const previousRouteV2 = useAppSelector(selectAppPreviousRouteV2);
  const isNewAccount = useAppSelector((state) => state.account.data.isCreatedAccFromCheckoutFlow);
  const { type, prevRoute, prevRouteParams, directUrl } = params;
  /** It leads back to the screen below, the pages of a checkout off them all. */
  const isContent = type === WebViewType.directUrl;
  const isWallet = isWalletPage(directUrl);
  const isPayment = useAppSelector((state) => selectIsPaymentPage(state, directUrl));

  const lastPageHas = (fragment: string) => previousNavStateRef.current?.url.includes(fragment);
  const canStepBack = () =>
    navStateRef.current?.canGoBack &&
    !isWallet &&
    !params.redirectTo &&
    !lastPageHas(ShopifyUrlPath.outOfStock);

  const onboarding: Destination = {
    name: Routes.BusinessOnboarding,
    params: {
      screen: Routes.BusinessStart,
      params: { pageAnalytic: { currentPage: routeName, prevLastPage: routeName, currentId: type } },
    },
  };

  /** Where the user came from, or else `otherwise`. */
  function origin(otherwise: Destination): Destination {
    if (prevRoute && prevRouteParams) return { name: prevRoute, params: prevRouteParams };
    const isTerms = navStateRef.current?.url.includes(ShopifyUrlPath.termsAndConditions);
    if (isWallet || isTerms || isPayment || params.onCloseHandler) return 'back';
    const loyaltyPage = ownValue(LOYALTY_RETURNS, prevRoute ?? '');
    if (loyaltyPage) return loyaltyPage;
    return previousRoute && prevRoute ? { name: previousRoute } : isContent ? 'back' : otherwise;
  }

  function step(leave: Leave, { mayUseHistory = true, otherwise = 'start' as Destination } = {}) {
    if (isNewAccount) {
      leave(onboarding);
      const forget = () => dispatch(setIsCreatedAccFromCheckoutFlow(false));
      startBackgroundTimer(forget, THREE_SECONDS_TIMEOUT_LOADER);
    } else if (type === WebViewType.forgotPassword) leave({ name: Routes.FavouriteList });
    else if (type === WebViewType.login && prevRoute && lastPageHas(ShopifyUrlPath.login))
      leave({ name: prevRoute });
    else if (mayUseHistory && canStepBack()) webViewRef.current?.goBack();
    else leave(origin(otherwise));
  }

  return {
    onboarding,
    origin,
    /** Steps back in the page's history where there is one, and otherwise leaves. */
    stepBack: (leave: Leave) => step(leave, { mayUseHistory: type !== WebViewType.checkout }),
    /** The same for the system's back button, which goes no further back than one screen. */
    systemBack: (leave: Leave) => step(leave, { otherwise: 'back' }),
    /** The header's back button. */
    headerBack(leave: Leave, url: string) {
      const isTill = isCheckoutView(url) || (isPaymentView(url) && type === WebViewType.checkout);
      if (isTill && getFeatureToggle(BC_ENABLE_STANDALONE_BASKET)) leave('main');
      else step(leave, { mayUseHistory: type !== WebViewType.checkout });
    },
    /** The header's cross, whatever the page's history holds. */
    close(leave: Leave) {
      const tab = ownValue(TAB_OF_LIST, previousRouteV2 ?? '');
      const cameFromProduct =
        previousRouteV2 === Routes.ProductDetails && getFeatureToggle(SHOPPING_ENABLE_STICKY_CTA_PDP);
      if (tab || cameFromProduct) dispatch(setPrevRouteV2Action(undefined));

      if (prevRoute && prevRouteParams) leave({ name: prevRoute, params: prevRouteParams });
      else if (tab) leave({ name: tab });
      else if (cameFromProduct || isPayment) leave('back');
      else if (prevRoute === Routes.BasketQorPointsPromotions) leave(POINTS_PROMOTIONS);
      else if (previousRoute) leave({ name: previousRoute });
      else leave(isContent ? 'back' : 'start');
      params.onCloseHandler?.();
    },
  };
}
