import { onLatest } from '@/core/watchers';
import { clearDeviceBasketAction } from './actions';
import { clearDeviceBasketSaga } from './clearDeviceBasketSaga';

export const basketSagas = [onLatest(clearDeviceBasketAction, clearDeviceBasketSaga)];
