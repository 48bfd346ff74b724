import { Share } from 'react-native';
import { attempt } from '../guard';
import type { ShareSheet } from './types';

export const shareSheet: ShareSheet = {
  share: async (message) =>
    (await attempt('Sharing', () => Share.share({ message }))) ? 'offered' : 'failed',
};
