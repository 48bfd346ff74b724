import { startStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { clearAccountDataAction } from '@/core/actions';
import { logoutAction } from '@/features/auth/actions';
import * as basket from '@/features/basket/actions';
import { defaultBasket } from '@/features/basket/defaultBasket';
import type { BasketProduct } from '@/features/basket/types';
import { setCheckoutAction } from '@/features/checkout/actions';
import { setFavouriteListAction } from '@/features/favourites/actions';
import { setHomePageStructureAction, setHomePageStructureLoadingAction } from '@/features/home/actions';
import * as loyalty from '@/features/loyalty/actions';
import * as membership from '@/features/membership/actions';
import { UploadingFile } from '@/features/membership/types';
import * as notifications from '@/features/notifications/actions';
import { setOrderListAction } from '@/features/orders/actions';
import { OrderListStatus } from '@/features/orders/constants';
import * as search from '@/features/search/actions';
import { storedValues } from '@/platform/keyValue/index.fake';

const card = {
  id: 'c1',
  cardNumber: '12345678',
  isDefault: true,
  isLinked: true,
  alcoholExpiryDate: '2030-01-01',
};
const page = { title: 'Home', components: [] };

const customerActivity = () => [
  basket.writeBasketAction({
    data: { basket: { ...defaultBasket.basket, id: 'b1', voucherId: 'TQ-1', total: 90 } },
  }),
  basket.writeBasketPreviewAction({ data: [{ id: '7', quantitySetByUser: 2 } as BasketProduct] }),
  basket.setClickIdAction({ clickId: 'k1', clickIdSource: 'PRICEZA' }),
  basket.setAccessTradeClickIdAction({ accessTradeClickId: 'k2' }),
  basket.setStockReservationAction({ reservationId: 'r1' }),
  basket.setSlotReservationAction({ id: 's1' }),
  basket.setVoucherErrorAction('Expired'),
  setCheckoutAction({ id: 'k3', webUrl: 'https://checkout.example/k3' }),
  setFavouriteListAction([{ id: 'f1', name: 'Weekly', shoppingListItems: [] }]),
  setOrderListAction({ status: OrderListStatus.ALL, data: { orders: [{ orderName: '#1' }] } }),
  search.setBasketItemQueryAction({ id: '7', query: 'rice' }),
  loyalty.setLoyaltyPointsAction(120),
  loyalty.setLoyaltyPointsAllHistoryAction({ ledgerList: [], lastUpdated: 'today', isLimitReached: true }),
  loyalty.setRegisteredUserCampaignAction('PELVAR'),
  loyalty.setRedeemVoucherErrorAction('LOW_POINTS_BALANCE_ERROR'),
  loyalty.setMemberCardForCheckoutAction(card),
  loyalty.setUserSelectCardForCheckoutAction(true),
  membership.setMembershipCardsAction([card]),
  membership.setApiTriggeredDttmAction(new Date(0)),
  membership.setSyncMemberCardTriggeredAction(true),
  membership.saveBusinessLocalDataAction({ contactName: 'Malee', accessToken: 'secret-token' }),
  membership.savedBusinessDataAction(true),
  membership.setIsLicenseVerificationInfoPopupChecked(true),
  membership.setUploadingFileAction(UploadingFile.PORPOR_20),
  notifications.setNotificationUnreadTotalCountAction({ unreadTotalCount: 3 }),
  notifications.updateOneSignalConfigurationAction(true),
];

test('a logout removes all data of the customer', async () => {
  const app = await startStore();
  const withoutSession = () => ({
    ...app.getState(),
    app: null,
    account: null,
    auth: null,
    analyticsEvents: null,
  });
  const before = withoutSession();
  for (const action of customerActivity()) app.dispatch(action);

  app.dispatch(logoutAction());
  await waitFor(() => expect(app.seen(clearAccountDataAction)).toHaveLength(1));

  expect(withoutSession()).toEqual(before);
});

test('a restart restores the stored state, but nothing that was in progress', async () => {
  const first = await startStore();
  const actions = [
    ...customerActivity(),
    search.addToSearchHistoryAction('rice'),
    search.setSearchValueAction('rice'),
    setHomePageStructureAction(page),
    setHomePageStructureLoadingAction(true),
    membership.setIsCheckingForExistingCardsAction(false),
    notifications.addNewUserFeedbackInfoAction({ email: 'a@example.com' }),
    notifications.setFeedbackModalVisibleAction(true),
  ];
  for (const action of actions) first.dispatch(action);
  await first.persistor.flush();

  const state = (await startStore()).getState();

  expect(state).toMatchObject({
    order: { tabs: { lists: { all: { orders: [{ orderName: '#1' }] } } } },
    search: { searchHistory: { searchHistory: ['rice'] } },
    favourites: { listLite: [{ id: 'f1' }] },
    notification: { updateOneSignalConfiguration: true, notificationUnreadTotalCount: 0 },
    feedback: { modal: { accountsInfo: [{ email: 'a@example.com' }], visible: false } },
    business: { contactName: 'Malee', accessToken: 'secret-token', savedData: false },
    accountLinkage: {
      cards: [card],
      apiTriggeredDttm: '1970-01-01T00:00:00.000Z',
      isSyncCardTriggerd: false,
    },
    tmidGeneraterAccountReducer: { data: { isLicenseVerificationPopupChecked: true } },
    home: { pageStructure: { data: page, loading: false } },
    basket: { localBasket: { previewBasketData: [] } },
  });
  expect(state.search.data.searchValue).toBeUndefined();
  expect(state.tmidGeneraterAccountReducer.data.uploadingFile).toBeUndefined();
  expect([...storedValues.values()].join()).not.toContain('secret-token');
});

test('a card check that was interrupted by the end of the app runs again at the next start', async () => {
  const first = await startStore();
  first.dispatch(membership.setIsCheckingForExistingCardsAction(true));
  first.dispatch(membership.setApiTriggeredDttmAction(new Date()));
  await first.persistor.flush();
  expect((await startStore()).getState().accountLinkage.apiTriggeredDttm).toBe('');
});
