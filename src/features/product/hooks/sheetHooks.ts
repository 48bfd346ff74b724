import { useEffect, useEffectEvent, useRef } from 'react';
import { BackHandler, Platform } from 'react-native';
import { useStore } from 'react-redux';
import {
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_PDP_REVAMP_SCREEN_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import type { AppNavigation } from '@/navigation/types';
import type { RootState } from '@/shell/store/rootReducer';
import { hideProductDetailsModalAction, popProductDetailsModalAction } from '../actions';
import { coverSheet } from '../openProduct';
import { selectProductDetailsModalProductIdsStack, selectProductDetailsModalVisible } from '../selectors';

/** Whether products open in the bottom sheet, not on their own screen. */
export function useOpensInSheet() {
  const isRevamp = useFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED);
  const isScreen = useFeatureToggle(SHOPPING_PDP_REVAMP_SCREEN_ENABLED);
  return isRevamp && !isScreen;
}

export const selectHasProductBelow = (state: RootState) =>
  selectProductDetailsModalProductIdsStack(state).length > 1;

/**
 * Returns a function that goes back to the previous product in the sheet. If there is no previous product, the function hides
 * the sheet.
 */
export function usePDPBottomSheetBackHandler() {
  const { dispatch, getState } = useStore<RootState>();
  return () => {
    dispatch(
      selectHasProductBelow(getState()) ? popProductDetailsModalAction() : hideProductDetailsModalAction(),
    );
  };
}

/**
 * Handles Android's back button on the product screen. The product sheet does not need this hook, because the sheet is a
 * separate window that receives the press itself.
 */
export function useHandleHardwareBackPress(navigation: AppNavigation, isPopup: boolean) {
  useEffect(() => {
    if (isPopup || Platform.OS !== 'android') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!navigation.isFocused()) return false;
      navigation.goBack();
      return true;
    });
    return () => subscription.remove();
  }, [navigation, isPopup]);
}

/**
 * Calls `callback` after the product sheet has closed. Use this hook in a component inside the sheet. Before you close the
 * sheet, pass the arguments for `callback` to `handleBottomSheetHideButtonPress`.
 */
export function usePDPBottomSheetCloseEffect<Args extends unknown[]>(callback: (...args: Args) => void) {
  const store = useStore<RootState>();
  const opensInSheet = useOpensInSheet();
  const pending = useRef<Args>(undefined);

  const runPending = useEffectEvent(() => {
    const args = pending.current;
    pending.current = undefined;
    if (args && opensInSheet && !selectProductDetailsModalVisible(store.getState())) callback(...args);
  });
  useEffect(() => () => runPending(), []);

  function handleBottomSheetHideButtonPress(...args: Args) {
    pending.current = args;
  }
  return { handleBottomSheetHideButtonPress };
}

/**
 * Returns a function that runs `step`, which opens another screen. If the product sheet would cover that screen, the sheet
 * closes first. The sheet reopens when the customer comes back.
 */
export function useLeaveProductPage(isPopup: boolean) {
  const { getState } = useStore<RootState>();
  const { handleBottomSheetHideButtonPress } = usePDPBottomSheetCloseEffect((step: () => void) => step());
  return (step: () => void) => {
    if (!isPopup || !selectProductDetailsModalVisible(getState())) return step();
    handleBottomSheetHideButtonPress(step);
    coverSheet();
  };
}
