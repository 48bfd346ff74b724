import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { openRoutes, sampleOrderParams, startNavigation, step } from '@test/navigation';
import { renderWithStore, startStore } from '@test/store';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import { useDispatch } from 'react-redux';
import { TAB_BAR_HEIGHT } from '@/configuration/constants/layout';
import { INSTALLMENT_PAYMENT_FOR_BULKY_PRODUCTS } from '@/configuration/flags/flagKeys';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import { goBack, navigate, navigationRef } from '../navigationRef';
import { Routes } from '../routes';
import type { AppNavigation, ScreenProps } from '../types';
import { useHandleBottomBarVisibility, usePreventingScreenshots } from './screenHooks';
import { pushRouteBeforeCurrent, useGetTabStackScreenContentStyle } from './tabStackHooks';

const Stack = createNativeStackNavigator();
const Empty = () => null;

function Private({ navigation }: ScreenProps) {
  usePreventingScreenshots(useDispatch(), navigation);
  useHandleBottomBarVisibility({ hideBottomBar: true });
  return null;
}

async function startStack() {
  const app = await startStore();
  renderWithStore(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={Routes.MoreList} component={Empty} />
        <Stack.Screen name={Routes.BankInfo} component={Private as ComponentType} />
        <Stack.Screen name={Routes.RefundOptions} component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
    app,
  );
  return app;
}

test('a screen forbids screenshots and hides the tab bar only while it is focused', async () => {
  const app = await startStack();
  const held = () => [app.getState().app.screenshotPrevent, app.getState().app.isTabNavigationBarHidden];

  await step(() => navigate(Routes.BankInfo));
  expect(held()).toEqual(['enabled', true]);
  await step(() => navigate(Routes.RefundOptions));
  expect(held()).toEqual(['disabled', false]);
  await step(goBack);
  expect(held()).toEqual(['enabled', true]);
  await step(goBack);
  expect(held()).toEqual(['disabled', false]);
});

test('on iOS the tab bar does not cover the end of a screen, and screens without a tab bar have no empty strip', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const app = await startStore();
  let styleOf: ReturnType<typeof useGetTabStackScreenContentStyle> | undefined;
  function Probe() {
    styleOf = useGetTabStackScreenContentStyle();
    return null;
  }
  renderWithStore(<Probe />, app);

  expect(styleOf?.({ name: Routes.OrderList })).toEqual({ paddingBottom: TAB_BAR_HEIGHT });
  expect(styleOf?.({ name: Routes.ProductDetails })).toBeUndefined();
  expect(styleOf?.({ name: Routes.PrivacySettings, params: { withTabBar: false } })).toBeUndefined();
  await step(() => app.dispatch(setTabNavigationBarHidden(true)));
  expect(styleOf?.({ name: Routes.OrderList })).toBeUndefined();
});

test('adding a screen below the current one does not mount the current one again', async () => {
  await startStack();
  const shown = navigationRef.getCurrentRoute()?.key;
  const navigation = { dispatch: navigationRef.dispatch, getState: navigationRef.getRootState };
  await step(() => pushRouteBeforeCurrent(navigation as AppNavigation, Routes.RefundOptions));
  expect(openRoutes()).toBe('RefundOptions, MoreList');
  expect(navigationRef.getCurrentRoute()?.key).toBe(shown);
});

test.each([false, true])(
  'with installments %s, an order stays open while another page covers it',
  async (isOn) => {
    await startNavigation({ signedIn: true, remote: { [INSTALLMENT_PAYMENT_FOR_BULKY_PRODUCTS]: isOn } });
    await step(() => navigate(Routes.Orders, { screen: Routes.OrderDetails, params: sampleOrderParams }));
    expect(openRoutes()).toBe('Main > Orders > OrderList, OrderDetails');
    await step(() => navigate(Routes.MyDocumentsV2));
    expect(openRoutes()).toBe('Main, MyDocumentsV2');
    await step(goBack);
    expect(openRoutes()).toBe('Main > Orders > OrderList, OrderDetails');
  },
);
