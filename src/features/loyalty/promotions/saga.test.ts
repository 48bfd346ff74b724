import { fillBasket } from '@backend/services/basket/baskets';
import { backend } from '@test/backend';
import { chooseLocation } from '@test/location';
import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { act, waitFor } from '@testing-library/react-native';
import { checkAppErrorAction } from '@/core/actions';
import { outcomeOf } from '@/core/outcomes';
import { getBasketV5Action, writeBasketAction } from '@/features/basket/actions';
import { selectStoredBasket } from '@/features/basket/selectors';
import { setMembershipCardsAction } from '@/features/membership/actions';
import type { TovakMembership } from '@/features/membership/types';
import { translator } from '@/localisation/translator';
import {
  getComplexPromotionAction,
  getPromotionSuggestionAction,
  getPromotionSuggestionLiteAction,
} from '../actions';
import { selectRequest } from '../rewards/selectors';
import { getComplexPromotionData } from '../selectors';

async function withBasket() {
  const app = await startStore();
  await signIn(app);
  app.dispatch(
    setMembershipCardsAction([{ cardNumber: '00100100100116', isDefault: true } as TovakMembership]),
  );
  fillBasket({ 52104: 1 });
  await outcomeOf(getBasketV5Action());
  const settled = () => waitFor(() => expect(app.getState().app.promotionLoading).toBe(false));
  return { ...app, settled, basket: () => selectStoredBasket(app.getState()).basket };
}

test.each([
  [getPromotionSuggestionAction(), '/promotions'],
  [getPromotionSuggestionLiteAction(true), '/promotions/promotion-lite'],
  [getPromotionSuggestionLiteAction(false), '/promotions/calculate-promotion-lite'],
])('%j calls %s, and changes only the promotions of the basket', async (action, path) => {
  const app = await withBasket();
  fillBasket({ 52104: 2 });
  app.dispatch(action);
  await app.settled();
  expect(backend.received('/promotions').map(({ url }) => url.pathname)).toEqual([`/basket/api/v1${path}`]);
  expect(app.basket()).toMatchObject({
    items: [{ quantity: 1 }],
    skuBasedPromotions: [{ id: 'rule-15', progress: 390 }],
  });
});

test('the lite request sends the basket lines, and the card number without its leading zeros', async () => {
  const app = await withBasket();
  app.dispatch(getPromotionSuggestionLiteAction(true));
  await app.settled();
  expect(JSON.parse(backend.received('/promotion-lite')[0]?.body ?? '')).toMatchObject({
    customerId: '100100100116',
    itemDetails: [
      { is3P: false, itemCode: '852104', orderedQuantity: 1, unitDiscountAmt: 0, netUnitRetails: 195 },
    ],
  });
});

test('a failure is reported and leaves the basket as it was', async () => {
  const app = await withBasket();
  const writes = app.seen(writeBasketAction).length;
  backend.fault({ on: '/promotions', status: 500 });
  app.dispatch(getPromotionSuggestionLiteAction(false));
  await app.settled();
  expect([app.seen(writeBasketAction).length, app.seen(checkAppErrorAction).length]).toEqual([writes, 1]);
  // With this state, the screen shows a retry button instead of "no promotions".
  expect(selectRequest('promotions')(app.getState())).toBe('failed');
});

test('stores complex promotions even if a newer request follows, and never requests one twice at the same time', async () => {
  const app = await startStore();
  app.dispatch(getComplexPromotionAction({ productIds: ['841104', '831102'] }));
  app.dispatch(getComplexPromotionAction({ productIds: ['841104', '871104'] }));
  await waitFor(() =>
    expect(getComplexPromotionData(app.getState())).toMatchObject({
      841104: { loading: false, promoAdvice: [{ promoId: '7001' }] },
      831102: { loading: false, promoAdvice: [] },
      871104: { loading: false, promoAdvice: [{ promoId: '7002' }] },
    }),
  );
  expect(backend.received('getKX9Promotions').map(({ variables }) => variables?.tovakIds)).toEqual([
    ['841104', '831102'],
    ['871104'],
  ]);
});

test('loads complex promotions again if the language or the area changes meanwhile, and removes those that have ended', async () => {
  const app = await startStore();
  await chooseLocation();
  const ask = () => app.dispatch(getComplexPromotionAction({ productIds: ['841104'] }));
  const titles = () =>
    getComplexPromotionData(app.getState())['841104']?.promoAdvice?.map(({ title }) => title);
  const asked = () =>
    backend
      .received('getKX9Promotions')
      .map(({ variables }) => [variables?.lang, String(variables?.storeCodes)]);

  backend.fault({ on: 'getKX9Promotions', delayMs: 200, times: 1 });
  ask();
  await act(() => translator.changeLanguage('th'));
  await chooseLocation(10500, 'Si Lom');
  ask();
  await waitFor(() => expect(titles()).toEqual([expect.stringMatching(/[ก-๙]/)]));
  const [first, last] = [asked()[0], asked().at(-1)];
  expect([first?.[0], last?.[0]]).toEqual(['en', 'th']);
  expect(last?.[1]).not.toBe(first?.[1]);

  backend.fault({ on: 'getKX9Promotions', reply: { data: { getKX9Promotions: [] } } });
  ask();
  await waitFor(() => expect(titles()).toEqual([]));
  await act(() => translator.changeLanguage('en'));
});

test('ends the loading state if complex promotions fail to load', async () => {
  const app = await startStore();
  backend.fault({ on: 'getKX9Promotions', status: 400 });
  await outcomeOf(getComplexPromotionAction({ productIds: ['841104'] }));
  expect(getComplexPromotionData(app.getState())).toEqual({ 841104: { loading: false, promoAdvice: [] } });
});
