import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { estimateSagas, getEstimatePointsAction } from './points';

test('an estimate reaches its callback', async () => {
  const app = await startStore(estimateSagas);
  await signIn(app);
  const callback = jest.fn();
  app.dispatch(getEstimatePointsAction({ amount: 3500, callback }));
  await waitFor(() => expect(callback).toHaveBeenCalledWith([expect.objectContaining({ points: 3 })]));
});
