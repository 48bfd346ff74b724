import { guard } from '../guard';
import type { Haptics } from './types';

export const haptics: Haptics = {
  impactLight: () => guard('The haptic tap', false, () => navigator.vibrate?.(10) ?? false),
};
