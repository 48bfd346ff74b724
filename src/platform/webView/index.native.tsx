import { useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';
import { restoreCookies, useCookieRenewals } from '../cookies/index.native';
import { PageHolder } from './PageHolder';
import { type PhoneSettings, SERVER_ERROR, type WebViewFailure, type WebViewProps } from './types';

// The library hands every address outside this list to the system without asking `shouldLoad`.
const EVERY_ORIGIN = ['*'];
const Nothing = () => <></>;
const isPage = (url: string) => /^(https?|about):/i.test(url);
/** A page that is ended again so soon is too heavy for the phone, and would be opened without end. */
const SOON_MS = 60_000;

/**
 * On iOS a view without a cache has cookies of its own. The library fills them from the system's when the view opens,
 * and again when its scripts change: so renewed cookies come with a comment.
 */
function useFirstScript({
  injectedJavaScriptBeforeContentLoaded: script = '',
  sharedCookiesEnabled,
}: PhoneSettings) {
  const renewals = useCookieRenewals(Platform.OS === 'ios' && Boolean(sharedCookiesEnabled));
  return { firstScript: renewals ? `${script}\n// ${renewals}` : script, mayOpen: renewals !== undefined };
}

export function WebView({
  ref,
  style,
  testID,
  renderLoading,
  renderFailure,
  shouldLoad = isPage,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onNavigationStateChange,
  onError,
  incognito,
  ...settings
}: WebViewProps) {
  const view = useRef<PhoneWebView>(null);
  const [loading, setLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const [viewNumber, setViewNumber] = useState(0);
  const [isGivenUp, setGivenUp] = useState(false);
  const lastEnd = useRef(-Infinity);
  const failureAhead = useRef<WebViewFailure>(undefined);
  const { firstScript, mayOpen } = useFirstScript(settings);
  // Android has one cookie store, which an incognito view empties: a page that needs the cookies goes without.
  const isIncognito = incognito && !(Platform.OS === 'android' && settings.sharedCookiesEnabled);

  function fail({ url, description }: WebViewFailure) {
    setHasFailed(true);
    onError?.({ url, description });
  }

  function retry() {
    setGivenUp(false);
    setHasFailed(false);
    setLoading(true);
    view.current?.reload();
  }

  /** The system may end a page's process while the app is in the background. What is left is white, and loads nothing more. */
  function openAnew() {
    const isEndedAgain = Date.now() - lastEnd.current < SOON_MS;
    lastEnd.current = Date.now();
    setGivenUp(isEndedAgain);
    setHasFailed(isEndedAgain);
    setLoading(true);
    setViewNumber((number) => number + 1);
  }

  useImperativeHandle(
    ref,
    () => ({
      postMessage: (data) => view.current?.postMessage(data),
      postToWindow: (data) =>
        view.current?.injectJavaScript(`window.postMessage(${JSON.stringify(data)}, '*'); true;`),
      injectJavaScript: (script) => view.current?.injectJavaScript(script),
      goBack: () => view.current?.goBack(),
      reload: () => view.current?.reload(),
      showLoading: () => setLoading(true),
      hideLoading: () => setLoading(false),
    }),
    [],
  );

  return (
    <PageHolder
      style={style}
      testID={testID}
      cover={hasFailed ? renderFailure?.(retry) : loading && renderLoading?.()}
    >
      {mayOpen && !isGivenUp && (
        <PhoneWebView
          {...settings}
          key={viewNumber}
          ref={view}
          onContentProcessDidTerminate={openAnew}
          onRenderProcessGone={openAnew}
          incognito={isIncognito}
          injectedJavaScriptBeforeContentLoaded={firstScript}
          style={styles.page}
          originWhitelist={EVERY_ORIGIN}
          // A link for a new window would leave the app for Android's browser, which knows nothing of the session.
          setSupportMultipleWindows={false}
          onShouldStartLoadWithRequest={({ url }) => shouldLoad(url)}
          onMessage={({ nativeEvent: { data, url } }) => onMessage?.({ data, url })}
          renderError={Nothing}
          onLoadStart={({ nativeEvent }) => {
            setHasFailed(false);
            if (Platform.OS === 'android' && isIncognito) void restoreCookies();
            onLoadStart?.(nativeEvent.url);
            // Android reports a change of address within a page as a start too, and no end follows.
            if (Platform.OS === 'android' && !nativeEvent.loading) setLoading(false);
            // It tells of a server's failure before it tells that its page has started.
            if (failureAhead.current) fail(failureAhead.current);
            failureAhead.current = undefined;
          }}
          onLoadEnd={({ nativeEvent }) => {
            failureAhead.current = undefined;
            setLoading(false);
            onLoadEnd?.(nativeEvent.url);
          }}
          onNavigationStateChange={({ url, title, canGoBack, loading }) =>
            onNavigationStateChange?.({ url, title, canGoBack, loading })
          }
          onError={({ nativeEvent }) => fail(nativeEvent)}
          // What a failing server sends is no page for a customer. A refusal, such as 404, may well be one.
          onHttpError={({ nativeEvent }) => {
            if (nativeEvent.statusCode < SERVER_ERROR) return;
            failureAhead.current = nativeEvent;
            fail(nativeEvent);
          }}
        />
      )}
    </PageHolder>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
