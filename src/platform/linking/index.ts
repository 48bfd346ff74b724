import { attempt } from '../guard';
import type { Linking } from './types';

const opens = (url: string) => /^(https?|mailto|tel|telprompt):/i.test(url);

export const linking: Linking = {
  canOpenURL: async (url) => opens(url),
  openURL: async (url) =>
    opens(url) &&
    attempt('Opening a link', () => open(url.replace(/^telprompt:/, 'tel:'), '_blank', 'noopener')),
  openSettings: async () => false,
};
