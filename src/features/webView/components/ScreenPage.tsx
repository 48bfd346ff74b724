import type { ComponentProps } from 'react';
import { sharesCookies } from '../addresses';
import { injectedJavaScript } from '../scripts';
import { NO_CACHE, Page } from './Page';

/** The page of both web-view screens. */
export function ScreenPage(props: ComponentProps<typeof Page>) {
  return (
    <Page
      testID="webview_content"
      injectedJavaScriptBeforeContentLoaded={injectedJavaScript}
      geolocationEnabled
      scalesPageToFit
      overScrollMode="content"
      sharedCookiesEnabled={sharesCookies(props.url)}
      thirdPartyCookiesEnabled
      {...NO_CACHE}
      {...props}
    />
  );
}
