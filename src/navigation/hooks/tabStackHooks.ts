import { CommonActions, StackActions, useNavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAB_BAR_HEIGHT } from '@/configuration/appConstants';
import { INSTALLMENT_PAYMENT_FOR_BULKY_PRODUCTS } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectIsTabNavigationBarHidden } from '@/features/app/selectors';
import { type RouteName, Routes } from '../routes';
import type { AppNavigation } from '../types';

/** Returns the tab's stack to its first screen once another tab but the basket is chosen. A page that covers it leaves it. */
export function usePopToTopStackOnBlur(navigation: AppNavigation, tabName: RouteName, enabled: unknown) {
  const keepsScreens = useFeatureToggle(INSTALLMENT_PAYMENT_FOR_BULKY_PRODUCTS);
  const deepStackKey = useNavigationState(({ routes, index }) => {
    const stack = routes.find(({ name }) => name === tabName)?.state;
    const chosen = routes[index]?.name;
    const isLeft = chosen !== tabName && chosen !== Routes.Basket;
    return isLeft && stack && stack.routes.length > 1 ? stack.key : undefined;
  });
  const target = enabled && !keepsScreens ? deepStackKey : undefined;

  useEffect(() => {
    if (target) navigation.dispatch({ ...StackActions.popToTop(), target });
  }, [navigation, target]);
}

/** Keeps a form with unsaved text through a change of tab. */
export function useHeldTab(navigation: AppNavigation, hasChanges: boolean) {
  useEffect(() => {
    if (!hasChanges) return;
    const tab = navigation.getParent();
    tab?.setOptions({ isHeld: true });
    return () => tab?.setOptions({ isHeld: false });
  }, [navigation, hasChanges]);
}

/** Puts a screen at the bottom of the stack, so that one opened by a link has a way back. */
export function pushRouteBeforeCurrent(navigation: AppNavigation, name: RouteName) {
  const { key, routes } = navigation.getState();
  const below = CommonActions.reset({
    index: routes.length,
    routes: [{ name }, ...routes.map(({ key, name, params }) => ({ key, name, params }))],
  });
  navigation.dispatch({ ...below, target: key });
}

/** On iOS the tab bar lies over the content: the style keeps a screen's end above it. */
export function useGetTabStackScreenContentStyle() {
  const { bottom } = useSafeAreaInsets();
  const isCovered = useAppSelector(
    (state) => Platform.OS === 'ios' && !selectIsTabNavigationBarHidden(state),
  );

  return (route: { name: string }) =>
    isCovered && route.name !== Routes.ProductDetails
      ? { paddingBottom: bottom + TAB_BAR_HEIGHT }
      : undefined;
}
