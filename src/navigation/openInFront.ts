import { StackActions } from '@react-navigation/native';
import { hasLeftExpress } from './leftExpress';
import { dispatch, navigationRef, screenInFront } from './navigationRef';
import type { NestedParams, RouteName } from './routes';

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
  // The page of a link that has left the express mode stands above the express shop, not in it.
  const target = hasLeftExpress() ? navigationRef.getRootState()?.key : undefined;
  dispatch({ ...StackActions.push(name, params), ...(target && { target }) });
}
