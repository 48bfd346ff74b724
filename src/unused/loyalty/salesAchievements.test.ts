import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import {
  getCustomerSalesAchievementAction,
  salesAchievementSagas,
  setCustomerSalesAchievementAction,
} from './salesAchievements';

test('the four older campaigns are loaded together', async () => {
  const app = await startStore(salesAchievementSagas);
  await signIn(app);
  app.dispatch(getCustomerSalesAchievementAction());
  await waitFor(() => expect(app.seen(setCustomerSalesAchievementAction)).toHaveLength(1));
  const [answer] = app.seen(setCustomerSalesAchievementAction);
  expect(answer?.payload.map((record) => record?.campaignName)).toEqual([
    'FRESH_FOOD',
    'DRY_FOOD',
    'PELVAR_MONTHLY',
    'PELVAR_QUARTERLY',
  ]);
});
