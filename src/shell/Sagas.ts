import { useEffect } from 'react';
import { lazyCode } from '@/core/lazyCode';
import { useAppSelector } from '@/core/storeHooks';
import { afterNextFrame, whenIdle } from '@/core/whenIdle';
import { selectIsRemoteDataSettled } from '@/features/app/selectors';
import { startSagas } from './store';

const RETRY_DELAY = 3000;

const sagas = lazyCode(async () => startSagas((await import('./store/rootSaga')).rootSaga));

function start() {
  sagas.load().catch(() => setTimeout(start, RETRY_DELAY));
}

/**
 * The first screen is drawn from stored state, so the sagas, with their documents and mappers, start just after it;
 * or sooner, while there is nothing to do but wait for the flags. No action is lost on them meanwhile.
 */
export function Sagas() {
  const isScreenDue = useAppSelector(selectIsRemoteDataSettled);
  useEffect(() => (isScreenDue ? afterNextFrame(start) : whenIdle(start)), [isScreenDue]);
  return null;
}
