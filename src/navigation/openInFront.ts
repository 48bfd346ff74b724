import { StackActions } from '@react-navigation/native';
import { storeFacade } from '@/core/storeFacade';
import { selectIsExpressMode } from '@/features/app/selectors';
import { dispatch, navigationRef, screenInFront, tabInFront } from './navigationRef';
import { type NestedParams, type RouteName, Routes } from './routes';

const isSame = (one: unknown, other: unknown) => JSON.stringify(one ?? {}) === JSON.stringify(other ?? {});

/**
 * Opens a page on top of the screen in front, whichever that is: one step back gives that screen as it was. `navigate`
 * may return to a page that lies open further down. What is in front already, as after a double tap, stays as it is.
 */
export function openInFront(name: RouteName, params?: object) {
  const front = screenInFront();
  const { screen, params: inner }: NestedParams = params ?? {};
  const isOpen = screen
    ? front?.name === screen && isSame(front.params, inner)
    : front?.name === name && isSame(front.params, params);
  if (isOpen) return;
  const state = storeFacade.getState();
  // A link has left the express mode: its page stands above the express shop, not in it.
  const hasLeftExpress = tabInFront() === Routes.Express && state && !selectIsExpressMode(state);
  const target = hasLeftExpress ? navigationRef.getRootState()?.key : undefined;
  dispatch({ ...StackActions.push(name, params), ...(target && { target }) });
}
