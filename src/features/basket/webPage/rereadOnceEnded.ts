import type { Dispatch } from '@reduxjs/toolkit';
import { startBackgroundTimer } from '@/platform/backgroundTimer';
import { basketMayHaveChangedAction } from '../actions';

const PAGE_ENDS_MS = 3000;

/** What a page had sent as it was left has reached the service by then. */
export const rereadOnceEnded = (dispatch: Dispatch) =>
  void startBackgroundTimer(() => dispatch(basketMayHaveChangedAction()), PAGE_ENDS_MS);
