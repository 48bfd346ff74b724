import { type ComponentProps, useState } from 'react';
import { OVILO_HOME_WEBVIEW_URL } from '@/configuration/configKeys';
import { isOnSite, sharesCookies } from '../addresses';
import { useIsTrusted } from '../hooks/useIsTrusted';
import { injectedJavaScript } from '../scripts';
import { NO_CACHE, Page } from './Page';

/** The web page inside `WebViewScreen` and `WebViewV2Screen`. */
export function ScreenPage(props: ComponentProps<typeof Page>) {
  const isTrusted = useIsTrusted();
  const [visited, setVisited] = useState<string>();
  // On Android, every page in a web view can use the app's location permission without asking. So only known pages get access.
  const mayLocate = (url: string) => isTrusted(url) || isOnSite(url, OVILO_HOME_WEBVIEW_URL);

  function onLoadStart(url: string) {
    setVisited(url);
    props.onLoadStart?.(url);
  }

  return (
    <Page
      testID="webview_content"
      injectedJavaScriptBeforeContentLoaded={injectedJavaScript}
      geolocationEnabled={mayLocate(props.url) && mayLocate(visited ?? props.url)}
      scalesPageToFit
      overScrollMode="content"
      sharedCookiesEnabled={sharesCookies(props.url)}
      thirdPartyCookiesEnabled
      {...NO_CACHE}
      {...props}
      onLoadStart={onLoadStart}
    />
  );
}
