import { StackActions } from '@react-navigation/native';
import { dispatch, navigate } from '../navigationRef';
import { type RouteName, Routes } from '../routes';

/** As `navigate`, but a web page gets a screen of its own: one that is open may be in the middle of a payment. */
export function openScreen(name: RouteName, params?: object) {
  if (name === Routes.WebView || name === Routes.WebViewV2) dispatch(StackActions.push(name, params));
  else navigate(name, params);
}
