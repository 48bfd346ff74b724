import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from './types';

/** What the app asked of every web view. A test plays the page with `fireEvent(view, 'message', { data, url })`. */
export const webViewHandle = {
  postMessage: jest.fn(),
  postToWindow: jest.fn(),
  injectJavaScript: jest.fn(),
  goBack: jest.fn(),
  reload: jest.fn(),
  showLoading: jest.fn(),
  hideLoading: jest.fn(),
};

export function WebView({ ref, testID = 'web_view', ...props }: WebViewProps) {
  useImperativeHandle(ref, () => webViewHandle, []);
  return <View testID={testID} {...props} />;
}
