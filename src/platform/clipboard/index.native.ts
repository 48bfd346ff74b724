import { setStringAsync } from 'expo-clipboard';
import { guard } from '../guard';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  setString: (text) => guard('Copying', false, () => setStringAsync(text)),
};
