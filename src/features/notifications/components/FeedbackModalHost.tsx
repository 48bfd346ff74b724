import { useAppSelector } from '@/core/storeHooks';
import { useOnDemand } from '@/design/hooks/useOnDemand';
import { selectAccountUserEmail } from '@/features/account/selectors';
import { selectFeedbackModal } from '../selectors';

const loadModal = () => import('./FeedbackModal');

/** Loads the modal when it is first shown. It then stays, with what the customer has chosen and typed. */
export function FeedbackModalHost() {
  const email = useAppSelector(selectAccountUserEmail);
  const { code } = useOnDemand(
    loadModal,
    useAppSelector((state) => selectFeedbackModal(state).visible),
  );
  return code ? <code.FeedbackModal key={email} /> : null;
}
