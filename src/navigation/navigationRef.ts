import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** A call made before the container is mounted is lost. */
export function goBack() {
  if (navigationRef.isReady()) navigationRef.goBack();
}
