import { useEffect } from 'react';
import { AppState } from 'react-native';
import { lazyCode } from '@/core/lazyCode';
import { useAppSelector } from '@/core/storeHooks';
import { afterNextFrame, whenIdle } from '@/core/whenIdle';
import { selectIsRemoteDataSettled } from '@/features/app/selectors';
import { startSagas } from './store';

const RETRY_DELAY = 3000;

/** Lets a tap or a frame in between two long steps. */
const pause = () => new Promise((resolve) => setTimeout(resolve));

const services = lazyCode(async () => {
  await import('@/clients/registry');
  await pause();
  const { rootSaga } = await import('./store/rootSaga');
  await pause();
  startSagas(rootSaga);
  const { keepSession } = await import('@/clients/sessionToken');
  // A web page that the customer comes back to needs a cookie that is in force.
  AppState.addEventListener('change', (state) => void (state === 'active' && keepSession()));
});

function start() {
  services.load().catch(() => setTimeout(start, RETRY_DELAY));
}

/**
 * The first screen is drawn from stored state, so the clients and the sagas start just after it; or sooner, while there
 * is nothing to do but wait for the flags. No action is lost on them meanwhile.
 */
export function Services() {
  const isScreenDue = useAppSelector(selectIsRemoteDataSettled);
  useEffect(() => (isScreenDue ? afterNextFrame(start) : whenIdle(start)), [isScreenDue]);
  return null;
}
