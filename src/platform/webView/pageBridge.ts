/**
 * A browser tells the app neither the address of another site's frame nor where it is going. A page that
 * runs this script first says both itself, and can use `window.ReactNativeWebView.postMessage` as on the
 * phone. A page without it can still send texts with `window.parent.postMessage`.
 * The status is the only word of a server that failed just this once: whoever asks again gets another answer.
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
