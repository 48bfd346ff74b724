import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { SystemModal } from '@/design/components/SystemModal';
import { selectAccountAccessToken } from '@/features/account/selectors';
import {
  setSubmitOrderFeedbackErrorAction,
  setSubmitOrderFeedbackLoadingAction,
  submitOrderFeedbackAction,
} from '../../actions';
import { FeedbackSubmittedModal, OverAllFeedbackModal } from './feedbackCards';
import { OrderDetailFeedbackModal, showFeedbackMessage } from './OrderDetailFeedbackModal';
import { feedbackRecord, isComplete, type Verdicts } from './ratings';

type Props = {
  /** The order's name, such as "#1234567". */
  orderId: string;
  marketPlaceId: string;
  /** Whether to show the first step of the review. */
  isVisible: boolean;
  onModalClose: () => void;
  onFeedbackSubmitModalClose: () => void;
};

const BEST = { rating: 5, comments: [] };
const IDLE = { loading: false, cancelled: false, isCloseWithoutSuccess: false };

/** Calls `onEnd` when a feedback request has ended, and resets the state of the request in the Redux store. */
function useOutcome(onEnd: (outcome: 'sent' | 'failed' | 'failedOnClosing') => void) {
  const dispatch = useDispatch();
  const { cancelled: isSent, isCloseWithoutSuccess } = useAppSelector((state) => state.order.submitFeedback);
  const hasFailed = useAppSelector((state) => state.order.submitFeedbackError.error);

  const end = useEffectEvent(() => {
    onEnd(isSent ? 'sent' : isCloseWithoutSuccess ? 'failedOnClosing' : 'failed');
    dispatch(setSubmitOrderFeedbackLoadingAction(IDLE));
    dispatch(setSubmitOrderFeedbackErrorAction({ error: false, message: '' }));
  });
  useEffect(() => {
    if (isSent || hasFailed) end();
  }, [isSent, hasFailed]);
  useEffect(() => () => void dispatch(setSubmitOrderFeedbackLoadingAction(IDLE)), [dispatch]);
}

/**
 * Asks the customer to review an order, in three steps. All steps use the same system modal, because iOS can't close one modal
 * and open another at the same moment.
 */
export function PostPurchaseFeedbackModal({
  orderId,
  marketPlaceId,
  isVisible,
  onModalClose,
  onFeedbackSubmitModalClose,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const accessToken = useAppSelector(selectAccountAccessToken) ?? '';
  const isSending = useAppSelector((state) => state.order.submitFeedback.loading);
  const [overAllRating, setOverAllRating] = useState(0);
  const [verdicts, setVerdicts] = useState<Verdicts>({ productAndPackaging: BEST, deliveryService: BEST });
  const [isThanking, setThanking] = useState(false);

  useOutcome((outcome) => {
    // Ignores the result if the customer has chosen no rating in this sheet, because the result then belongs to the review of
    // another order.
    if (!overAllRating) return;
    if (outcome === 'failed') return showFeedbackMessage('danger', t('postPurchaseFeedback.submitFailed'));
    setThanking(outcome === 'sent');
    setOverAllRating(0);
  });

  function rate(level: number) {
    onModalClose();
    setOverAllRating(level);
  }

  function submitFeedback(isClosedInsteadOfSubmit: boolean) {
    // Sends only one review at a time. While a review is being sent, the customer can still close the sheet, because the reply
    // may never arrive.
    if (isSending) return isClosedInsteadOfSubmit ? setOverAllRating(0) : undefined;
    if (!isClosedInsteadOfSubmit && !isComplete(verdicts))
      return showFeedbackMessage('info', t('postPurchaseFeedback.submitValidationFalied'));
    const body = feedbackRecord(orderId, marketPlaceId, overAllRating, verdicts);
    dispatch(submitOrderFeedbackAction({ accessToken, isClosedInsteadOfSubmit, body }));
  }

  function finish() {
    setThanking(false);
    onFeedbackSubmitModalClose();
  }

  const frame = (onRequestClose: () => void, step: ReactNode) => (
    <SystemModal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onRequestClose}
    >
      {step}
    </SystemModal>
  );

  if (isThanking) return frame(finish, <FeedbackSubmittedModal onModalClose={finish} />);
  if (overAllRating)
    return frame(
      () => submitFeedback(true),
      <OrderDetailFeedbackModal
        verdicts={verdicts}
        onChange={setVerdicts}
        isSending={isSending}
        submitFeedback={submitFeedback}
      />,
    );
  return isVisible
    ? frame(onModalClose, <OverAllFeedbackModal onModalClose={onModalClose} onRatingChange={rate} />)
    : null;
}
