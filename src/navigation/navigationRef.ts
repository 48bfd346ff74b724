import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import type { AppParamList, RouteName } from './routes';

/** For code without a screen. A call made before the container is mounted is lost. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export function navigate<Name extends RouteName>(name: Name, params?: AppParamList[Name]) {
  if (navigationRef.isReady()) navigationRef.navigate<string>(name, params);
}

export function goBack() {
  if (navigationRef.isReady()) navigationRef.goBack();
}

export function dispatch(action: Parameters<typeof navigationRef.dispatch>[0]) {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

export const getCurrentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);
export const getCurrentRouteName = () => getCurrentRoute()?.name;
