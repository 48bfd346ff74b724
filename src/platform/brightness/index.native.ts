import { getBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import { attempt, guard } from '../guard';
import type { Brightness } from './types';

export const brightness: Brightness = {
  get: () => guard('Reading the brightness', null, getBrightnessAsync),
  set: (level) => attempt('Setting the brightness', () => setBrightnessAsync(level)),
};
