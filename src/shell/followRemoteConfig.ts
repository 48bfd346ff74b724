import { checkAppErrorAction } from '@/core/actions';
import { setFetchedRemoteDataAction, settleRemoteDataAction } from '@/features/app/actions';
import { refreshConfig, unsubscribeConfigUpdates } from '@/features/app/refreshConfig';
import { remoteConfig } from '@/platform/remoteConfig';
import { store } from './store';

/**
 * How long screens wait for the new feature flags, in ms. After that they use the flags of the last start (`withLast`), or the
 * defaults (`withNone`).
 */
const PATIENCE = { withLast: 1500, withNone: 10_000 };

export function followRemoteConfig() {
  const settle = () => store.dispatch(settleRemoteDataAction());
  let patience = setTimeout(settle, PATIENCE.withNone);

  store.dispatch(setFetchedRemoteDataAction(false));
  refreshConfig(() => store.dispatch(setFetchedRemoteDataAction(true)), settle)
    .then(() => {
      if (remoteConfig.lastFetchStatus() !== 'success') return;
      clearTimeout(patience);
      patience = setTimeout(settle, PATIENCE.withLast);
    })
    .catch((failure) => {
      settle();
      store.dispatch(checkAppErrorAction(failure));
    });

  return () => {
    clearTimeout(patience);
    unsubscribeConfigUpdates();
  };
}
