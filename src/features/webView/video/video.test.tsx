import { signIn } from '@test/session';
import { renderWithStore, startStore } from '@test/store';
import { FOREIGN, openScreen, RETAILER, topParams } from '@test/webViews';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { currentEnvConfig } from '@/configuration/environment';
import { playerAddress } from './videoPages';
import { WebViewVideoGallery } from './WebViewVideoGallery';

const send = (view: string, type: string, data: object) =>
  act(async () =>
    fireEvent(screen.getByTestId(view), 'message', {
      data: JSON.stringify({ type, status: 'SUCCESS', data }),
      url: RETAILER,
    }),
  );

afterEach(() => jest.restoreAllMocks());

it.each([
  ['/en/video-player?videoId=1', 'https://clips.example/en/video-player?videoId=1&sessionId=s1'],
  ['.foreign.example/', ''],
  ['@foreign.example/', ''],
])('plays %s at %p', (url, address) => {
  jest.replaceProperty(currentEnvConfig, 'MESSAGE_CENTER_URL', 'https://clips.example');
  expect(playerAddress({ url, sessionId: 's1' })).toBe(address);
});

it.each([
  ['fresh-12345?ref=a-b', { productId: '12345' }],
  ['fresh-12345-large', { productId: '12345' }],
  ['12345', { url: '/en/video-player' }],
])('takes the product from %s', async (productId, params) => {
  await openScreen(await startStore(), 'VideoPlayer', { url: '/en/video-player' });
  await send('web_view', 'PDP_ID', { productId });
  expect(topParams()).toEqual(params);
});

it.each([
  [`${RETAILER}/strip`, true],
  [FOREIGN, false],
])('the strip at %s learns the session: %p', async (url, learns) => {
  const app = await startStore();
  const { sessionId } = await signIn(app);
  await renderWithStore(<WebViewVideoGallery webviewUrl={url} />, app);
  expect(screen.getByTestId('video_horizontal_webview').props.source.uri.includes(sessionId)).toBe(learns);
});

it('waits on Android until the strip has reported a usable width', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await renderWithStore(<WebViewVideoGallery webviewUrl={`${RETAILER}/strip`} />, await startStore());
  await send('video_horizontal_webview', 'SET_WIDTH', { width: 'wide' });
  expect(screen.getByRole('progressbar')).toBeTruthy();
  await send('video_horizontal_webview', 'SET_WIDTH', { width: '640' });
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.getByTestId('video_horizontal_webview')).toHaveStyle({ width: 640 });
});

it('offers on Android to try a strip again that has failed before it was ever seen', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await renderWithStore(<WebViewVideoGallery webviewUrl={`${RETAILER}/strip`} />, await startStore());
  await act(async () => fireEvent(screen.getByTestId('video_horizontal_webview'), 'error', { url: '' }));
  expect(screen.queryByRole('progressbar')).toBeNull();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Try again' })));
  expect(screen.getByRole('progressbar')).toBeTruthy();
});
