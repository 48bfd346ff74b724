import { event_name, WEBVIEW_MESSAGE_TYPE } from './constants';

/** Renders a page at the device's width and prevents zooming. The script may run before the page has a `head`. */
export const injectedJavaScript = `(() => {
  const addViewport = () => {
    const meta = document.createElement('meta');
    meta.name = 'viewport';
    meta.content = 'width=device-width, initial-scale=1, maximum-scale=0.99, user-scalable=0';
    document.head.appendChild(meta);
  };
  if (document.head) addViewport();
  else document.addEventListener('DOMContentLoaded', addViewport);
})(); true;`;

export const showForgotPasswordFormInjectdFunction = (email = '') => `(() => {
  document.getElementById('RecoverPasswordForm')?.classList.remove('hide');
  document.getElementById('CustomerLoginForm')?.classList.add('hide');
  const email = ${JSON.stringify(email)};
  const field = document.getElementById('RecoverEmail');
  if (email && field) field.value = email;
})(); true;`;

export const rewriteCancelBtnFunction = `
  document.getElementById('HideRecoverPasswordLink')?.addEventListener('click', () =>
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: '${WEBVIEW_MESSAGE_TYPE.closeWebView}' })));
  true;`;

/**
 * Reports the width of the row of video clips. Waits a second for the clips to load. Each clip is 150 wide, with a gap of 8 to
 * the next.
 */
export const reportStripWidthScript = `setTimeout(() => {
  const clips = document.getElementById('horizontal-video-list')?.childNodes.length;
  if (!clips) return;
  window.ReactNativeWebView.postMessage(JSON.stringify({
    type: '${WEBVIEW_MESSAGE_TYPE.setWidth}',
    status: '${event_name.SUCCESS}',
    data: { width: clips * 158 - 8 },
  }));
}, 1000); true;`;
