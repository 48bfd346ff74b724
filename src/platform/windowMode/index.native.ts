import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';
import { attempt } from '../guard';
import type { WindowMode } from './types';

const setMode = (mode: AndroidSoftInputModes) =>
  void attempt('Setting the window mode', () => KeyboardController.setInputMode(mode));

export const AndroidUtilsModule: WindowMode = {
  setWindowAdjustResize: () => setMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE),
  setWindowAdjustPan: () => setMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN),
};
