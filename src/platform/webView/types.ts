import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewSource = { uri: string } | { html: string };

/** `url` is the address of the page that sent it: check it before trusting `data`. */
export type WebViewMessage = { data: string; url: string };
export type WebViewNavigation = { url: string; title: string; canGoBack: boolean; loading: boolean };
export type WebViewFailure = { url: string; description: string };

/** From this HTTP status on, the server has failed and sent no page. */
export const SERVER_ERROR = 500;

export type WebViewHandle = {
  /** The page gets a "message" event (on `document` on Android, on `window` elsewhere). */
  postMessage(data: string): void;
  /** The same, but on `window` on every platform. */
  postToWindow(data: string): void;
  /** Phone only: a browser does not let the app into another site's frame. */
  injectJavaScript(script: string): void;
  goBack(): void;
  reload(): void;
  /** Shows `renderLoading` again until the next page has loaded. */
  showLoading(): void;
  /** Takes it away when no page is coming after all. */
  hideLoading(): void;
};

/** What only the phone's web view can be told. */
export type PhoneSettings = {
  injectedJavaScriptBeforeContentLoaded?: string;
  injectedJavaScript?: string;
  incognito?: boolean;
  cacheEnabled?: boolean;
  cacheMode?: 'LOAD_DEFAULT' | 'LOAD_NO_CACHE';
  sharedCookiesEnabled?: boolean;
  thirdPartyCookiesEnabled?: boolean;
  /** On an iPhone, a swipe steps through the page's history. */
  allowsBackForwardNavigationGestures?: boolean;
  allowsInlineMediaPlayback?: boolean;
  mediaPlaybackRequiresUserAction?: boolean;
  mixedContentMode?: 'never' | 'always' | 'compatibility';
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
  /** Laid over the page until it has loaded for the first time. */
  renderLoading?: () => ReactNode;
  /** Laid over a page that could not be reached, in place of what the platform or the failing server shows. */
  renderFailure?: (retry: () => void) => ReactNode;
  onMessage?: (message: WebViewMessage) => void;
  /** Decides whether an address that the page wants to go to is loaded. */
  shouldLoad?: (url: string) => boolean;
  onLoadStart?: (url: string) => void;
  /** Called after a failure too. */
  onLoadEnd?: (url: string) => void;
  onNavigationStateChange?: (navigation: WebViewNavigation) => void;
  /** The page could not be reached, or its server failed. */
  onError?: (failure: WebViewFailure) => void;
};
