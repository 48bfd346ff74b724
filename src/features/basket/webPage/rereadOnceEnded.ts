import type { Dispatch } from '@reduxjs/toolkit';
import { startBackgroundTimer } from '@/platform/backgroundTimer';
import { basketMayHaveChangedAction } from '../actions';

const PAGE_ENDS_MS = 3000;

/**
 * Loads the basket again a few seconds after the customer has left a page. By then, the service has received the page's last
 * changes.
 */
export const rereadOnceEnded = (dispatch: Dispatch) =>
  void startBackgroundTimer(() => dispatch(basketMayHaveChangedAction()), PAGE_ENDS_MS);
