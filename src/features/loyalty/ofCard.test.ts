import { customers } from '@backend/data/customers';
import { CATERING_CARD, KITCHEN_CARD } from '@backend/services/loyalty/history';
import { balanceOf, bookPoints } from '@backend/services/loyalty/ledger';
import { cardsOf } from '@backend/services/membership';
import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { outcomeOf } from '@/core/outcomes';
import { checkForExistingTovakIdAction, linkMemberCardAction } from '@/features/membership/actions';
import { Routes } from '@/navigation/routes';
import * as actions from './actions';
import type { LuckyDraw } from './types';

const LINK = 'linkTovakMembershipCard';

const buyVoucher = () => actions.getRedeemVoucherAction({ campaignId: 'greens' });
const buyTicket = () => actions.participateInLuckyDrawAction({ id: 'oven', points: 50 } as LuckyDraw);
const activateCode = () =>
  actions.activateWelcomeCampingKitAction({ code: 'WELCOME100', sourceEvent: Routes.LoyaltyReview });

async function start() {
  const app = await startStore();
  await signIn(app);
  await outcomeOf(checkForExistingTovakIdAction());
  bookPoints(CATERING_CARD, { points: 500 });
  const balances = () => [KITCHEN_CARD, CATERING_CARD].map(balanceOf);
  const before = balances();
  return {
    app,
    shown: flashMessages(),
    /**
     * How much the points of both cards have changed: first the kitchen's card, which is the default, then the caterer's card.
     */
    booked: () => balances().map((points, card) => points - (before[card] ?? 0)),
  };
}

const makeDefault = (number: string) => outcomeOf(linkMemberCardAction({ id: `card-${number}` }));

function hold(on: string) {
  let release = () => {};
  backend.fault({ on, times: 1, until: new Promise<void>((end) => (release = end)) });
  return release;
}
const isOut = (on: string) => waitFor(() => expect(backend.received(on)).toHaveLength(1), { interval: 5 });

test.each([
  ['voucher', 'createVoucher', buyVoucher, -100],
  ['ticket', 'participateInLuckyDraw', buyTicket, -50],
  ['reward', 'customerCodeActivationV2', activateCode, 100],
])(
  'a slow request for a %s changes the points of the card that was the default when the customer sent the request',
  async (_, on, ask, points) => {
    const { booked } = await start();
    const release = hold(on);
    const asked = outcomeOf(ask());
    await isOut(on);
    const linked = makeDefault(CATERING_CARD);
    // Delays the reply. Without a queue, the default card would change during this time.
    setTimeout(release, 100);
    await Promise.all([asked, linked]);
    expect(booked()).toEqual([points, 0]);
    expect(cardsOf(customers[0]).find(({ isDefault }) => isDefault)?.cardNumber).toBe(CATERING_CARD);
  },
);

test.each([
  ['voucher', buyVoucher],
  ['ticket', buyTicket],
])('a %s is never paid with another card than the one that the customer saw', async (_, ask) => {
  const { app, shown, booked } = await start();
  const release = hold(LINK);
  const linked = makeDefault(CATERING_CARD);
  await isOut(LINK);
  // The service has already changed the default card, but its reply is late.
  for (const card of cardsOf(customers[0])) card.isDefault = card.cardNumber === CATERING_CARD;
  const asked = outcomeOf(ask());
  setTimeout(release, 100);
  await Promise.all([asked, linked]);
  expect(booked()).toEqual([0, 0]);
  const { error } = app.getState().loyalty.luckyDrawCampaign;
  expect(error || shown.some(({ type }) => type === 'danger')).toBe(true);
});

test('a voucher on another card does not make a lost purchase look successful', async () => {
  const { booked } = await start();
  await makeDefault(CATERING_CARD);
  await outcomeOf(buyVoucher());
  await makeDefault(KITCHEN_CARD);
  const mend = backend.fault({ on: 'createVoucher', drop: true });
  await outcomeOf(buyVoucher());
  mend();
  await makeDefault(CATERING_CARD);
  await outcomeOf(buyVoucher());
  expect(booked()).toEqual([0, -200]);
});
