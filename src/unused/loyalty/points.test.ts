import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { resultOf } from '@/core/outcomes';
import { estimateSagas, getEstimatePointsAction } from './points';

test('the action that estimates points returns the estimate', async () => {
  const app = await startStore(estimateSagas);
  await signIn(app);
  expect(await resultOf(getEstimatePointsAction({ amount: 3500 }))).toMatchObject([{ points: 3 }]);
});
