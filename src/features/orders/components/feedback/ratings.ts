import { withoutHash } from '../../orderUtils/rows';
import type { OrderFeedback } from '../../types';

/** The faces for the ratings 1 to 5, in this order. */
export const FACES = [
  { name: 'notAtAll', picture: 'emojiNotAtAll' },
  { name: 'unHappy', picture: 'emojiUnHappy' },
  { name: 'itsOkay', picture: 'emojiItsOkay' },
  { name: 'happy', picture: 'emojiHappy' },
  { name: 'veryHappy', picture: 'emojiVeryHappy' },
] as const;

/** The tags that the service accepts. Their spelling mistakes must stay. */
export const TAGS = {
  productAndPackaging: {
    happy: ['completeOrder', 'goodProductQuality', 'goodPackaging', 'receivedCorrectItems'],
    unHappy: ['incompleteOrder', 'badProductQuality', 'poorPackaging', 'incorrectItems'],
  },
  deliveryService: {
    happy: ['deliveryTimeliness', 'driverHasGoodManner', 'driverKnowsTheRoute', 'goodProductHanding'],
    unHappy: ['arrivingLate', 'driverHasBadManner', 'driverDidnotKnowTheRoute', 'badProductHandling'],
  },
} as const;

export type FeedbackType = keyof typeof TAGS;
export type Verdict = OrderFeedback['feedback']['product'];
export type Verdicts = Record<FeedbackType, Verdict>;

export const moodOf = (rating: number) => (rating > 3 ? 'happy' : 'unHappy');

export const getSelectedOptions = (chosen: readonly string[], tag: string) =>
  chosen.includes(tag) ? chosen.filter((other) => other !== tag) : [...chosen, tag];

export const isComplete = (verdicts: Verdicts) =>
  Object.values(verdicts).every(({ comments }) => comments.length > 0);

export const feedbackRecord = (
  orderId: string,
  marketPlaceId: string,
  rating: number,
  verdicts: Verdicts,
): OrderFeedback => ({
  commercialOrderId: withoutHash(orderId),
  logisticOrderId: marketPlaceId,
  rating,
  feedback: {
    product: verdicts.productAndPackaging,
    delivery: verdicts.deliveryService,
    status: isComplete(verdicts) ? 'COMPLETED' : 'ABANDONED',
    additionalComments: '',
  },
  isSubmitted: true,
});
