import { useRef } from 'react';
import { showFailure, showSuccess } from './outcomeMessages';

/** The press of a share button: one share at a time, and a message where the phone shows nothing itself. */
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
