import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import { Platform } from 'react-native';
import { attempt, guard } from '../guard';
import type { Brightness } from './types';

export const brightness: Brightness = {
  get: () => guard('Reading the brightness', null, getBrightnessAsync),
  set: (level) => attempt('Setting the brightness', () => setBrightnessAsync(level)),
  // On Android, a brightness that the app has set no longer follows the system's. So `restore` returns control to the system
  // and ignores `former`.
  restore: (former) =>
    attempt('Restoring the brightness', () =>
      Platform.OS === 'android' ? restoreSystemBrightnessAsync() : setBrightnessAsync(former),
    ),
};
