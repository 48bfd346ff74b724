import { useDispatch } from 'react-redux';
import { sleep } from '@/core/sleep';
import { useAppSelector } from '@/core/storeHooks';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import { selectAppPreviousRoute } from '@/features/app/selectors';
import { popScreen } from '../popScreen';
import { Routes } from '../routes';
import type { AppNavigation } from '../types';

export const BAR_HIDING_TIME = 10;

/** Returns `pop`, which the back button of a shopping header calls. `navigation` belongs to the screen with this header. */
export function useShoppingNavigation(navigation: AppNavigation) {
  const dispatch = useDispatch();
  const previousRoute = useAppSelector(selectAppPreviousRoute);

  /**
   * Goes back one screen. If the previous screen is a content page, hides the tab bar first, because the bar would otherwise
   * appear for a moment.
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
