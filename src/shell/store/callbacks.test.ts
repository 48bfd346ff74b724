import { STALL } from '@test/addresses';
import { backend } from '@test/backend';
import { catchNavigation, sampleProducts, startShopping } from '@test/basket';
import { answers } from '@/core/callbacks';
import { outcomeOf } from '@/core/outcomes';
import * as account from '@/features/account/actions';
import { refreshAppDataAction } from '@/features/app/actions';
import { getSessionAction, logoutAction } from '@/features/auth/actions';
import * as basket from '@/features/basket/actions';
import { newBasketLine } from '@/features/basket/hooks/useChangeBasketQuantity';
import * as checkout from '@/features/checkout/actions';
import { getStoreCodesAction } from '@/features/location/actions';
import * as loyalty from '@/features/loyalty/actions';
import * as membership from '@/features/membership/actions';
import { UploadingFile } from '@/features/membership/types';
import { addOrderItemsToBasketAction } from '@/features/orders/actions';
import type { OrderLine } from '@/features/orders/types';
import { setUserAgreementsAction } from '@/features/privacy/actions';

type App = Awaited<ReturnType<typeof startShopping>>;
type Product = ReturnType<typeof sampleProducts>[number];

const [rice, oil] = sampleProducts() as [Product, Product];
const line = newBasketLine(rice, 1);
const documentType = Object.values(UploadingFile)[0] as UploadingFile;
const lines = [{ productId: oil.bareId, quantity: 1 }];

/** A request for each action that takes functions. `tell` stands for all that say how it ended. */
const REQUESTS: ((tell: () => void, app: App) => { type: string })[] = [
  (callback, { getState }) =>
    getSessionAction({ sessionId: getState().auth.session?.sessionId ?? '', refresh: false, callback }),
  (onRefresh) => refreshAppDataAction({ onRefresh }),
  (callback) => getStoreCodesAction({ zipcode: 10240, callback }),
  (onSet) => setUserAgreementsAction({ onSet }),
  (onCallback) => account.getAddressesAction({ refresh: true, onCallback }),
  (onUpdate) => account.updateDefaultAddressAction({ id: '5002', onUpdate }),
  (onSubmit) => account.submitUserServiceAddressAction({ address: STALL, onSubmit }),
  (tell) => basket.addBasketItemsActionV2({ items: lines, onSuccess: tell, onError: tell }),
  (tell) => basket.updateBasketV4Action({ voucherId: 'NEW', onComplete: tell, onError: tell }),
  (onCallback) => basket.updateBasketStoreInfoAction({ onCallback }),
  (onCallback) => basket.getBasketV5Action({ onCallback }),
  (onCallback) => basket.calculateBasketAction({ onCallback }),
  (tell) => addOrderItemsToBasketAction({ items: [line as OrderLine], onSuccess: tell, onError: tell }),
  (tell) =>
    checkout.createCheckoutV2Action({ isOnAuthorised: false, onCreatedCheckout: tell, onError: tell }),
  (tell) => checkout.createDirectCheckoutAction({ product: rice, onSuccess: tell, onError: tell }),
  (callback) => loyalty.getCustomerRegistrationAction({ callback }),
  (callback) => loyalty.getCustomerCampaignDetailsAction({ callback }),
  (callback) => loyalty.getTaxDocumentAction({ ledgerId: '1', callback }),
  (callback) => loyalty.getComplexPromotionAction({ productIds: [rice.bareId], callback }),
  (onApplicate) => loyalty.redeemPointsAction({ points: 5, onApplicate }),
  (callback) => membership.linkMemberCardAction({ id: '1', callback }),
  (callback) => membership.syncMembershipCardsAction({ callback }),
  (tell) => membership.setUploadFileAction({ type: documentType, callback: tell, callbackFailed: tell }),
  (tell) => membership.getFileAction({ key: 'a', callback: tell, callbackFail: tell }),
  (tell) => membership.updateUserDocumentActionV2({ name: 'a', callback: tell, callbackFail: tell }),
  (callback) => membership.createTMIDAccountInputAction({ timeToComplete: 1, step: 1, callback }),
  (callback) => membership.deleteFileAction({ key: 'a', documentType, callback }),
  (callback) => membership.deleteFileActionV2({ key: 'a', documentType, callback }),
];

/** Their one function means that it went through, so nothing else may call it. */
const MEANS_SUCCESS = [
  membership.createTMIDAccountInputAction.type,
  membership.deleteFileAction.type,
  membership.deleteFileActionV2.type,
];

const SERVICES: Record<string, (app: App) => unknown> = {
  answers() {},
  fails: () => backend.fault({ on: '/', status: 400 }),
  'answers only after a logout': (app) => {
    let answer = () => {};
    backend.fault({ on: '/', until: new Promise<void>((end) => (answer = end)) });
    setTimeout(() => {
      app.dispatch(logoutAction());
      answer();
    }, 100);
  },
};

afterEach(() => jest.restoreAllMocks());

test.each(Object.entries(SERVICES))(
  'when the service %s, each of two askers is told once',
  async (_, meet) => {
    catchNavigation();
    const app = await startShopping();
    meet(app);

    const ended = REQUESTS.flatMap((request) =>
      [1, 2].map(async () => {
        const tell = jest.fn();
        const action = request(tell, app);
        const outcome = await outcomeOf(action);
        const wentThrough = outcome.is === 'done' && outcome.result !== false;
        const isSilent = MEANS_SUCCESS.includes(action.type) && !wentThrough;
        return [action.type, tell.mock.calls.length + Number(isSilent)];
      }),
    );
    const once = [...answers.keys()].flatMap((type) => [1, 2].map(() => [type, 1]));
    expect((await Promise.all(ended)).sort()).toEqual(once.sort());
  },
);
