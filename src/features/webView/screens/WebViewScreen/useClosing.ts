import { useDispatch } from 'react-redux';
import { THREE_SECONDS_TIMEOUT_LOADER } from '@/configuration/appConstants';
import { BC_ENABLE_BASKET_LIGHT, SHOPPING_ENABLE_STICKY_CTA_PDP } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { ownValue } from '@/core/ownValue';
import { useAppSelector } from '@/core/storeHooks';
import { setIsCreatedAccFromCheckoutFlow } from '@/features/account/actions';
import { setPrevRouteV2Action } from '@/features/app/actions';
import { selectAppPreviousRoute, selectAppPreviousRouteV2 } from '@/features/app/selectors';
import {
  cancelSlotReservationAction,
  getBasketV5Action,
  getBasketV5PreviewAction,
} from '@/features/basket/actions';
import { type RouteName, Routes } from '@/navigation/routes';
import { startBackgroundTimer } from '@/platform/backgroundTimer';
import { isWalletPage } from '../../addresses';
import { ShopifyUrlPath, WebViewType } from '../../constants';
import { asRouteName } from '../../routeParams';
import type { ChainProps, NavStateRef } from './types';

type Destination = [name: RouteName, params: object];

const POINTS_PROMOTIONS: Destination = [Routes.Loyalty, { screen: Routes.BasketQorPointsPromotions }];

/** The way back to a loyalty page, by the route that the user came from. */
const LOYALTY_RETURNS: Record<string, Destination> = {
  [Routes.Loyalty]: [Routes.Loyalty, { screen: Routes.LoyaltyReview }],
  [Routes.LoyaltyMyRewardsTab]: [
    Routes.LoyaltyRewardCenter,
    { initialRouteName: Routes.LoyaltyMyRewardsTab },
  ],
  [Routes.BasketQorPointsPromotions]: POINTS_PROMOTIONS,
};

const TAB_OF_LIST = { [Routes.FavouriteList]: Routes.Favourites, [Routes.OrderList]: Routes.Orders };

type Options = Pick<ChainProps, 'params' | 'exit' | 'webViewRef' | 'previousNavStateRef'> & {
  navStateRef: NavStateRef;
  startOnboarding: () => void;
};

export function useClosing({
  params,
  exit,
  webViewRef,
  navStateRef,
  previousNavStateRef,
  startOnboarding,
}: Options) {
  const dispatch = useDispatch();
  const previousRoute = asRouteName(useAppSelector(selectAppPreviousRoute));
  const previousRouteV2 = useAppSelector(selectAppPreviousRouteV2);
  const isNewAccount = useAppSelector((state) => state.account.data.isCreatedAccFromCheckoutFlow);
  const { type, prevRoute, prevRouteParams } = params;
  const isCheckout = type === WebViewType.checkout;
  const isWallet = isWalletPage(params.directUrl);

  const lastPageHas = (fragment: string) => previousNavStateRef.current?.url.includes(fragment);
  const canStepBack = () =>
    navStateRef.current?.canGoBack &&
    !isWallet &&
    !params.redirectTo &&
    !lastPageHas(ShopifyUrlPath.outOfStock);

  function reloadBasket() {
    dispatch(getBasketV5PreviewAction());
    dispatch(getFeatureToggle(BC_ENABLE_BASKET_LIGHT) ? getBasketV5PreviewAction() : getBasketV5Action());
  }

  function leave() {
    dispatch(cancelSlotReservationAction());
    const loyaltyPage = ownValue(LOYALTY_RETURNS, prevRoute ?? '');
    if (prevRoute && prevRouteParams) exit.to(prevRoute, prevRouteParams);
    else if (isWallet || navStateRef.current?.url.includes(ShopifyUrlPath.termsAndConditions)) exit.pop();
    else if (loyaltyPage) exit.to(...loyaltyPage);
    else if (previousRoute && prevRoute) exit.to(previousRoute);
    else exit.popToTop();
  }

  /** Steps back in the page's history where there is one, and otherwise leaves. */
  function onClose(fromSystemBack = false, skipBasketReload = false) {
    if (type === WebViewType.forgotPassword) exit.to(Routes.FavouriteList);
    if (isCheckout && !skipBasketReload) reloadBasket();

    if (isNewAccount) {
      startOnboarding();
      startBackgroundTimer(
        () => dispatch(setIsCreatedAccFromCheckoutFlow(false)),
        THREE_SECONDS_TIMEOUT_LOADER,
      );
    } else if (type === WebViewType.login && prevRoute && lastPageHas(ShopifyUrlPath.login))
      exit.to(prevRoute);
    else if ((fromSystemBack || !isCheckout) && canStepBack()) webViewRef.current?.goBack();
    else leave();
  }

  /** Leaves whatever the page's history holds. */
  function onCloseV2() {
    const tab = ownValue(TAB_OF_LIST, previousRouteV2 ?? '');
    const cameFromProduct =
      previousRouteV2 === Routes.ProductDetails && getFeatureToggle(SHOPPING_ENABLE_STICKY_CTA_PDP);
    if (prevRoute && prevRouteParams) exit.to(prevRoute, prevRouteParams);
    else if (tab || cameFromProduct) {
      if (tab) exit.throughMainTo(tab);
      else exit.pop();
      dispatch(setPrevRouteV2Action(undefined));
    } else if (prevRoute === Routes.BasketQorPointsPromotions) exit.to(...POINTS_PROMOTIONS);
    else if (previousRoute) exit.to(previousRoute);
    else exit.popToTop();
    params.onCloseHandler?.();
  }

  return { onClose, onCloseV2, onCloseToHome: () => exit.throughMainTo(Routes.Main) };
}
