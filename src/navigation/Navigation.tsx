import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { inOneGo, Later } from '@/core/Later';
import { useAppSelector } from '@/core/storeHooks';
import { noteTouch } from '@/core/visit';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { selectIsRemoteDataSettled } from '@/features/app/selectors';
import { BottomMessage } from '@/features/location/components/BottomMessage';
import { selectMultiStoreError } from '@/features/location/selectors';
import { FeedbackModalHost } from '@/features/notifications/components/FeedbackModalHost';
import { errorMonitoring } from '@/platform/errorMonitoring';
import { GestureRoot } from '@/platform/gestureRoot';
import { AppWideWork } from './AppWideWork';
import { BesideScreens } from './BesideScreens';
import { useCurrentRouteName } from './hooks/useCurrentRouteName';
import { LoyaltySheetsHost } from './LoyaltySheetsHost';
import { ConfigureNavigateUsingInAppPath } from './links/ConfigureNavigateUsingInAppPath';
import { IncomingLinks } from './links/IncomingLinks';
import { navigationRef } from './navigationRef';
import { ProductSheetHost } from './ProductSheetHost';
import { Routes } from './routes';
import { RootStack } from './stacks/RootStack';
import { useStartUpLoads } from './startUp/useStartUpLoads';

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.tds_global_color_white },
};

/**
 * Loads the data that the whole app needs. This is a separate component, so that a change of this data does not render the
 * navigators again.
 */
function StartUpLoads() {
  useStartUpLoads();
  return null;
}

const BROWSING_ROUTES: readonly unknown[] = [
  Routes.HomePage,
  Routes.ProductList,
  Routes.FreshListPage,
  Routes.RecommendationDetails,
  Routes.SubCategoryList,
  Routes.BarcodeScanner,
];

/** Warns on the browsing screens if no store delivers to the chosen location. */
function NoDeliveryMessage() {
  const { t } = useTranslation();
  const hasError = Boolean(useAppSelector(selectMultiStoreError));
  const routeName = useCurrentRouteName();
  if (!hasError || !BROWSING_ROUTES.includes(routeName)) return null;
  return <BottomMessage message={t('multistore.message.weAreUnableToDeliver')} />;
}

/** Mounts `AppWideWork` when the app no longer waits for the feature flags. */
function AppWide() {
  const isSettled = useAppSelector(selectIsRemoteDataSettled);
  const [hasSettled, setHasSettled] = useState(isSettled);
  if (isSettled && !hasSettled) setHasSettled(true);
  return hasSettled && <AppWideWork />;
}

function onTouch() {
  noteTouch();
  return false;
}

export function Navigation({ linkingEnabled = true }: { linkingEnabled?: boolean }) {
  function onReady() {
    errorMonitoring.routingInstrumentation.registerNavigationContainer(navigationRef);
  }

  return (
    <GestureRoot style={styles.root}>
      <Later wait={inOneGo}>
        <StartUpLoads />
      </Later>
      <View testID="root_view" style={sharedStyles.flex1} onStartShouldSetResponderCapture={onTouch}>
        <NavigationContainer
          ref={navigationRef}
          theme={theme}
          documentTitle={{ enabled: false }}
          onReady={onReady}
        >
          <ConfigureNavigateUsingInAppPath />
          <IncomingLinks linkingEnabled={linkingEnabled} />
          <RootStack />
          <BesideScreens>
            <AppWide />
            <ProductSheetHost />
            <LoyaltySheetsHost />
          </BesideScreens>
        </NavigationContainer>
        <NoDeliveryMessage />
        <FeedbackModalHost />
      </View>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: colors.tds_global_color_white },
});
