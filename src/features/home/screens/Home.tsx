import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { BrandLogo } from '@/design/components/BrandLogo';
import { InViewContext } from '@/design/components/InView';
import { Notice } from '@/design/molecules/Notice';
import { colors } from '@/design/tokens/colors';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import { OnDemandExpressBanner } from '@/features/express/components/OnDemandExpressBanner';
import { DetectLanguageModalContainer } from '@/features/language/components/DetectLanguageModalContainer';
import { LocationSelector } from '@/features/location/components/LocationSelector';
import { OutsideArea } from '@/features/location/components/OutsideArea';
import {
  useInitializeOneSignalForLoginUser,
  useRequestNotification,
  useUpdateLanguageOnOnesignal,
  useUpdateOnesignalDetails,
} from '@/features/notifications/hooks/pushHooks';
import { useHandleInAppMessages } from '@/features/notifications/hooks/useHandleInAppMessages';
import { clearSearchVariablesAction, resetFilterAction, setEventDataAction } from '@/features/search/actions';
import type { Routes } from '@/navigation/routes';
import { useScrollHandler } from '@/navigation/scrollContexts';
import type { ScreenProps } from '@/navigation/types';
import { TOP_BANNER_HEIGHT } from '../headerDimensions';
import {
  useCheckCookiesInfo,
  useConsentUpdatedAlert,
  useFetchZipCodeDetails,
  useIdentifyAnalyticsUser,
  useRefetchZipcodesOnFocus,
  useResetStoresOnExpressMode,
  useSegmentUpdate,
} from '../hooks/homeScreenHooks';
import { useAbsoluteHeaderHeight } from '../hooks/useAbsoluteHeaderAnimation';
import { useHandleDeeplinksAndNotifications } from '../hooks/useHandleDeeplinksAndNotifications';
import { selectHomePageStructureLoading } from '../selectors';

type Props = ScreenProps<typeof Routes.HomePage>;

/** The screen's side work, apart from its content so that it does not draw that again. */
function HomeEffects({ route }: Pick<Props, 'route'>) {
  const isFocused = useIsFocused();
  useInitializeOneSignalForLoginUser();
  useUpdateOnesignalDetails();
  useUpdateLanguageOnOnesignal();
  useRequestNotification();
  useRefetchZipcodesOnFocus();
  useConsentUpdatedAlert();
  useFetchZipCodeDetails();
  useResetStoresOnExpressMode();
  useCheckCookiesInfo();
  useIdentifyAnalyticsUser();
  useSegmentUpdate();
  useDispatchWhen(true, resetFilterAction, [route.params]);
  useDispatchWhen(isFocused, () => setTabNavigationBarHidden(false));
  useDispatchWhen(isFocused, () => setEventDataAction(null));
  useDispatchWhen(isFocused, clearSearchVariablesAction);
  // After the resets above, which would undo the search that it sets up.
  useHandleDeeplinksAndNotifications(route.params);
  useHandleInAppMessages();
  return null;
}

export function Home({ navigation, route }: Props) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const isLoading = useAppSelector(selectHomePageStructureLoading);
  const headerHeight = useAbsoluteHeaderHeight();
  const onScrollScreen = useScrollHandler();

  return (
    <InViewContext value={{ enableInView: isFocused }}>
      <HomeEffects route={route} />
      <Animated.ScrollView
        testID="screen_homepage"
        contentContainerStyle={styles.page}
        scrollEventThrottle={16}
        onScroll={onScrollScreen}
      >
        <LinearGradient
          colors={[colors.tds_global_color_red_10, colors.tds_global_color_white]}
          style={[styles.banner, { paddingTop: headerHeight, height: headerHeight + TOP_BANNER_HEIGHT }]}
        >
          <BrandLogo sizeLogo={200} />
        </LinearGradient>
        <OnDemandExpressBanner />
        <Notice image="onboardingSlide1" title={t('screens.names.home')} text={t('screens.comingSoon')} />
      </Animated.ScrollView>
      {!isLoading && <OutsideArea />}
      <DetectLanguageModalContainer navigation={navigation}>
        <LocationSelector navigation={navigation} routeName={route.name} />
      </DetectLanguageModalContainer>
    </InViewContext>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  banner: { alignItems: 'center', justifyContent: 'center' },
});
