import { setCertificateNumbers } from '@backend/services/loyalty/certificates';
import { KITCHEN_CARD } from '@backend/services/loyalty/history';
import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { CAMPAIGNS_SIGN_UP_V2_ENABLED, CAMPAIGNS_SIGN_UP_V3_ENABLED } from '@/configuration/flags/flagKeys';
import { setMembershipCardsAction } from '@/features/membership/actions';
import { crashReports } from '@/platform/crashReports';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import * as actions from '../actions';
import { verifyUserCertificateID } from './api';

const OSTELO = 'OSTELO_CLUB_MONTHLY_2024';

async function start() {
  const app = await startStore();
  await signIn(app);
  return { ...app, loyalty: () => app.getState().loyalty };
}

const signUp = (customerCampaignName: string) =>
  actions.setSignUpUserCampaignAction({ customerCampaignName });

test.each([true, false])(
  'after a sign-up, shows a message and loads the campaigns again (invitations enabled: %s)',
  async (hasInvitations) => {
    setRemoteValues({ [CAMPAIGNS_SIGN_UP_V2_ENABLED]: hasInvitations });
    const { dispatch, loyalty } = await start();
    const shown = flashMessages();
    dispatch(signUp(OSTELO));
    await waitFor(() =>
      expect(loyalty().achievementSalesList.salesListV3.map(({ campaignName }) => campaignName)).toEqual([
        'PELVAR_MONTHLY_2024',
        OSTELO,
      ]),
    );
    expect(loyalty().achievementSalesList.registeredCampaigns).toMatchObject([{ campaignName: OSTELO }]);
    expect(shown).toMatchObject([{ message: 'Ostelo Club 2024 campaign successfully joined!' }]);
  },
);

test.each([
  { data: { campaignSignUp: null }, errors: [{ message: 'No' }] },
  { data: { campaignSignUp: true }, errors: [{ message: 'No' }] },
  { data: { campaignSignUp: false } },
])('shows an error if the service answers a sign-up with %j', async (reply) => {
  const { dispatch, seen } = await start();
  const shown = flashMessages();
  backend.fault({ on: '/marketplace/', reply, times: 1 });
  dispatch(signUp('REFUSED'));
  await waitFor(() => expect(shown).toMatchObject([{ type: 'danger' }]));
  dispatch(signUp(OSTELO));
  await waitFor(() => expect(seen(actions.setCustomerSalesAchievementActionV3)).toHaveLength(1));
  expect(seen(actions.setRegisteredUserCampaignAction).map(({ payload }) => payload)).toEqual([OSTELO]);
});

test.each([
  [null, () => setCertificateNumbers({ TAX_ID: '', CITIZEN_ID: '1100500005678' })],
  ['MISSING', () => setCertificateNumbers({ TAX_ID: '', CITIZEN_ID: '12345' })],
  ['WRONG_FORMAT', () => setCertificateNumbers({ TAX_ID: '12345', CITIZEN_ID: '12345' })],
  ['DEFAULT', () => backend.fault({ on: 'getListCertificateId', status: 400 })],
])('loading the certificates can end with the error %s', async (error, arrange) => {
  const { dispatch, loyalty } = await start();
  arrange();
  dispatch(actions.getUserVerificationListAction({ campaignName: OSTELO, cardNumber: KITCHEN_CARD }));
  await waitFor(() => expect(loyalty().verification).toMatchObject({ loading: false, error }));
});

test('reports a failed identity check without its digits and checksum', async () => {
  await start();
  const recorded = jest.spyOn(crashReports, 'recordError');
  const data = {
    cardNumber: KITCHEN_CARD,
    campaignName: OSTELO,
    certificateTypeID: 'TAX_ID',
    last4DigitsID: '4321',
    checksum: 'c0ffee',
    maskedID: '',
  };
  backend.fault({
    on: 'verifyCertificateID',
    reply: { errors: [{ message: `Variable "$data" got ${JSON.stringify(data)}` }] },
  });
  await expect(verifyUserCertificateID({ data })).rejects.toThrow();
  const reports = recorded.mock.calls.map(([error]) => error.message).join();
  expect(reports).toContain('The identity check failed');
  expect(reports).not.toMatch(/4321|c0ffee/);
});

test('merges spending pages by id, keeps all entries without an id, and can load a failed page again', async () => {
  const { dispatch, loyalty } = await start();
  async function load(page: string, ...purchases: [id: number | null, amount: string][]) {
    const campaignTransactionDetails = purchases.map(([transactionId, amount]) => ({
      transactionId,
      amount,
      channel: '',
      date: '',
      storeId: '',
    }));
    const record = {
      customerID: '',
      campaignName: OSTELO,
      amount: '',
      startDate: '',
      endDate: '',
      totalRecords: 9,
      campaignTransactionDetails,
    };
    backend.fault({
      on: 'GetCampaignSpendingHistory',
      times: 1,
      reply: { data: { getCampaignSpendingHistory: purchases.length ? record : null } },
    });
    dispatch(
      actions.getCampaignSpendingHistoryAction({ campaignName: OSTELO, month: '6', year: '2025', page }),
    );
    await waitFor(() =>
      expect(loyalty().campaignSpendingHistory).toMatchObject({ loading: false, loadingMore: false }),
    );
    const held = loyalty().campaignSpendingHistory;
    return [
      held.page,
      held.getCampaignSpendingHistory.campaignTransactionDetails.map(({ amount }) => amount).join(''),
    ];
  }

  await load('1', [1, 'a'], [null, 'b']);
  expect(await load('2', [null, 'c'], [1, 'A'])).toEqual(['2', 'Abc']);
  expect(await load('3')).toEqual(['2', 'Abc']);
  expect(await load('1', [7, 'z'])).toEqual(['1', 'z']);
});

describe('campaigns with texts from the service', () => {
  const MONTHLY = 'PELVAR_MONTHLY_2025';

  async function load() {
    setRemoteValues({ [CAMPAIGNS_SIGN_UP_V2_ENABLED]: true, [CAMPAIGNS_SIGN_UP_V3_ENABLED]: true });
    const app = await start();
    const offered = (language: 'en' | 'th') =>
      app.loyalty().campaignOffers.registrations[language]?.map(({ campaignCode }) => campaignCode);
    return { ...app, offered };
  }

  test('are loaded if two screens request them at once, and are removed when the card changes', async () => {
    const { dispatch, offered } = await load();
    dispatch(actions.getCustomerRegistrationAction());
    dispatch(actions.getCustomerRegistrationAction());
    await waitFor(() => expect(offered('en')).toEqual([MONTHLY]));
    dispatch(setMembershipCardsAction([{ id: '9', cardNumber: '9', isDefault: true, isLinked: true }]));
    expect(offered('en')).toBeUndefined();
  });

  test('are removed in all languages once the member has joined', async () => {
    const { dispatch, offered } = await load();
    dispatch(actions.getCustomerRegistrationAction());
    await waitFor(() => expect(offered('en')).toEqual([MONTHLY]));
    backend.fault({ on: 'getCustomerRegistration', status: 503 });
    dispatch(signUp(MONTHLY));
    await waitFor(() => expect(offered('en')).toEqual([]));
  });
});
