import { NavigationRouteContext, useIsFocused } from '@react-navigation/native';
import { createRef, useDeferredValue } from 'react';
import { StatusBar, View } from 'react-native';
import { inOneGo, Later } from '@/core/Later';
import { lazyPart } from '@/core/lazyPart';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { useLoadLater } from '@/core/useLoadWhen';
import { InViewContext } from '@/design/components/InView';
import { sharedStyles } from '@/design/sharedStyles';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import { FlexiPageStructure } from '@/features/content/FlexiPageStructure';
import { getHomePageStructureAction } from '@/features/home/actions';
import { OutsideArea } from '@/features/location/components/OutsideArea';
import { useClearSearchVariables } from '@/features/search/hooks/useClearSearchVariables';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { HomeListHeader } from '../components/HomeListHeader';
import {
  useCheckCookiesInfo,
  useHandleDeepLinksAndNotificationsAnalytics,
  useRefetchZipcodesOnFocus,
} from '../hooks/homeScreenHooks';
import { useHandleHomeScreenScrollAndBounces, useHomeScreenRefresh } from '../hooks/listHooks';
import { useHandleDeeplinksAndNotifications } from '../hooks/useHandleDeeplinksAndNotifications';
import {
  selectHasHomePageFailed,
  selectHomePageStructureData,
  selectHomePageStructureLoading,
  selectIsHomePageBeingReplaced,
} from '../selectors';

const HomeModals = lazyPart(async () => (await import('../components/HomeModals')).HomeModals);

const LoadFailure = lazyPart(async () => (await import('@/design/molecules/ScreenState')).LoadFailure);

type Props = ScreenProps<typeof Routes.HomePage>;

/** The screen's side work, apart from its content so that it does not draw that again. */
function HomeEffects({ route }: Pick<Props, 'route'>) {
  const isFocused = useIsFocused();
  useRefetchZipcodesOnFocus();
  useCheckCookiesInfo();
  useHandleDeepLinksAndNotificationsAnalytics(route.params);
  useDispatchWhen(isFocused, () => setTabNavigationBarHidden(false));
  useLoadLater(getHomePageStructureAction);
  useClearSearchVariables(isFocused);
  // After the resets above, which would undo the search that it sets up.
  useHandleDeeplinksAndNotifications(route.params);
  return null;
}

function HomeList() {
  const page = useAppSelector(selectHomePageStructureData);
  const isBeingReplaced = useAppSelector(selectIsHomePageBeingReplaced);
  const hasFailed = useAppSelector(selectHasHomePageFailed);
  const { refreshing, onRefresh } = useHomeScreenRefresh();
  const { bounces, onScrollScreen } = useHandleHomeScreenScrollAndBounces();
  // A refresh shows in the sections, not as a spinner.
  const loading = isBeingReplaced || refreshing;

  return (
    <FlexiPageStructure
      testID="screen_homepage"
      flexiPageData={page}
      flexiPageLoading={loading}
      listHeaderComponent={<HomeListHeader loading={loading} />}
      emptyComponent={hasFailed && !refreshing && <LoadFailure onRetry={onRefresh} />}
      bounces={bounces}
      onScrollScreen={onScrollScreen}
      onRefresh={onRefresh}
    />
  );
}

export const homeScreenWrapperRef = createRef<View>();

export function Home({ route }: Props) {
  // A moment late, so that a change of tab does not wait for every section that watches the window.
  const enableInView = useDeferredValue(useIsFocused());
  const isLoading = useAppSelector(selectHomePageStructureLoading);
  // Each tap on the tab makes the route anew, which would draw every section and card again.
  const place = { key: route.key, name: route.name };

  return (
    <InViewContext value={{ enableInView }}>
      <StatusBar translucent backgroundColor="transparent" />
      <HomeEffects route={route} />
      <View ref={homeScreenWrapperRef} style={sharedStyles.flex1}>
        <NavigationRouteContext value={place}>
          <HomeList />
        </NavigationRouteContext>
      </View>
      <Later wait={inOneGo}>
        {!isLoading && <OutsideArea />}
        <HomeModals />
      </Later>
    </InViewContext>
  );
}
