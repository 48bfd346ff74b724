import type { ParamListBase, RouteProp } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';
import { View } from 'react-native';
import { ownValue } from '@/core/ownValue';
import { sharedStyles } from '@/design/sharedStyles';
import { Header, type HeaderOptions } from '../headers/Header';
import { Routes } from '../routes';
import { type ScreenName, screens } from '../screens';

export const Stack = createNativeStackNavigator();

export type Options = NativeStackNavigationOptions;
type OptionsByRoute = (screen: { route: RouteProp<ParamListBase> }) => Options;

/** Registers a route with its screen of the table, or with the screen of another route. */
export const screen = (name: ScreenName, options?: Options | OptionsByRoute, shown: ScreenName = name) => (
  <Stack.Screen name={name} component={screens[shown] as ComponentType} options={options} />
);

const TEST_IDS = {
  [Routes.Main]: 'tab_stack_screen',
  [Routes.WebView]: 'webview_stack_screen',
  [Routes.WebViewV2]: 'webview_stack_screen',
  [Routes.SuggestedList]: 'webview_stack_screen',
  [Routes.NoAccount]: 'no_account_stack_screen',
  [Routes.BusinessOnboarding]: 'business_stack_screen',
  [Routes.UnpublishedProduct]: 'unpublished_product_screen',
};

/** A navigator's `screenLayout`: marks each screen for device automation and journeys, whatever it shows. */
export function withTestId({ route, children }: { route: { name: string }; children: ReactElement }) {
  return (
    <View testID={ownValue(TEST_IDS, route.name) ?? `route_${route.name}`} style={sharedStyles.flex1}>
      {children}
    </View>
  );
}

/** The plain header: a way back, the title, and unless asked for nothing on the right. */
export const titled = (title?: string, header?: HeaderOptions): Options => ({
  title,
  headerShown: true,
  header: (props) => <Header {...props} headerRightDisabled {...header} />,
});

export const NO_HEADER: Options = { headerShown: false };

export const WEB_PAGE: Options = {
  headerShown: false,
  animation: 'slide_from_bottom',
  gestureEnabled: false,
};

/** For a route that is only a sheet: the screen below stays in view. */
export const OVER_THE_SCREEN: Options = {
  headerShown: false,
  presentation: 'transparentModal',
  animation: 'none',
  contentStyle: { backgroundColor: 'transparent' },
};
