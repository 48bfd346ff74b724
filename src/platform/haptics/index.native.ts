import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { Vibration } from 'react-native';
import { attempt } from '../guard';
import type { Haptics } from './types';

export const haptics: Haptics = {
  impactLight: () =>
    attempt('The haptic tap', () =>
      impactAsync(ImpactFeedbackStyle.Light).catch(() => Vibration.vibrate(10)),
    ),
};
