import { startStore } from '@test/store';
import { setAppReviewedDateAction } from '@/features/app/actions';
import { storeReview } from '@/platform/storeReview';
import { inAppReviewSagas, showInAppReviewAction } from './inAppReview';

test.each([
  [undefined, 1],
  [29.9, 0],
  [30.1, 1],
])('days since the last request: %s; the app asks for a review %d times', async (days, times) => {
  const app = await startStore(inAppReviewSagas);
  if (days) app.dispatch(setAppReviewedDateAction(new Date(Date.now() - days * 86_400_000).toISOString()));
  app.dispatch(showInAppReviewAction());
  app.dispatch(showInAppReviewAction());
  expect(storeReview.request).toHaveBeenCalledTimes(times);
});
