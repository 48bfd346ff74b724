import CookieManager from '@preeternal/react-native-cookie-manager';
import { cookies } from './index.native';

jest.mock('@preeternal/react-native-cookie-manager', () => ({ set: jest.fn(), clearByName: jest.fn() }));

test('setting a cookie fails if the cookie store refuses it, but removing a missing cookie succeeds', async () => {
  jest.mocked(CookieManager.set).mockResolvedValue(false);
  jest.mocked(CookieManager.clearByName).mockResolvedValue(false);
  expect(await cookies.set('https://shop.test', { name: 'idToken', value: 'x', secure: true })).toBe(false);
  expect(await cookies.remove('https://shop.test', 'idToken')).toBe(true);
});
