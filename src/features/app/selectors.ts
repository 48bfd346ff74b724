import type { RootState } from '@/core/storeHooks';
import type { RouteName } from '@/navigation/routes';
import { AppMode, ErrorType } from './types';

export const selectIsExpressMode = (state: RootState) => state.app.appMode === AppMode.express;
export const appLoadingSelector = (state: RootState) => state.app.loading;
export const selectAppError = (state: RootState) => state.app.error;
/** Whether an error unmounts the whole app. The app mounts again when the error is gone. */
export const selectIsAppBarred = ({ app: { error } }: RootState) =>
  error?.errorType === ErrorType.maintenance || error?.errorType === ErrorType.updateRequired;
export const selectAppIsAuthDataWasFetched = (state: RootState) => state.app.isAuthDataWasFetched;
export const selectIsFetchedRemoteData = (state: RootState) => state.app.isFetchedRemoteData;
/**
 * Whether the app no longer waits for the feature flags: they have arrived, their fetch has failed, or the fetch took too long.
 */
export const selectIsRemoteDataSettled = (state: RootState) =>
  state.app.isFetchedRemoteData || state.app.isRemoteDataSettled;
export const selectAppIsSplashedClosed = (state: RootState) => state.app.splashClosed;
export const selectAppPreviousRoute = (state: RootState) => state.app.previousRoute as RouteName | undefined;
export const selectPopupOrScreenOrder = (state: RootState) => state.app.popupOrScreen;
export const selectIsTabNavigationBarHidden = (state: RootState) => state.app.isTabNavigationBarHidden;
export const selectShoppingRamSpecificConfig = (state: RootState) => state.app.ramSpecificConfig?.shopping;
