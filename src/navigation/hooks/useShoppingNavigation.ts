import { useDispatch } from 'react-redux';
import { sleep } from '@/core/sleep';
import { useAppSelector } from '@/core/storeHooks';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import { selectAppPreviousRoute } from '@/features/app/selectors';
import { popScreen } from '../popScreen';
import { Routes } from '../routes';
import type { AppNavigation } from '../types';

export const BAR_HIDING_TIME = 10;

/** Returns `pop`, the function for the back button of a shopping header. */
export function useShoppingNavigation(navigation: AppNavigation) {
  const dispatch = useDispatch();
  const previousRoute = useAppSelector(selectAppPreviousRoute);

  /**
   * Goes back one screen. If the previous screen is a content page, first hides the tab bar, so that the bar does not appear
   * for a moment.
   */
  async function pop() {
    if (previousRoute === Routes.FlexiPage) {
      dispatch(setTabNavigationBarHidden(true));
      await sleep(BAR_HIDING_TIME);
    }
    popScreen(navigation);
  }

  return { pop };
}
