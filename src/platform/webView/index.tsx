import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { PageHolder } from './PageHolder';
import { type BridgeReport, isBridgeReport, PAGE_BRIDGE } from './pageBridge';
import { SERVER_ERROR, type WebViewProps } from './types';

const BLANK = 'about:blank';
const FRAME_STYLE = { flex: 1, width: '100%', minHeight: 0, border: 0 };
// The sandbox permissions of a website and of inline HTML. Neither can navigate the app's own window, and inline HTML does not
// get the app's origin.
const SITE_SANDBOX = 'allow-scripts allow-same-origin allow-forms allow-modals allow-popups allow-downloads';
const MARKUP_SANDBOX = 'allow-scripts';

const isSite = (url: string) => /^https?:\/\//i.test(url) && URL.canParse(url);
const originOf = (url: string) => (isSite(url) ? new URL(url).origin : 'null');
/**
 * Whether a page's server replies without a server error. If the server does not let the app read the status, any reply counts
 * as success.
 */
const isReachable = (url: string) =>
  fetch(url, { method: 'HEAD' })
    .catch(() => fetch(url, { method: 'HEAD', mode: 'no-cors' }))
    .then(
      ({ status }) => status < SERVER_ERROR,
      () => false,
    );

export function WebView(props: WebViewProps) {
  return <Frame key={'uri' in props.source ? props.source.uri : props.source.html} {...props} />;
}

function Frame({
  ref,
  source,
  style,
  testID,
  renderLoading,
  renderFailure,
  geolocationEnabled,
  ...listeners
}: WebViewProps) {
  const firstUrl = 'uri' in source && isSite(source.uri) ? source.uri : BLANK;
  const frame = useRef<HTMLIFrameElement>(null);
  const visit = useRef({ url: firstUrl, earlier: [] as string[], started: false, hasBridge: false });
  const [loading, setLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);

  const reportNavigation = (isLoading: boolean, title = '') => {
    const { url, earlier } = visit.current;
    listeners.onNavigationStateChange?.({ url, title, canGoBack: earlier.length > 0, loading: isLoading });
  };

  const start = (url: string) => {
    Object.assign(visit.current, { url, started: true, hasBridge: false });
    setHasFailed(false);
    listeners.onLoadStart?.(url);
  };

  const open = (url: string | undefined) => {
    if (!url || !isSite(url)) return;
    start(url);
    frame.current?.contentWindow?.location.replace(url);
  };

  const fail = (url: string, description: string) => {
    setHasFailed(true);
    listeners.onError?.({ url, description });
  };

  const finish = async () => {
    const { url, hasBridge } = visit.current;
    Object.assign(visit.current, { started: false, hasBridge: false });
    // A frame also reports "load" for the browser's own error page, so a request checks whether the server replies.
    if (isSite(url) && !hasBridge && !(await isReachable(url))) fail(url, 'The page cannot be reached');
    setLoading(false);
    listeners.onLoadEnd?.(url);
    reportNavigation(false);
  };

  const follow = ({ webView, url, title, status }: BridgeReport, origin: string) => {
    if (webView === 'wants') {
      const allowed = listeners.shouldLoad?.(url) ?? true;
      if (allowed && isSite(url)) frame.current?.contentWindow?.postMessage({ webView: 'allowed' }, '*');
      return;
    }
    // Whether the frame is about to open `url`, which may be on another site.
    const isLeaving = webView === 'leaves';
    if (!isSite(url) || (!isLeaving && originOf(url) !== origin)) return;
    // Hides the loader. If this report arrives after the frame's "load" event, a screen may have shown the loader again in
    // `onLoadStart`.
    if (webView === 'loaded') return setLoading(false);
    if (!visit.current.started) {
      if (url !== visit.current.url) visit.current.earlier.push(visit.current.url);
      start(url);
    }
    Object.assign(visit.current, { url, hasBridge: !isLeaving });
    if (Number(status) >= SERVER_ERROR) fail(url, 'The server has failed');
    reportNavigation(true, typeof title === 'string' ? title : '');
  };

  const receive = useEffectEvent(({ source: sender, origin, data }: MessageEvent<unknown>) => {
    if (!sender || sender !== frame.current?.contentWindow) return;
    if (isBridgeReport(data)) return follow(data, origin);
    if (typeof data !== 'string') return;
    // Reports the page's full URL only if it has the sender's origin. Otherwise reports only the origin, because the browser
    // confirms nothing else about the sender.
    const { url } = visit.current;
    listeners.onMessage?.({
      data,
      url: originOf(url) === origin ? url : isSite(origin) ? `${origin}/` : BLANK,
    });
  });
  const begin = useEffectEvent(() => start(firstUrl));

  useLayoutEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
  useEffect(() => begin(), []);

  const post = (data: string) => {
    const { url } = visit.current;
    frame.current?.contentWindow?.postMessage(data, isSite(url) ? originOf(url) : '*');
  };

  const latest = useRef({ open, post });
  useLayoutEffect(() => {
    latest.current = { open, post };
  });
  useImperativeHandle(
    ref,
    () => ({
      postMessage: (data) => latest.current.post(data),
      postToWindow: (data) => latest.current.post(data),
      injectJavaScript: () => {},
      goBack: () => latest.current.open(visit.current.earlier.pop()),
      reload: () => latest.current.open(visit.current.url),
      showLoading: () => setLoading(true),
      hideLoading: () => setLoading(false),
    }),
    [],
  );

  function retry() {
    setLoading(true);
    open(visit.current.url);
  }

  const page =
    'html' in source
      ? { srcDoc: `<!doctype html><script>${PAGE_BRIDGE}</script>${source.html}`, sandbox: MARKUP_SANDBOX }
      : { src: firstUrl, sandbox: SITE_SANDBOX };

  return (
    <PageHolder
      style={style}
      testID={testID}
      cover={hasFailed ? renderFailure?.(retry) : loading && renderLoading?.()}
    >
      <iframe
        {...page}
        ref={frame}
        title={testID ?? 'Web page'}
        allow={geolocationEnabled ? 'geolocation' : undefined}
        style={FRAME_STYLE}
        onLoad={finish}
      />
    </PageHolder>
  );
}
