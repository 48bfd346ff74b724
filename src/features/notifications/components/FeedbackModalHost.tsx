import { lazyCode, useLazyCode } from '@/core/lazyCode';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountUserEmail } from '@/features/account/selectors';
import { trackError } from '@/tracking/trackError';
import { selectFeedbackModal } from '../selectors';

const modal = lazyCode(() => import('./FeedbackModal'));

/**
 * Loads the modal's code when the modal first opens. The modal then stays mounted, so that it keeps what the customer has
 * chosen and typed.
 */
export function FeedbackModalHost() {
  const email = useAppSelector(selectAccountUserEmail);
  const isVisible = useAppSelector((state) => selectFeedbackModal(state).visible);
  const { code } = useLazyCode(modal, isVisible, trackError);
  return code ? <code.FeedbackModal key={email} /> : null;
}
