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
])('the player’s URL for %s is %p', (url, address) => {
  jest.replaceProperty(currentEnvConfig, 'MESSAGE_CENTER_URL', 'https://clips.example');
  expect(playerAddress({ url, sessionId: 's1' })).toBe(address);
});

it.each([
  ['fresh-12345?ref=a-b', { productId: '12345' }],
  ['fresh-12345-large', { productId: '12345' }],
  ['12345', { url: '/en/video-player' }],
])('after a press on the product %s, the open screen has the parameters %j', async (productId, params) => {
  await openScreen(await startStore(), 'VideoPlayer', { url: '/en/video-player' });
  await send('web_view', 'PDP_ID', { productId });
  expect(topParams()).toEqual(params);
});

it.each([
  [`${RETAILER}/strip`, true],
  [FOREIGN, false],
])('the row of clips at %s gets the session id: %p', async (url, learns) => {
  const app = await startStore();
  const { sessionId } = await signIn(app);
  await renderWithStore(<WebViewVideoGallery webviewUrl={url} />, app);
  expect(screen.getByTestId('video_horizontal_webview').props.source.uri.includes(sessionId)).toBe(learns);
});

it('on Android, shows a skeleton until the page has reported a valid width', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await renderWithStore(<WebViewVideoGallery webviewUrl={`${RETAILER}/strip`} />, await startStore());
  await send('video_horizontal_webview', 'SET_WIDTH', { width: 'wide' });
  expect(screen.getByRole('progressbar')).toBeTruthy();
  await send('video_horizontal_webview', 'SET_WIDTH', { width: '640' });
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.getByTestId('video_horizontal_webview')).toHaveStyle({ width: 640 });
});

it('on Android, offers a retry if the clips fail to load', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await renderWithStore(<WebViewVideoGallery webviewUrl={`${RETAILER}/strip`} />, await startStore());
  await act(async () => fireEvent(screen.getByTestId('video_horizontal_webview'), 'error', { url: '' }));
  expect(screen.queryByRole('progressbar')).toBeNull();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Try again' })));
  expect(screen.getByRole('progressbar')).toBeTruthy();
});
