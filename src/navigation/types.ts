import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { AppParamList, RouteName } from './routes';

/** The navigation object of a screen, in any of the app's stacks. */
export type AppNavigation = NativeStackNavigationProp<ParamListBase>;

export type ScreenProps<Name extends RouteName = RouteName> = {
  navigation: AppNavigation;
  route: RouteProp<AppParamList, Name>;
};
