import type { ParamListBase, RouteProp } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { Header, type HeaderOptions } from '../headers/Header';
import { type ScreenName, screens } from '../screens';

export const Stack = createNativeStackNavigator();

export type Options = NativeStackNavigationOptions;
type OptionsByRoute = (screen: { route: RouteProp<ParamListBase> }) => Options;

/** Registers a route with its screen of the table, or with the screen of another route. */
export const screen = (name: ScreenName, options?: Options | OptionsByRoute, shown: ScreenName = name) => (
  <Stack.Screen name={name} component={screens[shown] as ComponentType} options={options} />
);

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
