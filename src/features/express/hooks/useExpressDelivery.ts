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

// A selector, so that the time is checked again on each change of the Redux store. In a component, the React Compiler would
// cache the result.
const selectIsExpressOpen = (state: RootState) =>
  isWithinExpressHours(selectExpressMultiStoreStores(state)[0]?.expressDeliveryTimeFrame);

export function useExpressDelivery() {
  const { dispatch, getState } = useStore<RootState>();
  // Without this flag, the app has no Express tab, so the express shop is not offered.
  const isEnabled = useFeatureToggle(SHOPPING_ON_DEMAND_ENABLED);
  const isExpressStore = useAppSelector(isExpressDeliveryStore) && isEnabled;
  const showExpressEntry = useAppSelector(selectIsExpressOpen) && isExpressStore;

  /**
   * Opens the express shop, even outside its opening hours. The function reads the current state, because a link may call the
   * function before the component has rendered the new stores.
   */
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
