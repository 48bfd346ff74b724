import { customers } from '@backend/data/customers';
import { OSTELO } from '@backend/data/loyalty/programmes';
import { addressesOf } from '@backend/services/addresses/addressBook';
import { basketOf, basketQuantities } from '@backend/services/basket/baskets';
import { priceBasket } from '@backend/services/basket/prices';
import { reservedSlots } from '@backend/services/basket/reservations';
import { favouriteListsOf, favouriteQuantities } from '@backend/services/favourites';
import { standingOf } from '@backend/services/loyalty/enrolment';
import { KITCHEN_CARD } from '@backend/services/loyalty/history';
import { balanceOf } from '@backend/services/loyalty/ledger';
import { papersOf } from '@backend/services/members/papers';
import { ordersNamed } from '@backend/services/orders/book';
import { refundPreferenceOf, setRefundPreference } from '@backend/services/refunds';
import {
  deleteAddressAction,
  deleteBankDetailAction,
  submitUserServiceAddressAction,
} from '@/features/account/actions';
import { addBasketItemAction, addFavouriteItemsToBasketAction } from '@/features/basket/actions';
import { onPressSubmitPoints, onPressSubmitVoucher } from '@/features/basket/screens/Basket/voucherHandlers';
import { readBasket } from '@/features/basket/storedBasket';
import { createCheckoutV2Action } from '@/features/checkout/actions';
import * as favourites from '@/features/favourites/actions';
import * as loyalty from '@/features/loyalty/actions';
import { selectCodeActivation } from '@/features/loyalty/rewards/selectors';
import type { LuckyDraw } from '@/features/loyalty/types';
import { deleteFileActionV2, setUploadFileAction } from '@/features/membership/actions';
import { UploadingFile } from '@/features/membership/types';
import { cancelUnPaidOrderAction } from '@/features/orders/actions';
import { navigationRef } from '@/navigation/navigationRef';
import type { RemoteValues } from '@/platform/remoteConfig/types';
import { STALL } from './addresses';
import { sampleProducts, type startShopping } from './basket';

export type App = Awaited<ReturnType<typeof startShopping>>;
type Product = ReturnType<typeof sampleProducts>[number];

export type Write = {
  /** The request that makes the change. */
  on: string;
  /** Prepares the data in the service. */
  arrange?(): unknown;
  remote?: RemoteValues;
  /** Whether the app retries the change automatically, because it is safe to repeat. */
  isRepeated?: boolean;
  /** If true, the app can't find out from the service whether the change was made. */
  isUnseen?: boolean;
  tap(app: App): unknown;
  /** Checks the data in the service and in the app after the change was made exactly once. */
  expectDoneOnce(app: App): void;
};

const [malee] = customers;
export const RICE = '31102';
const ORDER = '#1000129';
const [milk] = sampleProducts(({ id }) => id === '21104') as [Product];

const PARTY = { id: '3', name: 'Songkran party', shoppingListItems: [] };

const weekly = { 11101: 4, 11201: 2, 11304: 1, 13102: 2, 22101: 3 } as Record<string, number>;
const shoppingListItems = sampleProducts(({ id }) => id in weekly).map((product) => ({
  id: product.bareId,
  quantity: weekly[product.bareId] ?? 0,
  product,
}));

const addingMilk = (on: string, isLight: boolean): Write => ({
  on,
  remote: { bc_enable_basket_light: isLight },
  tap: (app) =>
    app.dispatch(
      addBasketItemAction({ item: { productId: milk.id, variantId: '', quantity: 2, productDetails: milk } }),
    ),
  expectDoneOnce(app) {
    const wanted = { [RICE]: 6, [milk.bareId]: 2 };
    expect([basketQuantities(), app.quantities()]).toEqual([wanted, wanted]);
  },
});

const addingList = (on: string, remote: RemoteValues): Write => ({
  on,
  remote,
  tap: (app) => app.dispatch(addFavouriteItemsToBasketAction({ id: '1', shoppingListItems })),
  expectDoneOnce() {
    expect(basketQuantities()).toEqual({ [RICE]: 6, ...weekly });
    expect(navigationRef.navigate).toHaveBeenCalledWith('Basket', expect.anything());
  },
});

/** Checks the names of the lists in the service and in the app. */
function expectLists(app: App, names: string[]) {
  const { list, listLite } = app.getState().favourites;
  for (const lists of [favouriteListsOf(), [...list, ...listLite]])
    expect(lists.map(({ name }) => name).sort()).toEqual(names);
}

const balances = (app: App) => [balanceOf(KITCHEN_CARD), app.getState().loyalty.data.points];

const totals = () => [priceBasket(basketOf()).total, readBasket().basket.prices?.totalFinalPriceToPay];

/** Every action of a customer that changes data in a service. Before each action, the basket has six packs of rice. */
export const WRITES: Record<string, Write> = {
  'adding a product': addingMilk('/v5/preview', true),
  'adding a product to the full basket': addingMilk('/v5/item', false),
  'adding a list at once': addingList('updateBasket', {}),
  'adding a list line by line': addingList('/v5/preview', { bc_app_bulk_update_fav_odr_history: false }),
  'having the service add a list': addingList('basketAddFromFavoriteList', {
    max_product_quantity_per_order_enabled: false,
  }),
  'creating a list': {
    on: 'favoriteListCreate',
    tap: (app) => app.dispatch(favourites.createFavouriteListAction('Bar')),
    expectDoneOnce: (app) => expectLists(app, ['Bar', 'Curry night', 'Songkran party', 'Weekly order']),
  },
  'renaming a list': {
    on: 'favoriteListUpdate',
    isRepeated: true,
    tap: (app) =>
      app.dispatch(
        favourites.updateFavouriteAction({
          update: { ...PARTY, name: 'Water fight' },
          message: { type: 'success', message: 'Renamed' },
        }),
      ),
    expectDoneOnce(app) {
      expectLists(app, ['Curry night', 'Water fight', 'Weekly order']);
      expect(app.shown.at(-1)?.type).toBe('success');
    },
  },
  'deleting a list': {
    on: 'favoriteListRemove',
    tap: (app) => app.dispatch(favourites.deleteFavouriteAction(PARTY)),
    expectDoneOnce: (app) => expectLists(app, ['Curry night', 'Weekly order']),
  },
  'saving a product to a list': {
    on: 'favoriteListsAddItemToMultipleLists',
    isRepeated: true,
    tap: (app) =>
      app.dispatch(favourites.updateMultipleFavouriteAction({ favourites: [PARTY], productId: RICE })),
    expectDoneOnce(app) {
      expect(favouriteQuantities()[PARTY.name]).toEqual({ [RICE]: 1 });
      expect(app.shown.at(-1)?.type).toBe('success');
    },
  },
  'saving an address': {
    on: 'createUserAddress',
    tap: (app) => app.dispatch(submitUserServiceAddressAction({ address: STALL })),
    expectDoneOnce(app) {
      expect(addressesOf(malee).map(({ id }) => id)).toEqual(['5001', '5002', '5003', '6001']);
      expect(app.getState().account.address.defaultAddress?.id).toBe('6001');
    },
  },
  'changing an address': {
    on: 'updateUserAddress',
    isRepeated: true,
    tap: (app) => app.dispatch(submitUserServiceAddressAction({ id: '5001', address: STALL })),
    expectDoneOnce(app) {
      for (const held of [addressesOf(malee), app.getState().account.address.addresses])
        expect(held[0]).toMatchObject({ id: '5001', address1: STALL.address1 });
      expect(app.shown.at(-1)?.type).toBe('success');
    },
  },
  'deleting an address': {
    on: 'deleteUserAddress',
    tap: (app) => app.dispatch(deleteAddressAction({ id: '5001', addressIndex: 0 })),
    expectDoneOnce(app) {
      const { addresses, defaultAddress } = app.getState().account.address;
      for (const held of [addressesOf(malee), addresses])
        expect(held).toMatchObject([{ id: '5002', isDefault: true }, { id: '5003' }]);
      expect(defaultAddress?.id).not.toBe('5001');
    },
  },
  'deleting the refund account': {
    on: 'removeBankAccount',
    arrange: () =>
      setRefundPreference(malee, {
        bankName: '004',
        accountName: 'Malee',
        accountNumber: '12345678',
        refundPreference: 'POINT',
      }),
    tap: (app) => app.dispatch(deleteBankDetailAction()),
    expectDoneOnce(app) {
      for (const held of [refundPreferenceOf(malee), app.getState().account.data.refundPreference])
        expect(held).toMatchObject({ accountNumber: '', refundPreference: 'POINT' });
      expect(app.shown.map(({ type }) => type)).toEqual(['success']);
    },
  },
  'applying a voucher': {
    on: 'updateBasket',
    tap: () => onPressSubmitVoucher('save50', () => {}),
    expectDoneOnce: () => expect(totals()).toEqual([1049.5, 1049.5]),
  },
  'applying points': {
    on: 'updateBasket',
    tap: () => onPressSubmitPoints('200', () => {}),
    expectDoneOnce() {
      expect(totals()).toEqual([899.5, 899.5]);
      // The points are taken only when the customer orders.
      expect(balanceOf(KITCHEN_CARD)).toBe(2480);
    },
  },
  'checking out': {
    on: '/checkout/',
    isRepeated: true,
    isUnseen: true,
    tap: (app) => app.dispatch(createCheckoutV2Action({ isOnAuthorised: false })),
    expectDoneOnce() {
      expect(jest.mocked(navigationRef.navigate).mock.calls).toEqual([['WebView', expect.anything()]]);
      expect(reservedSlots().length).toBeLessThan(2);
    },
  },
  'cancelling an order': {
    on: '/cancel',
    tap: (app) =>
      app.getState().order.cancellation.cancelled ||
      app.dispatch(
        cancelUnPaidOrderAction({
          accessToken: app.getState().account.data.accessToken ?? '',
          order: { orderName: ORDER, miraklOrderNumber: ordersNamed(ORDER)[0]?.number },
          env: 'qa',
          reason: 'No need',
          isUnpaid: false,
          isPreAuth: false,
        }),
      ),
    expectDoneOnce(app) {
      expect(ordersNamed(ORDER)).toMatchObject([{ status: 'cancelled', refunds: [expect.anything()] }]);
      expect(app.getState().order.cancellation.cancelled).toBe(true);
    },
  },
  'uploading a document': {
    on: '/upload',
    tap: (app) =>
      app.dispatch(
        setUploadFileAction({
          file: { name: 'a.pdf', uri: 'a.pdf', type: 'application/pdf' },
          type: UploadingFile.PORPOR_20,
        }),
      ),
    expectDoneOnce(app) {
      expect(papersOf(malee).filter(({ documentType }) => documentType === 'PORPOR_20')).toHaveLength(1);
      expect(app.shown.at(-1)?.type).toBe('success');
    },
  },
  'deleting a document': {
    on: 'removeFiles',
    tap: (app) =>
      app.dispatch(
        deleteFileActionV2({ key: `${malee.id}/1/national-id.pdf`, documentType: UploadingFile.ID_DOCUMENT }),
      ),
    expectDoneOnce(app) {
      expect(papersOf(malee).map(({ documentType }) => documentType)).toEqual(['ALCOHOL_LICENSE']);
      expect(app.shown.at(-1)?.type).toBe('success');
    },
  },
  'redeeming points for a voucher': {
    on: 'createVoucher',
    tap: (app) => app.dispatch(loyalty.getRedeemVoucherAction({ campaignId: 'greens' })),
    expectDoneOnce: (app) =>
      expect([...balances(app), app.shown.at(-1)?.type]).toEqual([2380, 2380, 'success']),
  },
  'redeeming points for a ticket': {
    on: 'participateInLuckyDraw',
    tap: (app) => app.dispatch(loyalty.participateInLuckyDrawAction({ id: 'oven', points: 50 } as LuckyDraw)),
    expectDoneOnce(app) {
      expect(balances(app)).toEqual([2430, 2430]);
      expect(app.getState().loyalty.luckyDrawCampaign.success).toBe(true);
    },
  },
  'joining a campaign': {
    on: 'campaignSignUp',
    tap: (app) => app.dispatch(loyalty.setSignUpUserCampaignAction({ customerCampaignName: OSTELO })),
    expectDoneOnce(app) {
      const { registeredCampaigns } = app.getState().loyalty.achievementSalesList;
      expect(registeredCampaigns.filter(({ campaignName }) => campaignName === OSTELO)).toHaveLength(1);
      expect(standingOf(KITCHEN_CARD).joined).toContain(OSTELO);
      expect(app.shown.map(({ type }) => type)).toEqual(['success']);
    },
  },
  'redeeming a code': {
    on: 'customerCodeActivationV2',
    tap: (app) =>
      app.dispatch(loyalty.activateWelcomeCampingKitAction({ code: 'WELCOME100', sourceEvent: '' })),
    expectDoneOnce(app) {
      expect(balances(app)).toEqual([2580, 2580]);
      expect(selectCodeActivation(app.getState())).toMatchObject({
        isShowWelcomeCampaignBanner: 'SUCCESS',
        campaignDetails: { campaignSlug: 'welcome' },
      });
    },
  },
};
