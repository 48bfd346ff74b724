import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable, View } from 'react-native';
import { WebView } from './index.native';

const mockOpened = jest.fn();
jest.mock('react-native-webview', () => {
  const { useState } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  function PhoneWebView(props: object) {
    useState(mockOpened);
    return <View {...props} testID="view" />;
  }
  return { WebView: PhoneWebView };
});
jest.mock('../cookies/index.native', () => ({}));

test.each(['onContentProcessDidTerminate', 'onRenderProcessGone'])(
  'a page that the system has ended in the background is opened anew: %s',
  async (event) => {
    await render(
      <WebView source={{ uri: 'https://shop.test' }} renderLoading={() => <View testID="loading" />} />,
    );
    const view = () => screen.getByTestId('view').props;
    await act(async () => view().onLoadEnd({ nativeEvent: { url: '' } }));
    expect([mockOpened.mock.calls.length, screen.queryByTestId('loading')]).toEqual([1, null]);

    await act(async () => view()[event]?.());
    expect(mockOpened).toHaveBeenCalledTimes(2);
    expect(screen.getByTestId('loading')).toBeTruthy();
  },
);

test('a page that the phone ends again and again waits for the customer', async () => {
  const retry = (again: () => void) => <Pressable testID="retry" onPress={again} />;
  await render(<WebView source={{ uri: 'https://shop.test' }} renderFailure={retry} />);
  const end = () => act(async () => screen.getByTestId('view').props.onRenderProcessGone());
  await end();
  await end();
  expect(screen.queryByTestId('view')).toBeNull();

  await fireEvent.press(screen.getByTestId('retry'));
  await end();
  expect(screen.getByTestId('retry')).toBeTruthy();
});
