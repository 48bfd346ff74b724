import { dialog } from '@/platform/dialog';
import { geolocation } from '@/platform/geolocation/index.fake';
import { requestLocationPermissionAndroid } from './accountUtils';

test.each([
  ['denied', 1],
  ['granted', 0],
  ['blocked', 0],
] as const)(
  'if the location permission is "%s", Android customers see the reason and the system\'s prompt %d times',
  async (permission, times) => {
    jest.clearAllMocks();
    geolocation.checkPermission.mockResolvedValueOnce(permission);
    jest.mocked(dialog.alert).mockImplementation((_title, _message, buttons) => {
      expect(geolocation.requestPermission).not.toHaveBeenCalled();
      buttons?.[0]?.onPress?.();
    });

    await requestLocationPermissionAndroid();

    expect(dialog.alert).toHaveBeenCalledTimes(times);
    expect(geolocation.requestPermission).toHaveBeenCalledTimes(times);
  },
);
