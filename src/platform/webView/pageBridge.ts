/**
 * A script for pages that the app shows in a frame in the browser. A browser does not tell the app the URL of another site's
 * frame, or the URL that the frame opens next. With this script, the page reports both URLs. The page can also use
 * `window.ReactNativeWebView.postMessage`, as on the phone. A page without the script can still send texts with
 * `window.parent.postMessage`.
 * The script also reports the HTTP status. The app cannot get the status with a second request, because a server error may
 * occur only once.
 */
export const PAGE_BRIDGE = `(() => {
  if (window.ReactNativeWebView || window.parent === window) return;
  const tell = (message) => window.parent.postMessage(message, '*');
  const [{ responseStatus: status } = {}] = performance.getEntriesByType('navigation');
  const arrived = () => tell({ webView: 'arrived', url: location.href, title: document.title, status });
  let wanted;
  window.ReactNativeWebView = { postMessage: (data) => tell(String(data)) };
  arrived();
  addEventListener('load', () => tell({ webView: 'loaded', url: location.href }));
  window.navigation?.addEventListener('navigate', ({ destination, downloadRequest }) => {
    if (!destination.sameDocument && downloadRequest === null) tell({ webView: 'leaves', url: destination.url });
  });
  addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    wanted = link.href;
    tell({ webView: 'wants', url: wanted });
  });
  addEventListener('message', (event) => {
    if (event.source !== window.parent || event.data?.webView !== 'allowed') return;
    event.stopImmediatePropagation();
    if (wanted) location.replace(wanted);
  });
})();`;

export type BridgeReport = {
  webView: 'arrived' | 'leaves' | 'loaded' | 'wants';
  url: string;
  title?: unknown;
  status?: unknown;
};

export function isBridgeReport(data: unknown): data is BridgeReport {
  const { webView, url } = Object(data);
  return ['arrived', 'leaves', 'loaded', 'wants'].includes(webView) && typeof url === 'string';
}
