import { StackActions } from '@react-navigation/native';
import { dispatch, navigationRef } from './navigationRef';
import type { NestedParams, RouteName } from './routes';

const isSame = (one: unknown, other: unknown) => JSON.stringify(one ?? {}) === JSON.stringify(other ?? {});

/**
 * Opens a page on top of the screen in front, whichever that is: one step back gives that screen as it was. `navigate`
 * may return to a page that lies open further down. What is in front already, as after a double tap, stays as it is.
 */
export function openInFront(name: RouteName, params?: object) {
  const front = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  const { screen, params: inner }: NestedParams = params ?? {};
  const isOpen = screen
    ? front?.name === screen && isSame(front.params, inner)
    : front?.name === name && isSame(front.params, params);
  if (!isOpen) dispatch(StackActions.push(name, params));
}
