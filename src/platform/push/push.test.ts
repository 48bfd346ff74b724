import { OneSignal } from 'react-native-onesignal';
import { push } from './index.native';

jest.mock('react-native-onesignal', () => ({
  OneSignal: {
    initialize: jest.fn(),
    login: jest.fn(),
    Notifications: { getPermissionAsync: jest.fn(async () => true), addEventListener: jest.fn() },
  },
}));

test('the push service is not used until it has been started with an ID', async () => {
  push.initialize('');
  push.login('early');
  push.onNotificationClick(jest.fn());
  expect(await push.hasPermission()).toBe(false);
  expect(OneSignal.Notifications.addEventListener).not.toHaveBeenCalled();

  push.initialize('app-id');
  push.login('malee');
  expect(jest.mocked(OneSignal.login).mock.calls).toEqual([['malee']]);
  expect(await push.hasPermission()).toBe(true);
});
