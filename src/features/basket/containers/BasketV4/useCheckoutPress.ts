import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { getProductStoreCode, is1PTovakStore } from '@/clients/library/product/productStatusRules';
import {
  BC_ENABLE_MAP_ENHANCEMENT,
  NEW_ADDRESS_FLOW_ENABLED,
  REMOVE_BASKET_OOS_FRICTION,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken, selectDefaultAddress } from '@/features/account/selectors';
import { setPrevRouteAction } from '@/features/app/actions';
import { createCheckoutV2Action, setCheckoutLoadingAction } from '@/features/checkout/actions';
import { getCurrentStoreCode } from '@/features/product/productUtils/availability';
import { translator } from '@/localisation/translator';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { trackPageViewEventAction } from '@/tracking/actions';
import { ModulePageType } from '@/tracking/pages';
import { updateBasketStoreCodeAction, updateBasketV4Action } from '../../actions';
import { mapBasketItemsToInput } from '../../basketUtils/conversions';
import { showBasketMessage, showUpdateFailure } from '../../messages';
import { hurryPendingChanges } from '../../pendingChanges';
import { afterGoodRead, refreshBasket } from '../../refreshBasket';
import { readBasket } from '../../storedBasket';
import type { Basket } from '../../types';
import { navigateToAddressList } from './addressHandlers';
import { onCreateCheckoutHandler, trackUpdateConfirmed } from './events';
import type { StockFriction } from './useStockFriction';

/** Moves a basket that is still priced at another store. */
function checkForStoreCodeMismatch() {
  if (!getFeatureToggle(NEW_ADDRESS_FLOW_ENABLED)) return false;
  const storeCode = readBasket()
    .basket.items.map(({ productDetails }) => getProductStoreCode(productDetails))
    .find(is1PTovakStore);
  const differs = Boolean(storeCode) && storeCode !== getCurrentStoreCode();
  if (differs) storeFacade.dispatch(updateBasketStoreCodeAction());
  return differs;
}

function createCheckout(basket: Basket, onError?: (failed: boolean) => void) {
  // Nothing that can be bought is left.
  if (basket.items.length === 0) return;
  const onCreatedCheckout = (checkoutId: string) => onCreateCheckoutHandler(checkoutId, basket);
  storeFacade.dispatch(createCheckoutV2Action({ isOnAuthorised: false, onCreatedCheckout, onError }));
}

function removeUnavailableProductsAndCheckout(
  { items, mappedUnavailableItems }: Basket,
  onSettled: () => void,
) {
  const removals = mappedUnavailableItems.map(({ productId }) => ({ productId, quantity: 0 }));
  storeFacade.dispatch(
    updateBasketV4Action({
      basketItemInput: [...mapBasketItemsToInput(items), ...removals],
      onError: onSettled,
      onComplete() {
        createCheckout(readBasket().basket);
        onSettled();
      },
    }),
  );
}

/** The checkout is never made from what the screen shows, but from a basket read at the press. */
export function useCheckoutPress(friction: StockFriction) {
  const { dispatch, getState } = useStore<RootState>();
  const [isUpdateSheetOpen, setUpdateSheetOpen] = useState(false);
  const [isRemoving, setRemoving] = useState(false);
  const isCheckoutLoading = useAppSelector(
    ({ checkout, app }) => checkout.loading || (isRemoving && app.loading),
  );

  function proceed(basket: Basket, isFresh: boolean, wasAtOtherStore: boolean) {
    const hasExcess = Boolean(basket.neededReduceQuantityItems?.length);
    const mustReview = Boolean(basket.mappedUnavailableItems?.length) && !hasExcess;
    if (getFeatureToggle(REMOVE_BASKET_OOS_FRICTION)) {
      if (friction.cleanUpAdjustedQuantityItems(basket).length > 0 || mustReview)
        return setUpdateSheetOpen(true);
    } else if (mustReview) return showBasketMessage('info', translator.t('basket.message.basketNeedUpdate'));

    if (hasExcess) return isFresh ? friction.reduceExcessQuantities(basket) : showUpdateFailure();
    createCheckout(basket, (failed) => {
      if (failed || wasAtOtherStore)
        showBasketMessage('warning', translator.t('global.message.somethingWentWrong'));
    });
  }

  function onPressCheckout() {
    // A second tap would cancel the first one's read, which would then go on with the record shown.
    if (getState().checkout.loading) return;
    const address = selectDefaultAddress(getState());
    const hasPin = address?.user_latitude && address.user_longitude;
    if (getFeatureToggle(BC_ENABLE_MAP_ENHANCEMENT) && !hasPin) return navigateToAddressList(true);

    const isSignedIn = Boolean(selectAccountAccessToken(getState()));
    const endHurry = hurryPendingChanges();
    Keyboard.dismiss();
    dispatch(
      trackPageViewEventAction({ currentPage: ModulePageType.Checkout, currentId: ModulePageType.Checkout }),
    );
    dispatch(setCheckoutLoadingAction(true));
    const wasAtOtherStore = checkForStoreCodeMismatch();
    dispatch(setPrevRouteAction(Routes.Basket));
    refreshBasket({
      isPreCheckoutCall: true,
      onCallback(basket, isFresh) {
        endHurry();
        dispatch(setCheckoutLoadingAction(false));
        if (isSignedIn) proceed(basket, isFresh, wasAtOtherStore);
        else navigate(Routes.NoAccount, { prevRoute: Routes.BasketMain });
      },
    });
  }

  function onSubmit() {
    trackUpdateConfirmed();
    setUpdateSheetOpen(false);
    afterGoodRead((basket) => {
      setRemoving(true);
      removeUnavailableProductsAndCheckout(basket, () => setRemoving(false));
    });
  }

  const updateSheet = { visible: isUpdateSheetOpen, onClose: () => setUpdateSheetOpen(false), onSubmit };
  return { onPressCheckout, isCheckoutLoading, updateSheet };
}
