import { customers } from '@backend/data/customers';
import { cardsOf } from '@backend/services/membership';
import { backend } from '@test/backend';
import { signIn } from '@test/session';
import { renderWithStore, startStore, type TestStore } from '@test/store';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createElement } from 'react';
import { SHOPPING_ENABLE_ALCOHOL_EXPIRY_DATE } from '@/configuration/flags/flagKeys';
import { outcomeOf, succeeds } from '@/core/outcomes';
import { onPressCreateTMID } from '@/features/account/launchers';
import { setLoadingAction } from '@/features/app/actions';
import { selectSessionId } from '@/features/auth/selectors';
import { getCustomerMembershipCardAction } from '@/features/loyalty/actions';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { checkForExistingTovakIdAction, linkMemberCardAction, syncMembershipCardsAction } from '../actions';
import { LoadedCardList } from './components/LoadedCardList';
import { TMIDBannerCta } from './components/TMIDBannerCta';

afterEach(() => jest.restoreAllMocks());

const SECOND = '00100100100224';
const slice = (app: TestStore) => app.getState().accountLinkage;

async function withCards(customer: (typeof customers)[number] = customers[0]) {
  setRemoteValues({ [SHOPPING_ENABLE_ALCOHOL_EXPIRY_DATE]: true });
  const app = await startStore();
  await signIn(app, customer);
  app.dispatch(checkForExistingTovakIdAction());
  await waitFor(() => expect(slice(app).isMembershipCardsReady).toBe(true));
  return app;
}

const link = (id: string) => succeeds(linkMemberCardAction({ id }));
const sync = () => succeeds(syncMembershipCardsAction());

test('after a change of the default card, both card lists contain the new default', async () => {
  const app = await withCards();
  expect(await link(`card-${SECOND}`)).toBe(true);
  await waitFor(() => {
    expect(slice(app).cards[0]).toMatchObject({ cardNumber: SECOND, isDefault: true });
    expect(slice(app).cardsWithPoints.find((card) => card.isDefault)?.cardNumber).toBe(SECOND);
  });
});

test('the invitation to choose a default card is still visible after a restart', async () => {
  for (const card of cardsOf(customers[0])) card.isDefault = false;
  const app = await withCards();
  expect(slice(app).isToastVisible).toBe(true);
  await app.persistor.flush();
  expect(slice(await startStore()).isToastVisible).toBe(true);
});

test('an unknown card cannot become the default and sends no request; if the service refuses a card, the cards are not checked again', async () => {
  const app = await withCards();
  expect(await link('nobody')).toBe(false);
  expect(backend.received('linkTovakMembershipCard')).toHaveLength(0);

  backend.fault({ on: 'linkTovakMembershipCard', status: 400 });
  expect(await link(`card-${SECOND}`)).toBe(false);
  expect(app.seen(checkForExistingTovakIdAction)).toHaveLength(1);
});

test('a new default card counts as saved if only the reply is lost', async () => {
  const app = await withCards();
  backend.fault({ on: 'linkTovakMembershipCard', loseReply: true });
  expect(await link(`card-${SECOND}`)).toBe(true);
  await waitFor(() => expect(slice(app).cards[0]).toMatchObject({ cardNumber: SECOND, isDefault: true }));
});

test('if it is unknown whether the default card was changed, the cards are loaded again', async () => {
  const app = await withCards();
  // Removes the random delays, so that the app repeats failed requests immediately.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  backend.fault({ on: 'linkTovakMembershipCard', loseReply: true });
  backend.fault({ on: 'getTovakMembershipCards', status: 503, times: 1 });
  expect(await link(`card-${SECOND}`)).toBe(false);
  await waitFor(() => expect(slice(app).cards[0]).toMatchObject({ cardNumber: SECOND, isDefault: true }));
});

test('a sync keeps the licence date, reloads the points, and returns whether it worked', async () => {
  const app = await withCards();
  const date = slice(app).userAlcoholExpiryDate;
  expect(await sync()).toBe(true);
  expect(date).toBeDefined();
  expect(slice(app).userAlcoholExpiryDate).toBe(date);
  await waitFor(() => expect(slice(app).cardsWithPoints[0]?.total_points).toBe(2480));

  backend.fault({ on: 'syncTovakMembershipCards', status: 400 });
  expect(await sync()).toBe(false);
});

test('a new default card is shown even if the card lists cannot be loaded again', async () => {
  const app = await withCards();
  await outcomeOf(getCustomerMembershipCardAction());
  backend.fault({ on: 'getTovakMembershipCards', status: 400 });
  expect(await link(`card-${SECOND}`)).toBe(true);
  const { cards, cardsWithPoints } = slice(app);
  for (const list of [cards, cardsWithPoints])
    expect(list.filter((card) => card.isDefault)).toMatchObject([{ cardNumber: SECOND }]);
});

test('a slow sync does not restore the previous default card', async () => {
  const app = await withCards();
  let arrive = () => {};
  backend.fault({
    on: 'syncTovakMembershipCards',
    times: 1,
    until: new Promise<void>((resolve) => (arrive = resolve)),
    reply: { data: { syncTovakMembershipCards: slice(app).cards } },
  });
  const synced = sync();
  await link(`card-${SECOND}`);
  arrive();
  expect(await synced).toBe(true);
  expect(slice(app).cards.find((card) => card.isDefault)?.cardNumber).toBe(SECOND);
});

test('the card sheet shows a loading state until its cards arrive, even if other code resets the loading flag', async () => {
  const app = await withCards();
  let answer = () => {};
  backend.fault({ on: 'getTovakMembershipCards', until: new Promise<void>((end) => (answer = end)) });
  renderWithStore(createElement(LoadedCardList, { open: true, onClose: () => undefined }), app);
  act(() => void app.dispatch(setLoadingAction(false)));
  expect(screen.getByTestId('screen_loading')).toBeOnTheScreen();
  answer();
  expect(await screen.findAllByTestId('cardList')).toHaveLength(2);
});

test('a double tap on "Set as default" sends one request', async () => {
  const app = await withCards();
  await act(async () => void app.dispatch(getCustomerMembershipCardAction()));
  renderWithStore(createElement(LoadedCardList, { open: true, onClose: () => undefined }), app);
  fireEvent.press((await screen.findAllByTestId('cardList'))[1] as never);
  const button = screen.getByText('Set as default');
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await waitFor(() => expect(slice(app).cards[0]).toMatchObject({ cardNumber: SECOND, isDefault: true }));
  expect(backend.received('linkTovakMembershipCard')).toHaveLength(1);
});

test('customers are not invited to become members while their cards are being checked', async () => {
  const app = await startStore();
  await signIn(app);
  let answer = () => {};
  backend.fault({ on: 'getTovakMembershipCards', until: new Promise<void>((end) => (answer = end)) });
  const checks = [1, 2].map(() => outcomeOf(checkForExistingTovakIdAction()));
  await checks[0];
  renderWithStore(createElement(TMIDBannerCta, { onPress: jest.fn() }), app);
  expect(screen.queryByText('Activate Tovak membership')).toBeNull();
  answer();
  await act(async () => void (await checks[1]));
  expect(slice(app)).toMatchObject({ isCheckingForExistingCards: false, cards: [{}, {}] });
});

test('a customer who got a card on another phone gets no second one', async () => {
  const [malee, somchai] = customers;
  const app = await withCards(somchai);
  cardsOf(somchai).push(...cardsOf(malee));
  const navigate = jest.fn();
  await onPressCreateTMID({ navigate, sessionId: selectSessionId(app.getState()) });
  expect(slice(app).cards).toHaveLength(2);
  expect(navigate).not.toHaveBeenCalled();
});

test('a member whose cards could not be loaded can retry, and gets no second card', async () => {
  const app = await startStore();
  const mend = backend.fault({ on: 'getTovakMembershipCards', status: 400 });
  const { sessionId } = await signIn(app);
  await act(() => outcomeOf(checkForExistingTovakIdAction()));
  renderWithStore(createElement(TMIDBannerCta, { onPress: jest.fn() }), app);
  expect(screen.queryByText('Activate Tovak membership')).toBeNull();
  expect(screen.getByText('Try again')).toBeTruthy();
  const navigate = jest.fn();
  await act(() => onPressCreateTMID({ navigate, sessionId }));

  mend();
  await act(() => onPressCreateTMID({ navigate, sessionId }));
  expect(slice(app).cards.length).toBeGreaterThan(0);
  expect(navigate).not.toHaveBeenCalled();
});
