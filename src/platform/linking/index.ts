import { attempt } from '../guard';
import { linksByHand } from './byHand';
import type { Linking } from './types';

const { onURL, receive } = linksByHand();

// For the browser's console and end-to-end tests: `receiveLink('/message-center')` simulates a link that is opened while the
// app runs.
Object.assign(globalThis, { receiveLink: receive });

const opens = (url: string) => /^(https?|mailto|tel|telprompt):/i.test(url);

export const linking: Linking = {
  canOpenURL: async (url) => opens(url),
  openURL: async (url) =>
    opens(url) &&
    attempt('Opening a link', () => open(url.replace(/^telprompt:/, 'tel:'), '_blank', 'noopener')),
  openSettings: async () => false,
  async getInitialURL() {
    const link = location.pathname + location.search;
    return link === '/' ? undefined : link;
  },
  onURL,
};
