import { backend } from '@test/backend';
import { startStore } from '@test/store';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setFlagsAction } from '@/configuration/flags/actions';
import { LOYALTY_COMPLEX_PROMOTION_ENABLED } from '@/configuration/flags/flagKeys';
import { outcomeOf } from '@/core/outcomes';
import { setMembershipCardsAction } from '@/features/membership/actions';
import type { TovakMembership } from '@/features/membership/types';
import { translator } from '@/localisation/translator';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { getComplexPromotionAction } from '../../actions';
import { getComplexPromotionBySku } from '../../selectors';
import { useComplexPromotionRequest } from './requests';

const CASHEWS = '841104';

test('loads promotions again in another language, even if a list has already loaded them', async () => {
  const app = await startStore();
  const flags = { [LOYALTY_COMPLEX_PROMOTION_ENABLED]: true };
  setRemoteValues(flags);
  app.dispatch(setFlagsAction(flags));
  app.dispatch(
    setMembershipCardsAction([{ cardNumber: '00100100100116', isDefault: true } as TovakMembership]),
  );
  const title = () => getComplexPromotionBySku(app.getState(), CASHEWS)[0]?.title;
  const languagesAsked = () => backend.received('getKX9Promotions').map(({ variables }) => variables?.lang);
  await outcomeOf(getComplexPromotionAction({ productIds: [CASHEWS] }));
  const english = title();

  renderHook(() => useComplexPromotionRequest(CASHEWS), {
    wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
  });
  await act(() => translator.changeLanguage('th'));
  await waitFor(() => expect(title()).not.toBe(english));
  expect(languagesAsked()).toEqual(['en', 'th']);
});
