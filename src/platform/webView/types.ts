import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewSource = { uri: string } | { html: string };

/** `url` is the URL of the page that sent the message. Check it before you trust `data`. */
export type WebViewMessage = { data: string; url: string };
export type WebViewNavigation = { url: string; title: string; canGoBack: boolean; loading: boolean };
export type WebViewFailure = { url: string; description: string };

/** From this HTTP status on, the reply is a server error. */
export const SERVER_ERROR = 500;

export type WebViewHandle = {
  /** Sends a "message" event to the page: to `document` on Android, and to `window` elsewhere. */
  postMessage(data: string): void;
  /** Like `postMessage`, but the event goes to `window` on every platform. */
  postToWindow(data: string): void;
  /** Works only on phones: a browser does not let the app run scripts in another site's frame. */
  injectJavaScript(script: string): void;
  goBack(): void;
  reload(): void;
  /** Shows `renderLoading` again until the next page has loaded. */
  showLoading(): void;
  /** Hides `renderLoading` if no page will load after all. */
  hideLoading(): void;
};

/** Settings that work only on phones. The browser ignores them. */
export type PhoneSettings = {
  injectedJavaScriptBeforeContentLoaded?: string;
  injectedJavaScript?: string;
  incognito?: boolean;
  cacheEnabled?: boolean;
  cacheMode?: 'LOAD_DEFAULT' | 'LOAD_NO_CACHE';
  sharedCookiesEnabled?: boolean;
  thirdPartyCookiesEnabled?: boolean;
  /** On iOS, the customer can swipe back and forward through the page's history. */
  allowsBackForwardNavigationGestures?: boolean;
  allowsInlineMediaPlayback?: boolean;
  mediaPlaybackRequiresUserAction?: boolean;
  overScrollMode?: 'always' | 'content' | 'never';
  scalesPageToFit?: boolean;
  scrollEnabled?: boolean;
  webviewDebuggingEnabled?: boolean;
};

export type WebViewProps = PhoneSettings & {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  geolocationEnabled?: boolean;
  /** Shown on top of the page until its first load has finished. */
  renderLoading?: () => ReactNode;
  /** Shown if the page cannot be loaded, instead of the error page of the platform or the server. */
  renderFailure?: (retry: () => void) => ReactNode;
  onMessage?: (message: WebViewMessage) => void;
  /** Returns whether the page may open `url`. */
  shouldLoad?: (url: string) => boolean;
  onLoadStart?: (url: string) => void;
  /** Also called after a failure. */
  onLoadEnd?: (url: string) => void;
  onNavigationStateChange?: (navigation: WebViewNavigation) => void;
  /** Called if the page cannot be reached or its server fails. */
  onError?: (failure: WebViewFailure) => void;
};
