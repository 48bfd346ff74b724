import { customers } from '@backend/data/customers';
import { businessProfileOf } from '@backend/services/members/businessProfiles';
import { cardsOf } from '@backend/services/membership';
import { bankAccountOf, refundPreferenceOf } from '@backend/services/refunds';
import { userDetails } from '@backend/services/user';
import { backend } from '@test/backend';
import { signIn } from '@test/session';
import { startStore, type TestStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { outcomeOf } from '@/core/outcomes';
import { sleep } from '@/core/sleep';
import { updateCustomerBankAction, updateRefundOptionAction } from '@/features/account/actions';
import { UserRefundPreferenceEnum } from '@/features/account/types';
import { logoutAction, updateCustomerLanguagePreferenceAction } from '@/features/auth/actions';
import * as membership from '@/features/membership/actions';

const [malee, somchai] = customers;

type Choice = {
  on: string;
  choices: [string, string];
  choose(value: string, app: TestStore): { type: string };
  held(): unknown;
};

const useLanguage = (userSelectedLanguage: string) =>
  updateCustomerLanguagePreferenceAction({ userSelectedLanguage });

const accountWith = (accountNumber: string) => ({
  bankName: '004',
  accountName: 'Malee',
  accountNumber,
  refundPreference: UserRefundPreferenceEnum.BANK_TRANSFER,
});

/** Settings that a customer may change again before the service has answered the first change. */
const CHOICES: Record<string, Choice> = {
  'the language': {
    on: 'updateLocale',
    choices: ['TH', 'EN'],
    choose: useLanguage,
    held: () => userDetails(malee).locale,
  },
  'the operator type': {
    on: 'updateUserDocumentV2',
    choices: ['COMPANY', 'INDIVIDUAL'],
    choose: (businessType) => membership.updateUserDocumentActionV2({ businessType }),
    held: () => cardsOf(malee)[0]?.businessType,
  },
  'the default card': {
    on: 'linkTovakMembershipCard',
    choices: ['00100100100224', '00100100100116'],
    choose: (number) => membership.linkMemberCardAction({ id: `card-${number}` }),
    held: () => cardsOf(malee).find(({ isDefault }) => isDefault)?.cardNumber,
  },
  'the refund account': {
    on: 'updateRefundPreference',
    choices: ['11111111', '22222222'],
    choose: (number) => updateRefundOptionAction(accountWith(number)),
    held: () => refundPreferenceOf(malee)?.accountNumber,
  },
  'the bank account': {
    on: 'updateCustomerBankInfo',
    choices: ['11111111', '22222222'],
    choose: (number) => updateCustomerBankAction(accountWith(number)),
    held: () => bankAccountOf(malee)?.accountNumber,
  },
  'the business record': {
    on: 'userKycUpdate',
    choices: ['First', 'Second'],
    choose(contactName, app) {
      app.dispatch(membership.saveBusinessLocalDataAction({ contactName }));
      return membership.saveBusinessDataAction();
    },
    held: () => JSON.parse(businessProfileOf(malee) ?? '{}').contactName,
  },
};

function holdFirst(on: string) {
  let release = () => {};
  backend.fault({ on, times: 1, until: new Promise<void>((end) => (release = end)) });
  return release;
}

const isOut = (on: string) => waitFor(() => expect(backend.received(on)).toHaveLength(1), { interval: 5 });

test.each(Object.entries(CHOICES))(
  'after two quick changes of %s, the service stores the last choice, even if the first request is slow',
  async (_, { on, choices: [first, last], choose, held }) => {
    const app = await startStore();
    await signIn(app);
    await outcomeOf(membership.checkForExistingTovakIdAction());
    const release = holdFirst(on);
    app.dispatch(choose(first, app));
    await isOut(on);
    const ended = outcomeOf(choose(last, app));
    // If the app sent both changes at once, the second one would be saved during this pause, and the first one would then
    // overwrite it.
    await sleep(100);
    release();
    await sleep(100);
    await ended;
    await waitFor(() => expect(backend.received(on)).toHaveLength(2));
    expect(held()).toBe(last);
  },
);

test('the next customer’s choice does not wait for an open request of the previous customer', async () => {
  const app = await startStore();
  await signIn(app);
  const release = holdFirst('updateLocale');
  app.dispatch(useLanguage('TH'));
  await isOut('updateLocale');
  app.dispatch(logoutAction());
  await waitFor(() => expect(app.getState().auth.session).toBeNull());
  await signIn(app, somchai);
  await outcomeOf(useLanguage('TH'));
  expect(userDetails(somchai).locale).toBe('TH');
  release();
});
