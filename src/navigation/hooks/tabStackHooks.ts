import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAB_BAR_HEIGHT } from '@/configuration/constants/layout';
import { useAppSelector } from '@/core/storeHooks';
import { selectIsTabNavigationBarHidden } from '@/features/app/selectors';
import { type RouteName, Routes } from '../routes';
import { hasNoTabBar } from '../tabBar/tabButtons';
import type { AppNavigation } from '../types';

/** Keeps a form with unsaved text mounted when the customer changes the tab. */
export function useHeldTab(navigation: AppNavigation, hasChanges: boolean) {
  useEffect(() => {
    if (!hasChanges) return;
    const tab = navigation.getParent();
    tab?.setOptions({ isHeld: true });
    return () => tab?.setOptions({ isHeld: false });
  }, [navigation, hasChanges]);
}

/** Adds a screen at the bottom of the stack, so that a screen opened by a link has a way back. */
export function pushRouteBeforeCurrent(navigation: AppNavigation, name: RouteName) {
  const { key, routes } = navigation.getState();
  const below = CommonActions.reset({
    index: routes.length,
    routes: [{ name }, ...routes.map(({ key, name, params }) => ({ key, name, params }))],
  });
  navigation.dispatch({ ...below, target: key });
}

/** Returns the style for a screen's content. On iOS the tab bar covers the content, so the style adds padding at the bottom. */
export function useGetTabStackScreenContentStyle() {
  const { bottom } = useSafeAreaInsets();
  const isCovered = useAppSelector(
    (state) => Platform.OS === 'ios' && !selectIsTabNavigationBarHidden(state),
  );

  return (route: { name: string; params?: object }) =>
    isCovered && route.name !== Routes.ProductDetails && !hasNoTabBar(route)
      ? { paddingBottom: bottom + TAB_BAR_HEIGHT }
      : undefined;
}
