/**
 * A script for pages that the app shows in a frame in the browser. The script reports the page's URL and HTTP status, and the
 * URL that the page opens next, because a browser does not tell the app these values. A second request could not find out the
 * status, because a server error may occur only once.
 * With this script, a page can call `window.ReactNativeWebView.postMessage`, as on phones. A page without this script can still
 * send texts with `window.parent.postMessage`.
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
