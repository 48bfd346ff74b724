import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable, View } from 'react-native';
import { cookies } from '../cookies/index.native';
import { WebView } from './index.native';

const mockOpened = jest.fn();
const mockSystemCookies = new Map<string, string>();
jest.mock('react-native-webview', () => {
  const { useMemo, useState } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  /** As on iOS: the page's cookies are filled from the system's with each change of its scripts. */
  function PhoneWebView(props: { injectedJavaScriptBeforeContentLoaded?: string }) {
    useState(mockOpened);
    const pageCookies = useMemo(
      () => new Map(mockSystemCookies),
      [props.injectedJavaScriptBeforeContentLoaded],
    );
    return <View {...props} pageCookies={pageCookies} testID="view" />;
  }
  return { WebView: PhoneWebView };
});
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  set: async (_url: string, { name, value }: Record<string, string>) =>
    Boolean(mockSystemCookies.set(`${name}`, `${value}`)),
}));

test('a page that stands open gets the token of a renewed session, and keeps its scripts', async () => {
  const renew = (value: string) =>
    act(() => cookies.set('https://pay.test', { name: 'idToken', value, secure: true }));
  await renew('old');
  const source = { uri: 'https://pay.test' };
  await render(
    <WebView source={source} sharedCookiesEnabled incognito injectedJavaScriptBeforeContentLoaded="1;" />,
  );
  const page = () => screen.getByTestId('view').props;
  expect(page().pageCookies.get('idToken')).toBe('old');

  await renew('new');
  expect(page().pageCookies.get('idToken')).toBe('new');
  expect(page().injectedJavaScriptBeforeContentLoaded).toMatch(/^1;\n/);
  expect(mockOpened).toHaveBeenCalledTimes(1);
});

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
