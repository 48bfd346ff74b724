import { StatusBar } from 'expo-status-bar';
import { useEffect, useLayoutEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { clientKeys } from '@/clients/clientKeys';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { FlashMessageHost } from '@/design/flashMessage/FlashMessageHost';
import { appFlashMessageRef } from '@/design/flashMessage/showFlashMessage';
import { componentKitTheme, ThemeProvider } from '@/design/theme';
import { selectIsFetchedRemoteData } from '@/features/app/selectors';
import { getSessionAction } from '@/features/auth/actions';
import { selectIdToken, selectSessionId } from '@/features/auth/selectors';
import { setShowModalMultiStore } from '@/features/location/actions';
import { MultiStoreShowModalType } from '@/features/location/types';
import { Navigation } from '@/navigation/Navigation';
import { MessageDetailsModal } from './MessageDetailsModal';

/** Creates the service clients again when the token, the environment, the location or the feature flags change. */
function useServiceClients(sessionId: string) {
  const idToken = useAppSelector(selectIdToken) ?? '';
  const env = useAppSelector((state) => state.app.env);
  const zipCode = useAppSelector((state) => state.multiStore.zipCode);
  // The client library reads the feature flags only when a client is created. So the clients are created again when the flags
  // have loaded.
  const hasFlags = useAppSelector(selectIsFetchedRemoteData);

  // Uses a layout effect, so that the service clients have the token before the screens' effects send the first requests.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another environment or location needs new clients too
  useLayoutEffect(() => {
    clientKeys.set({ idToken, sessionId });
  }, [env, zipCode, sessionId, idToken, hasFlags]);
}

export function Root() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const sessionId = useAppSelector(selectSessionId) ?? '';
  useServiceClients(sessionId);

  useEffect(() => {
    if (sessionId) dispatch(getSessionAction({ sessionId, refresh: false }));
  }, [dispatch, sessionId]);

  useEffect(() => {
    if (store.getState().multiStore.error)
      store.dispatch(setShowModalMultiStore(MultiStoreShowModalType.default));
  }, [store]);

  return (
    <ThemeProvider value={componentKitTheme}>
      <StatusBar style="dark" />
      <Navigation />
      <MessageDetailsModal />
      <FlashMessageHost ref={appFlashMessageRef} />
    </ThemeProvider>
  );
}
