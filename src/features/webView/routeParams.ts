import { type RouteName, Routes } from '@/navigation/routes';
import type { WebViewParams } from './types';

const flag = (value: unknown) => (value === undefined ? undefined : value === true || value === 'true');
const text = (value: unknown) => (typeof value === 'string' ? value : undefined);
const record = <Value>(value: Value) => (typeof value === 'object' && value !== null ? value : undefined);

export const asRouteName = (name: unknown): RouteName | undefined =>
  Object.values(Routes).find((known) => known === name);

/**
 * Reads the parameters of a web-view screen. Converts "true" and "false" to booleans, and leaves out values of a wrong type,
 * because a link can set each parameter to any text.
 */
export function readParams<Params extends WebViewParams>(params: Params | undefined) {
  return {
    type: params?.type,
    directUrl: text(params?.directUrl),
    headerTitle: text(params?.headerTitle),
    isHeaderHidden: flag(params?.isHeaderHidden),
    isHeaderBackBtnEnabled: flag(params?.isHeaderBackBtnEnabled),
    isHeaderRightBtnEnabled: flag(params?.isHeaderRightBtnEnabled),
    isIncognito: flag(params?.isIncognito),
    showSearchBar: flag(params?.showSearchBar),
    shouldWebViewClose: flag(params?.shouldWebViewClose),
    prevRoute: asRouteName(params?.prevRoute),
    prevRouteParams: record<Params['prevRouteParams']>(params?.prevRouteParams),
    redirectTo: params?.redirectTo,
    selectedAddress: record(params?.selectedAddress),
    emailForForgotPasswordFlow: text(params?.emailForForgotPasswordFlow),
    onCloseHandler: typeof params?.onCloseHandler === 'function' ? params.onCloseHandler : undefined,
  };
}
