import { type ComponentProps, useState } from 'react';
import { OVILO_HOME_WEBVIEW_URL } from '@/configuration/configKeys';
import { isOnSite, sharesCookies } from '../addresses';
import { useIsTrusted } from '../hooks/useIsTrusted';
import { injectedJavaScript } from '../scripts';
import { NO_CACHE, Page } from './Page';

/** The page of both web-view screens. */
export function ScreenPage(props: ComponentProps<typeof Page>) {
  const isTrusted = useIsTrusted();
  const [visited, setVisited] = useState<string>();
  // Android lends the app's own permission to any page that asks, without a prompt.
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
