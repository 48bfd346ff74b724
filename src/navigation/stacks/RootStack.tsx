import { StackActions } from '@react-navigation/native';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ADDRESS_LIST_V2_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { isToChoose } from '@/features/account/addresses/isToChoose';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { CloseIcon } from '@/icons/table/controls';
import { Header } from '../headers/Header';
import { rootRouter } from '../routers';
import { Routes } from '../routes';
import { ShoppingScrollProvider } from '../scrollContexts';
import { TabNavigation } from '../TabNavigation';
import { useBasketOptions } from './BasketNavigation';
import {
  BusinessOnboardingNavigation,
  LoyaltyNavigation,
  LoyaltyRewardsCampaignNavigation,
} from './featureStacks';
import { usePages } from './pages';
import { OVER_THE_SCREEN, Stack, StackNavigator, screen, titled, WEB_PAGE } from './Stack';

/** The header of the second and last step of creating a member id. Its close button closes both steps. */
function BusinessUploadHeader(props: NativeStackHeaderProps) {
  return (
    <View style={sharedStyles.divider}>
      <Header
        {...props}
        rightIcon={<CloseIcon size={24} />}
        onPressHeaderRight={() => props.navigation.dispatch(StackActions.pop(2))}
      />
      <View style={styles.progress} />
    </View>
  );
}

export function RootStack() {
  const { t } = useTranslation();
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const isAddressListV2 = useFeatureToggle(ADDRESS_LIST_V2_ENABLED);
  const basketOptions = useBasketOptions();
  const pages = usePages({ isAboveTabs: true });

  return (
    <ShoppingScrollProvider>
      <StackNavigator
        UNSTABLE_router={rootRouter}
        screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
      >
        <Stack.Screen name={Routes.Main} component={TabNavigation} />
        {screen(Routes.WebView, WEB_PAGE)}
        {screen(Routes.WebViewV2, WEB_PAGE)}
        {screen(Routes.MyDocumentsV2, titled(t('TMIDGeneration.myDocuments.title')))}
        {screen(Routes.BusinessUpload, {
          ...titled('2 / 2'),
          header: (props) => <BusinessUploadHeader {...props} />,
        })}
        {screen(Routes.NoAccount)}
        {screen(Routes.AccountLinkage, OVER_THE_SCREEN)}
        <Stack.Screen name={Routes.BusinessOnboarding} component={BusinessOnboardingNavigation} />
        <Stack.Screen name={Routes.Loyalty} component={LoyaltyNavigation} />
        <Stack.Screen name={Routes.LoyaltyRewardsCampaign} component={LoyaltyRewardsCampaignNavigation} />
        {screen(
          Routes.NotificationsHistory,
          titled(t('notification.notificationsHistoryScreenHeaderTitle'), { showUnderline: true }),
        )}
        {isSignedIn && (
          <>
            {screen(Routes.AddressList, ({ route }) =>
              titled(
                isAddressListV2 || isToChoose(route.params) ? t('address.title.addressTitle') : undefined,
              ),
            )}
            {screen(Routes.MapFullView)}
            {screen(Routes.AddressDetails, { header: (props) => <Header {...props} /> })}
          </>
        )}
        {screen(Routes.BasketMain, basketOptions)}
        <Stack.Group screenOptions={titled()}>{pages}</Stack.Group>
      </StackNavigator>
    </ShoppingScrollProvider>
  );
}

const styles = StyleSheet.create({
  progress: { height: 2, backgroundColor: colors.tds_global_color_red_90 },
});
