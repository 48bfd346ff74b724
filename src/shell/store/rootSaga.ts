import { all } from 'redux-saga/effects';
import type { Watcher } from '@/core/watchers';

const featureRoots: Watcher[][] = [];

export function* rootSaga() {
  yield all(featureRoots.flat());
}
