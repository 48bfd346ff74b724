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
 * Starts the service clients and the sagas when the first screen has rendered. If that screen must wait for the feature flags,
 * the services start in the meantime.
 */
export function Services() {
  const isScreenDue = useAppSelector(selectIsRemoteDataSettled);
  useEffect(() => (isScreenDue ? afterNextFrame(start) : whenIdle(start)), [isScreenDue]);
  return null;
}
