import { showText } from '@/design/flashMessage/outcomeMessages';
import type { WebViewParams } from '@/features/webView/types';
import { Routes } from '../routes';
import { getInAppPathFromDeeplinkUri } from './normalize';
import { openInAppPath } from './pathNavigator';
import { openFundovaPromotion, webPage } from './webPages';

type Navigate = (name: typeof Routes.WebView | typeof Routes.WebViewV2, params: object) => void;

/** Opens the link of a banner or of other content. If the app has no screen for the link, the web view opens it. */
export function checkOpenDeepLinkOrWebview(
  directUrl: string,
  navigate: Navigate,
  extraParams: WebViewParams = {},
) {
  const path = getInAppPathFromDeeplinkUri(directUrl);
  if (path === '/fundova-promotional') return openFundovaPromotion(navigate);
  if (openInAppPath(path)) return;

  const page = webPage({ directUrl });
  if (!page) return showText('info', 'screens.gone');
  navigate(Routes.WebView, { ...page, ...extraParams });
}
