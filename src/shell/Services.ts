import { useEffect } from 'react';
import { AppState } from 'react-native';
import { lazyCode } from '@/core/lazyCode';
import { useAppSelector } from '@/core/storeHooks';
import { afterNextFrame, whenIdle } from '@/core/whenIdle';
import { selectIsRemoteDataSettled } from '@/features/app/selectors';
import { startSagas } from './store';

const RETRY_DELAY = 3000;

/** Lets the app handle a tap or render a frame between two long steps. */
const pause = () => new Promise((resolve) => setTimeout(resolve));

const services = lazyCode(async () => {
  await import('@/clients/registry');
  await pause();
  const { rootSaga } = await import('./store/rootSaga');
  await pause();
  startSagas(rootSaga);
  const { keepSession } = await import('@/clients/sessionToken');
  // Renews an expired session when the customer returns to the app, because an open web page needs a cookie with a valid token.
  AppState.addEventListener('change', (state) => void (state === 'active' && keepSession()));
});

function start() {
  services.load().catch(() => setTimeout(start, RETRY_DELAY));
}

/**
 * Loads and starts the service clients and the sagas right after the first screen, which renders from stored state. They start
 * earlier if the app is still waiting for the feature flags. Actions that are dispatched before the start are handled later.
 */
export function Services() {
  const isScreenDue = useAppSelector(selectIsRemoteDataSettled);
  useEffect(() => (isScreenDue ? afterNextFrame(start) : whenIdle(start)), [isScreenDue]);
  return null;
}
