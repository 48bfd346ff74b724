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
import { selectUserSegments } from '@/features/account/selectors';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import { FlexiPageStructure } from '@/features/content/FlexiPageStructure';
import { getHomePageStructureAction } from '@/features/home/actions';
import { OutsideArea } from '@/features/location/components/OutsideArea';
import { selectMultiStoreStoreCodes } from '@/features/location/selectors';
import { useClearSearchVariables } from '@/features/search/hooks/useClearSearchVariables';
import { useLanguage } from '@/localisation/locale';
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
import { useOnShow } from '../hooks/useOnShow';
import { getPageComponents, type PageStructure } from '../pageStructure';
import {
  selectHasHomePageFailed,
  selectHomePageStructureData,
  selectHomePageStructureLoading,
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

const outlineOf = (page: PageStructure) =>
  getPageComponents(page)
    .map(({ component, id, data }) => `${component} ${id} ${Boolean(data)}`)
    .join();

/** The page as it is on show: a fresh one comes in at once where it moves nothing, or where the customer has asked for it. */
function usePageOnShow(isRefreshing: boolean) {
  const language = useLanguage();
  const cause = useAppSelector((state) =>
    [language, selectMultiStoreStoreCodes(state), selectUserSegments(state)].join(),
  );
  return useOnShow(useAppSelector(selectHomePageStructureData), {
    outlineOf,
    cause,
    isWelcome: (shown) => isRefreshing || getPageComponents(shown).length === 0,
  });
}

function HomeList() {
  const hasFailed = useAppSelector(selectHasHomePageFailed);
  const { refreshing, onRefresh } = useHomeScreenRefresh();
  const page = usePageOnShow(refreshing);
  const { bounces, onScrollScreen } = useHandleHomeScreenScrollAndBounces();

  return (
    <FlexiPageStructure
      testID="screen_homepage"
      flexiPageData={page}
      // A refresh shows in the sections, not as a spinner.
      flexiPageLoading={refreshing}
      listHeaderComponent={<HomeListHeader loading={refreshing} />}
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
