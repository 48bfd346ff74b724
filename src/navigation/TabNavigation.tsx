import { getFocusedRouteNameFromRoute, type Route } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import {
  BC_ENABLE_BASKET_CACHE,
  BC_ENABLE_STANDALONE_BASKET,
  SHOPPING_ON_DEMAND_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { afterMs, useLater } from '@/core/Later';
import { useAppSelector } from '@/core/storeHooks';
import { whenIdle } from '@/core/whenIdle';
import { Loader } from '@/design/components/Loader';
import { selectIsRemoteDataSettled } from '@/features/app/selectors';
import { tabRouter } from './routers';
import { Routes } from './routes';
import { screens } from './screens';
import { BasketNavigation } from './stacks/BasketNavigation';
import { ExpressNavigation } from './stacks/ExpressNavigation';
import { FavouritesNavigation } from './stacks/FavouritesNavigation';
import { MoreNavigation } from './stacks/MoreNavigation';
import { OrdersNavigation } from './stacks/OrdersNavigation';
import { ShoppingNavigation } from './stacks/ShoppingNavigation';
import { useConsentRefresh } from './startUp/useConsentRefresh';
import { createTabNavigator } from './TabNavigator';
import { TabBar } from './tabBar/TabBar';

/** The first screens behind the buttons of the tab bar. Their code is preloaded in this order. */
const FIRST_SCREENS = [
  Routes.BasketMain,
  Routes.OrderList,
  Routes.MoreList,
  Routes.FlexiPage,
  Routes.FavouriteList,
  Routes.NoAccount,
] as const;

const Tab = createTabNavigator();

function tabOptions({ route }: { route: Route<string> }) {
  if (route.name === Routes.More) return {};
  const isProductPage = getFocusedRouteNameFromRoute(route) === Routes.ProductDetails;
  const overContent = Platform.OS === 'ios' ? styles.barOverContent : undefined;
  return { tabBarStyle: isProductPage ? styles.noBar : overContent };
}

const DROPPED = { isDropped: true };

function Tabs() {
  const hasExpress = useFeatureToggle(SHOPPING_ON_DEMAND_ENABLED);
  const isStandaloneBasket = useFeatureToggle(BC_ENABLE_STANDALONE_BASKET);
  const isBasketCached = useFeatureToggle(BC_ENABLE_BASKET_CACHE);
  useEffect(() => whenIdle(...FIRST_SCREENS.map((name) => screens[name].preload)), []);

  return (
    <Tab.Navigator
      UNSTABLE_router={tabRouter}
      backBehavior="history"
      screenOptions={tabOptions}
      tabBar={(props) => <TabBar {...props} />}
    >
      <Tab.Screen
        name={Routes.Shopping}
        component={ShoppingNavigation as ComponentType}
        options={{ isReady: true }}
      />
      {hasExpress && (
        <Tab.Screen name={Routes.Express} getComponent={() => ExpressNavigation} options={DROPPED} />
      )}
      <Tab.Screen
        name={Routes.Favourites}
        getComponent={() => FavouritesNavigation as ComponentType}
        options={DROPPED}
      />
      <Tab.Screen
        name={Routes.Basket}
        getComponent={() => BasketNavigation as ComponentType}
        options={{ isDropped: isStandaloneBasket && !isBasketCached }}
      />
      <Tab.Screen
        name={Routes.Orders}
        getComponent={() => OrdersNavigation as ComponentType}
        options={DROPPED}
      />
      <Tab.Screen name={Routes.More} getComponent={() => MoreNavigation} options={DROPPED} />
    </Tab.Navigator>
  );
}

/** Shows the loader only after 400 ms, because the feature flags usually arrive sooner. */
const whenSlow = afterMs(400);

function StartUpLoader() {
  return <Loader hideLoader={!useLater(whenSlow)} />;
}

/**
 * Renders the tabs when the app no longer waits for the feature flags, because the flags decide which tabs and screens exist.
 * After that, the tabs stay mounted.
 */
export function TabNavigation() {
  const isSettled = useAppSelector(selectIsRemoteDataSettled);
  const [hasSettled, setHasSettled] = useState(isSettled);
  if (isSettled && !hasSettled) setHasSettled(true);
  useConsentRefresh();

  if (!hasSettled) return <StartUpLoader />;
  return <Tabs />;
}

const styles = StyleSheet.create({
  noBar: { display: 'none' },
  barOverContent: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
