import { useStore } from 'react-redux';
import { SHOPPING_ON_DEMAND_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { AppMode } from '@/features/app/types';
import { isExpressDeliveryStore, selectExpressMultiStoreStores } from '@/features/location/selectors';
import { translator } from '@/localisation/translator';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { isWithinExpressHours } from '../expressHours';
import { switchAppMode } from '../switchAppMode';

// As a selector the clock is asked again at each change of the store; in a render the compiler would cache it.
const selectIsExpressOpen = (state: RootState) =>
  isWithinExpressHours(selectExpressMultiStoreStores(state)[0]?.expressDeliveryTimeFrame);

export function useExpressDelivery() {
  const { dispatch, getState } = useStore<RootState>();
  // Without the flag there is no Express tab to go to.
  const isEnabled = useFeatureToggle(SHOPPING_ON_DEMAND_ENABLED);
  const isExpressStore = useAppSelector(isExpressDeliveryStore) && isEnabled;
  const showExpressEntry = useAppSelector(selectIsExpressOpen) && isExpressStore;

  /** Also outside the store's hours. A link may call it before the stores it waited for have been drawn. */
  function navigateToExpressHome() {
    if (!getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED) || !isExpressDeliveryStore(getState())) {
      showFlashMessage({
        type: 'info',
        icon: 'info',
        message: translator.t('onDemand.label.notExpressStoreMessage'),
      });
      return;
    }
    switchAppMode(AppMode.express);
    dispatch(trackSDKEventAction(AnalyticsEvents.Shopping.EXPRESS_ENTRY_POINT_CLICK));
    navigate(Routes.Express, { screen: Routes.ExpressListPage, params: { sourceEvent: '' } });
  }

  return {
    showExpressEntry,
    isExpressStore,
    updateStoreCodesAndAppMode: switchAppMode,
    navigateToExpressHome,
  };
}
