import { useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import type { WebViewFailure, WebViewProps } from './types';

/**
 * Records the app's calls to all web views. In a test, `fireEvent(view, 'message', { data, url })` simulates a message from the
 * page.
 */
export const webViewHandle = {
  postMessage: jest.fn(),
  postToWindow: jest.fn(),
  injectJavaScript: jest.fn(),
  goBack: jest.fn(),
  reload: jest.fn(),
  showLoading: jest.fn(),
  hideLoading: jest.fn(),
};

export function WebView({ ref, testID = 'web_view', renderFailure, onError, ...props }: WebViewProps) {
  const [hasFailed, setHasFailed] = useState(false);
  useImperativeHandle(ref, () => webViewHandle, []);

  function fail(failure: WebViewFailure) {
    setHasFailed(true);
    onError?.(failure);
  }

  return (
    <View testID={testID} {...props} {...{ onError: fail }}>
      {hasFailed && renderFailure?.(() => setHasFailed(false))}
    </View>
  );
}
