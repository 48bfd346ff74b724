import type { NavigationState } from '@react-navigation/native';
import { VOROVIRAR_FLEXIPAGE_HANDLE } from '@/configuration/flags/valueKeys';
import { getRemoteValue } from '@/configuration/remoteConfig';
import { type AppParamList, Routes } from './routes';

export const getMallHandle = () => getRemoteValue(VOROVIRAR_FLEXIPAGE_HANDLE).asString();

/** Whether the route is the mall. The mall is not a tab, but a content page in the shopping stack. */
export const isMallPage = ({ name, params }: { name: string; params?: object }) =>
  name === Routes.FlexiPage &&
  (params as AppParamList[typeof Routes.FlexiPage])?.flexiPageHandle === getMallHandle();

export function isVorovIrarTabActive(tabs: NavigationState) {
  const tab = tabs.routes[tabs.index];
  const stack = tab?.name === Routes.Shopping ? tab.state : undefined;
  const routes = stack?.routes ?? [];
  const mall = routes.findIndex(isMallPage);
  return {
    isVorovIrarTabButtonActive: mall > routes.findIndex(({ name }) => name === Routes.HomePage),
    isVorovIrarScreenActive: mall === stack?.index,
  };
}
