import type { Dispatch } from '@reduxjs/toolkit';
import { startBackgroundTimer } from '@/platform/backgroundTimer';
import { basketMayHaveChangedAction } from '../actions';

const PAGE_ENDS_MS = 3000;

/**
 * Loads the basket again a few seconds after the customer has left a web page. By then, the service has received the last
 * changes from this page.
 */
export const rereadOnceEnded = (dispatch: Dispatch) =>
  void startBackgroundTimer(() => dispatch(basketMayHaveChangedAction()), PAGE_ENDS_MS);
