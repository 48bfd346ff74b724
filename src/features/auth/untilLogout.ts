import { call, race, take } from 'redux-saga/effects';
import { clearTokenAction } from '@/features/account/actions';
import { logoutAction } from './actions';

/** Wraps a worker that loads a customer's data, so that a reply which comes after their logout stores nothing. */
export const untilLogout = <Action>(worker: (action: Action) => unknown) =>
  function* (action: Action) {
    yield race([call(worker, action), take([logoutAction.type, clearTokenAction.type])]);
  };
