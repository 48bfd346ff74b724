import { type AppParamList, Routes } from '../routes';
import type { AppNavigation } from '../types';

type Request = {
  navigation: Pick<AppNavigation, 'getState' | 'push'>;
  pageHandle?: string | null;
  showBottomBar?: boolean;
};

export function canPushFlexiPage({ navigation, pageHandle }: Request) {
  const top = navigation.getState().routes.at(-1);
  const params = top?.params as AppParamList[typeof Routes.FlexiPage];
  return top?.name !== Routes.FlexiPage || params?.flexiPageHandle !== pageHandle;
}

/** Pushes a content page unless it is already on top. */
export function navigateToFlexiPage(request: Request) {
  if (!canPushFlexiPage(request)) return;
  const { navigation, pageHandle, showBottomBar } = request;
  navigation.push(Routes.FlexiPage, { flexiPageHandle: pageHandle ?? '', showBottomBar });
}
