import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute, type Route, useNavigationState } from '@react-navigation/native';
import { type ComponentType, type ReactElement, useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import {
  BC_ENABLE_BASKET_CACHE,
  BC_ENABLE_STANDALONE_BASKET,
  SHOPPING_ON_DEMAND_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { Loader } from '@/design/components/Loader';
import { selectIsRemoteDataSettled } from '@/features/app/selectors';
import { LoyaltySheetsHost } from './LoyaltySheetsHost';
import { ProductSheetHost } from './ProductSheetHost';
import { appRouter } from './routers';
import { Routes } from './routes';
import { BasketNavigation } from './stacks/BasketNavigation';
import { ExpressNavigation } from './stacks/ExpressNavigation';
import { FavouritesNavigation } from './stacks/FavouritesNavigation';
import { MoreNavigation } from './stacks/MoreNavigation';
import { OrdersNavigation } from './stacks/OrdersNavigation';
import { ShoppingNavigation } from './stacks/ShoppingNavigation';
import { useConsentRefresh } from './startUp/useConsentRefresh';
import { TabBar } from './tabBar/TabBar';

const LOADER_DELAY = 400;

const Tab = createBottomTabNavigator();

function tabOptions({ route }: { route: Route<string> }): BottomTabNavigationOptions {
  if (route.name === Routes.More) return { headerShown: false };
  const isProductPage = getFocusedRouteNameFromRoute(route) === Routes.ProductDetails;
  const overContent = Platform.OS === 'ios' ? styles.barOverContent : undefined;
  return { headerShown: false, tabBarStyle: isProductPage ? styles.noBar : overContent };
}

type TabLayout = { route: Route<string>; children: ReactElement; keep?: boolean };

/** Drops a tab's stack when another tab is chosen. A page that only covers the tabs leaves it standing. */
function WhileChosen({ route, children, keep }: TabLayout) {
  const isChosen = useNavigationState((tabs) => tabs.routes[tabs.index]?.key === route.key);
  return isChosen || keep ? children : null;
}

const droppedOnBlur = (props: TabLayout) => <WhileChosen {...props} />;

function Tabs() {
  const hasExpress = useFeatureToggle(SHOPPING_ON_DEMAND_ENABLED);
  const isStandaloneBasket = useFeatureToggle(BC_ENABLE_STANDALONE_BASKET);
  const isBasketCached = useFeatureToggle(BC_ENABLE_BASKET_CACHE);

  return (
    <Tab.Navigator
      UNSTABLE_router={appRouter}
      backBehavior="history"
      screenOptions={tabOptions}
      tabBar={(props) => <TabBar {...props} />}
    >
      <Tab.Screen
        name={Routes.Shopping}
        component={ShoppingNavigation as ComponentType}
        options={{ lazy: false }}
      />
      {hasExpress && (
        <Tab.Screen name={Routes.Express} component={ExpressNavigation} layout={droppedOnBlur} />
      )}
      <Tab.Screen
        name={Routes.Favourites}
        component={FavouritesNavigation as ComponentType}
        layout={droppedOnBlur}
      />
      <Tab.Screen
        name={Routes.Basket}
        component={BasketNavigation as ComponentType}
        layout={(props) => <WhileChosen {...props} keep={isBasketCached || !isStandaloneBasket} />}
      />
      <Tab.Screen name={Routes.Orders} component={OrdersNavigation as ComponentType} layout={droppedOnBlur} />
      <Tab.Screen name={Routes.More} component={MoreNavigation} layout={droppedOnBlur} />
    </Tab.Navigator>
  );
}

/** The flags mostly arrive sooner than the animation's player would load. */
function StartUpLoader() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), LOADER_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return <Loader hideLoader={!isSlow} />;
}

/** The set of tabs and many screens depend on the flags, so the tabs wait for them, once. */
export function TabNavigation() {
  const isSettled = useAppSelector(selectIsRemoteDataSettled);
  const [hasSettled, setHasSettled] = useState(isSettled);
  if (isSettled && !hasSettled) setHasSettled(true);
  useConsentRefresh();

  if (!hasSettled) return <StartUpLoader />;
  return (
    <>
      <Tabs />
      <ProductSheetHost />
      <LoyaltySheetsHost />
    </>
  );
}

const styles = StyleSheet.create({
  noBar: { display: 'none' },
  barOverContent: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
