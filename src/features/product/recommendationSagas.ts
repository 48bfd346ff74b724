import { call, put, race, take } from 'typed-redux-saga';
import { setLoadingAction } from '@/features/app/actions';
import * as recommendations from '@/features/recommendations/actions';
import {
  getPDPBrandCategoryRecommendationProducts,
  getPDPRecommendationProducts,
} from '@/features/recommendations/api';
import type { Recommendation } from '@/features/recommendations/types';
import { RecommendationDetailType } from '@/features/recommendations/types';
import { trackError } from '@/tracking/trackError';
import * as actions from './actions';

/**
 * Sends the request `ask` and returns its reply. Returns undefined if the request fails, or if the recommendations are cleared
 * meanwhile because the customer has opened another product.
 */
function* answerOf(ask: () => Promise<Recommendation>) {
  try {
    const { answer } = yield* race({
      answer: call(ask),
      cleared: take(actions.clearPDPRecommendationsAction.match),
    });
    return answer;
  } catch (failure) {
    trackError(failure);
    yield* put(setLoadingAction(false));
    return undefined;
  }
}

export function* getRecommendationPieceSaga({
  payload,
}: ReturnType<typeof actions.getRecommendationPieceAction>) {
  const answer = yield* answerOf(() => getPDPBrandCategoryRecommendationProducts(payload));
  if (!answer || payload.page !== 1) return;
  const { products, totalCount, personalised } = answer;
  if (payload.type === RecommendationDetailType.BRANDS) {
    yield* put(recommendations.setPDPBrandRecommendationCountAction(totalCount));
    yield* put(actions.setRecommendationBrandsList(products));
    yield* put(recommendations.setPersonalisedBrandAction(personalised));
  } else {
    yield* put(recommendations.setPersonalisedCategoryAction(personalised));
    yield* put(recommendations.setPDPCategoryRecommendationCountAction(totalCount));
    yield* put(actions.setRecommendationCategoryList(products));
  }
}

export function* getPDPRecommendationV2Saga({
  payload,
}: ReturnType<typeof actions.getPDPRecommendationV2Action>) {
  const answer = yield* answerOf(() => getPDPRecommendationProducts(payload));
  if (!answer || payload.page !== 1) return;
  const { products: list, recommendationType: type, totalCount, algorithm, personalised } = answer;
  yield* put(actions.setPDPRecommendationV2({ list, type, totalCount, algorithm, personalised }));
}
