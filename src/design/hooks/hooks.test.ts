import { useIsFocused } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { cameraPermission } from '@/platform/cameraPermission/index.fake';
import { AndroidUtilsModule } from '@/platform/windowMode/index.fake';
import { useAndroidWindowAdjust } from './useAndroidWindowAdjust';
import { usePermissions } from './usePermissions';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));

test.each([
  ['android', ['resize', 'pan', 'resize', 'pan']],
  ['ios', ['untouched', 'untouched', 'untouched', 'untouched']],
] as const)('on %s the window resizes only while the screen is focused', (system, expected) => {
  jest.replaceProperty(Platform, 'OS', system);
  let mode = 'untouched';
  AndroidUtilsModule.setWindowAdjustResize.mockImplementation(() => (mode = 'resize'));
  AndroidUtilsModule.setWindowAdjustPan.mockImplementation(() => (mode = 'pan'));

  const { rerender, unmount } = renderHook(useAndroidWindowAdjust);
  const modes = [true, false, true].map((isFocused) => {
    jest.mocked(useIsFocused).mockReturnValue(isFocused);
    rerender(undefined);
    return mode;
  });
  unmount();
  expect([...modes, mode]).toEqual(expected);
});

test('if a sheet closes above a form, the window still does not move', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(useIsFocused).mockReturnValue(true);
  const form = renderHook(useAndroidWindowAdjust);
  const sheet = renderHook(useAndroidWindowAdjust);
  AndroidUtilsModule.setWindowAdjustPan.mockClear();
  sheet.unmount();
  expect(AndroidUtilsModule.setWindowAdjustPan).not.toHaveBeenCalled();
  form.unmount();
  expect(AndroidUtilsModule.setWindowAdjustPan).toHaveBeenCalledTimes(1);
});

test('returns false if the camera is refused, and throws if the permission service fails', async () => {
  const { checkCameraPermission, requestCameraPermission } = renderHook(usePermissions).result.current;
  cameraPermission.request.mockResolvedValueOnce(null);
  await expect(checkCameraPermission()).resolves.toBe(false);
  await expect(requestCameraPermission()).rejects.toThrow();
});
