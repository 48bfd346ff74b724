import { type AppParamList, Routes } from '../routes';
import type { AppNavigation } from '../types';

type Request = {
  navigation: Pick<AppNavigation, 'getState' | 'navigate'>;
  pageHandle?: string | null;
  showBottomBar?: boolean;
};

/** Opens a content page, unless it is already the visible page. */
export function navigateToFlexiPage({ navigation, pageHandle, showBottomBar }: Request) {
  const top = navigation.getState().routes.at(-1);
  const params = top?.params as AppParamList[typeof Routes.FlexiPage];
  if (top?.name === Routes.FlexiPage && params?.flexiPageHandle === pageHandle) return;
  navigation.navigate(Routes.FlexiPage, { flexiPageHandle: pageHandle ?? '', showBottomBar });
}
