import { useDispatch } from 'react-redux';
import { sleep } from '@/core/sleep';
import { useAppSelector } from '@/core/storeHooks';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import { selectAppPreviousRoute } from '@/features/app/selectors';
import { popScreen } from '../popScreen';
import { Routes } from '../routes';
import type { AppNavigation } from '../types';

export const BAR_HIDING_TIME = 10;

/** `navigation` is that of the screen whose header is pressed. */
export function useShoppingNavigation(navigation: AppNavigation) {
  const dispatch = useDispatch();
  const previousRoute = useAppSelector(selectAppPreviousRoute);

  /** A content page below hides the tab bar: hidden first, it does not flash on the way back. */
  async function pop() {
    if (previousRoute === Routes.FlexiPage) {
      dispatch(setTabNavigationBarHidden(true));
      await sleep(BAR_HIDING_TIME);
    }
    popScreen(navigation);
  }

  return { pop };
}
