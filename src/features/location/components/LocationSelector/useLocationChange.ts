import { useRef } from 'react';
import { useStore } from 'react-redux';
import { outcomeOf } from '@/core/outcomes';
import type { RootState } from '@/core/storeHooks';
import { showText } from '@/design/flashMessage/outcomeMessages';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectBasketPreview } from '@/features/basket/selectors';
import { getHomePageStructureAction } from '@/features/home/actions';
import { clearBasketRecommendationAction } from '@/features/recommendations/actions';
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

/** What is held when the customer chooses, before the choice is written. */
const selectHeld = (state: RootState) => ({
  zipcode: selectMultiStoreZipcode(state),
  subdistrict: selectMultiStoreSubdistrict(state),
  location: selectMultiStoreLocation(state),
  storeCode: selectMultiStoreSelectedStoreCode(state),
  hasItems: Boolean(selectBasketPreview(state)?.length),
});

export function useLocationChange(closeModal: () => void) {
  const { dispatch, getState } = useStore<RootState>();
  const previousArea = useRef<StoreCodesRequest>(undefined);

  /** Tells a failure. Gives nothing either when a newer choice has taken this one's place. */
  async function moveTo(area: StoreCodesRequest) {
    const outcome = await outcomeOf(getStoreCodesAction(area));
    if (outcome.is === 'failed') {
      showText('danger', 'multistore.message.areaNotChanged');
      // Without a location the header has no button that would bring the modal back.
      if (!selectMultiStoreZipcode(getState())) dispatch(setZipCodeModalVisibleAction(true));
    }
    if (outcome.is !== 'done') return undefined;
    dispatch(getHomePageStructureAction());
    return outcome.result as StoreCodesResult;
  }

  const applyChoice: OnSelectLocation = async (zipcode, subdistrict, location) => {
    const { storeCode, hasItems, ...held } = selectHeld(getState());
    closeModal();
    // An area that the app chose becomes the customer's own by being confirmed.
    if (zipcode === held.zipcode && subdistrict === held.subdistrict)
      return void dispatch(setIsLocationAutoSelectedAction(false));

    const result = await moveTo({ zipcode, subdistrict, location });
    if (!result) return;
    previousArea.current = held.zipcode ? { ...held, zipcode: held.zipcode } : undefined;
    dispatch(setIsLocationAutoSelectedAction(false));
    if (selectAccountAccessToken(getState())) dispatch(clearBasketRecommendationAction());

    const popup = held.zipcode && popupFor(result, hasItems, storeCode);
    if (popup)
      startBackgroundTimer(() => dispatch(setShowModalMultiStore(popup)), DELAY_BEFORE_SHOW_OUTSIDE_MODAL);
  };

  function goBack() {
    if (previousArea.current) moveTo(previousArea.current);
  }

  return { applyChoice, goBack };
}
