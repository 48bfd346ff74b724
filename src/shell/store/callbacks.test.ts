import { backend } from '@test/backend';
import { catchNavigation, sampleProducts, startShopping } from '@test/basket';
import { answers } from '@/core/callbacks';
import { outcomeOf } from '@/core/outcomes';
import { logoutAction } from '@/features/auth/actions';
import * as basket from '@/features/basket/actions';
import { newBasketLine } from '@/features/basket/hooks/useChangeBasketQuantity';
import * as checkout from '@/features/checkout/actions';
import { addOrderItemsToBasketAction } from '@/features/orders/actions';
import type { OrderLine } from '@/features/orders/types';

type App = Awaited<ReturnType<typeof startShopping>>;
type Product = ReturnType<typeof sampleProducts>[number];

const [rice, oil] = sampleProducts() as [Product, Product];
const line = newBasketLine(rice, 1);
const lines = [{ productId: oil.bareId, quantity: 1 }];

/** A request for each action that takes functions. `tell` stands for all that say how it ended. */
const REQUESTS: ((tell: () => void, app: App) => { type: string })[] = [
  (tell) => basket.addBasketItemsActionV2({ items: lines, onSuccess: tell, onError: tell }),
  (tell) => basket.updateBasketV4Action({ voucherId: 'NEW', onComplete: tell, onError: tell }),
  (onCallback) => basket.updateBasketStoreInfoAction({ onCallback }),
  (onCallback) => basket.getBasketV5Action({ onCallback }),
  (onCallback) => basket.calculateBasketAction({ onCallback }),
  (tell) => addOrderItemsToBasketAction({ items: [line as OrderLine], onSuccess: tell, onError: tell }),
  (tell) =>
    checkout.createCheckoutV2Action({ isOnAuthorised: false, onCreatedCheckout: tell, onError: tell }),
  (tell) => checkout.createDirectCheckoutAction({ product: rice, onSuccess: tell, onError: tell }),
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
        await outcomeOf(action);
        return [action.type, tell.mock.calls.length];
      }),
    );
    const once = [...answers.keys()].flatMap((type) => [1, 2].map(() => [type, 1]));
    expect((await Promise.all(ended)).sort()).toEqual(once.sort());
  },
);
