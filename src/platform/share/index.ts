import { guard } from '../guard';
import type { ShareOutcome, ShareSheet } from './types';

async function share(text: string): Promise<ShareOutcome> {
  if (!navigator.share) {
    await navigator.clipboard.writeText(text);
    return 'copied';
  }
  await navigator.share({ text }).catch((failure: Error) => {
    if (failure.name !== 'AbortError') throw failure;
  });
  return 'offered';
}

export const shareSheet: ShareSheet = {
  share: (message) => guard('Sharing', 'failed', () => share(message)),
};
