import { useRef } from 'react';
import { showFailure, showSuccess } from './outcomeMessages';

/**
 * Returns the press handler for a share button. It ignores presses while a share is running, and shows a message if the link
 * was copied or the share failed.
 */
export function useShare(share: () => Promise<string | undefined>) {
  const isSharing = useRef(false);
  return async () => {
    if (isSharing.current) return;
    isSharing.current = true;
    const outcome = await share();
    isSharing.current = false;
    if (outcome === 'copied') showSuccess('product.share.copied');
    if (outcome === 'failed') showFailure('global.message.wasProblem');
  };
}
