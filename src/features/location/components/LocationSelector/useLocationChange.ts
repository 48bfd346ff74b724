import { StackActions } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectBasketPreview } from '@/features/basket/selectors';
import { getHomePageStructureAction } from '@/features/home/actions';
import { clearBasketRecommendationAction } from '@/features/recommendations/actions';
import type { AppNavigation } from '@/navigation/types';
import { startBackgroundTimer } from '@/platform/backgroundTimer';
import {
  getStoreCodesAction,
  setIsLocationAutoSelectedAction,
  setShowModalMultiStore,
  setZipCodeModalVisibleAction,
} from '../../actions';
import {
  selectMultiStoreLocation,
  selectMultiStoreSelectedStoreCode,
  selectMultiStoreSubdistrict,
  selectMultiStoreZipcode,
} from '../../selectors';
import {
  DELAY_BEFORE_SHOW_OUTSIDE_MODAL,
  MultiStoreShowModalType,
  type OnSelectLocation,
  type StoreCodesRequest,
  type StoreCodesResult,
} from '../../types';

function popupFor({ error, storeCode }: StoreCodesResult, hasItems: boolean, formerStoreCode?: string) {
  if (error) return hasItems ? MultiStoreShowModalType.LocationChangeWithOOD : MultiStoreShowModalType.OOD;
  return hasItems && storeCode !== formerStoreCode ? MultiStoreShowModalType.LocationChange : undefined;
}

/** The first screen stays mounted: the selector on it holds the area to go back to. */
function resetToFirstScreen(navigation: AppNavigation) {
  const { key, routes } = navigation.getState();
  if (routes.length > 1) navigation.dispatch({ ...StackActions.popToTop(), target: key });
}

export function useLocationChange(navigation: AppNavigation, closeModal: () => void) {
  const dispatch = useDispatch();
  const heldZipcode = useAppSelector(selectMultiStoreZipcode);
  const heldSubdistrict = useAppSelector(selectMultiStoreSubdistrict);
  const heldLocation = useAppSelector(selectMultiStoreLocation);
  const heldStoreCode = useAppSelector(selectMultiStoreSelectedStoreCode);
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const hasItems = useAppSelector((state) => Boolean(selectBasketPreview(state)?.length));
  const previousArea = useRef<StoreCodesRequest>(undefined);

  /** Sees what was held when the customer chose, not what the choice has written since. */
  function onStoresResolved(result: StoreCodesResult) {
    resetToFirstScreen(navigation);
    previousArea.current = heldZipcode
      ? { zipcode: heldZipcode, subdistrict: heldSubdistrict, location: heldLocation }
      : undefined;
    dispatch(setIsLocationAutoSelectedAction(false));
    dispatch(getHomePageStructureAction());
    if (isSignedIn) dispatch(clearBasketRecommendationAction());

    const popup = heldZipcode && popupFor(result, hasItems, heldStoreCode);
    if (popup)
      startBackgroundTimer(() => dispatch(setShowModalMultiStore(popup)), DELAY_BEFORE_SHOW_OUTSIDE_MODAL);
  }

  /** Without a location the header has no button that would bring the modal back. */
  function onFailure() {
    if (!heldZipcode) dispatch(setZipCodeModalVisibleAction(true));
  }

  const applyChoice: OnSelectLocation = (zipcode, subdistrict, location) => {
    closeModal();
    const isHeld = zipcode === heldZipcode && subdistrict === heldSubdistrict;
    // An area that the app chose becomes the customer's own by being confirmed.
    if (isHeld) dispatch(setIsLocationAutoSelectedAction(false));
    else
      dispatch(
        getStoreCodesAction({ zipcode, subdistrict, location, callback: onStoresResolved, onFailure }),
      );
  };

  function goBack() {
    if (previousArea.current) dispatch(getStoreCodesAction(previousArea.current));
  }

  return { applyChoice, goBack };
}
