import { attempt } from '../guard';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  setString: (text) => attempt('Copying', () => navigator.clipboard.writeText(text)),
};
