import { json, jsonBody } from '../../core/replies';
import type { Request, Route, Service } from '../../core/types';
import { products } from '../../data/catalogue/products';
import { requireCustomer } from '../auth';
import { requireFavouriteList } from '../favourites';
import {
  bareId,
  basketFor,
  basketOf,
  chooseSpeed,
  type LineInput,
  type LineRefusal,
  linesFrom,
  moveToArea,
  moveToStores,
  packsFor,
  setLine,
} from './baskets';
import { presentBasket, presentLines, presentRefusal } from './present';
import { priceBasket } from './prices';
import { reductionAskedFor } from './reductions';
import { reservations } from './reservations';
import { basketSchema, lineTypes } from './schema';

type Stores = { deviceId?: string | null; storeCode?: string | null; storeCodes?: string[] | null };
type ItemBody = Stores & { basketItem: LineInput; withBasket: boolean; withBasketPreview: boolean };
type UpdateArgs = Stores & {
  basketItems: LineInput[];
  voucherId?: string | null;
  loyaltyPoints?: number | null;
};

function basketAt(request: Request, { deviceId, storeCode, storeCodes }: Stores) {
  const basket = basketFor(request, deviceId);
  moveToStores(basket, storeCode, storeCodes);
  return basket;
}

const lineReply = (data: object, refusal: LineRefusal | undefined, request: Request) => ({
  data,
  error: refusal && presentRefusal(refusal, request),
});

const route = (method: Route['method'], path: string, answer: (request: Request) => unknown): Route => ({
  method,
  path: `/basket/api/v5${path}`,
  answer: (request) => json(answer(request)),
});

const routes = [
  route('GET', '/', (request) => {
    const query = request.url.searchParams;
    const storeCodes = query.get('storeCodes')?.split(',').filter(Boolean);
    return presentBasket(
      basketAt(request, { deviceId: query.get('deviceId'), storeCode: query.get('storeCode'), storeCodes }),
      request,
    );
  }),
  route('POST', '/calculate', (request) => {
    const basket = basketFor(request);
    basket.cardNumber = jsonBody<{ tovakMemberCard?: { cardNumber: string } }>(
      request,
    ).tovakMemberCard?.cardNumber;
    return presentBasket(basket, request);
  }),
  route('GET', '/preview', (request) => {
    const basket = basketFor(request);
    chooseSpeed(basket, request.url.searchParams.get('isExpress') === 'true');
    return { basketItems: presentLines(basket, request) };
  }),
  route('POST', '/preview', (request) => {
    const { basketItems, isExpress } = jsonBody<{ basketItems: LineInput[]; isExpress: boolean }>(request);
    const basket = basketOf(requireCustomer(request));
    chooseSpeed(basket, isExpress);
    const refusal = basketItems.map((line) => setLine(basket, line)).find(Boolean);
    return lineReply({ basketItems: presentLines(basket, request) }, refusal, request);
  }),
  route('POST', '/item', (request) => {
    const body = jsonBody<ItemBody>(request);
    const basket = basketAt(request, body);
    const refusal = setLine(basket, body.basketItem);
    const data = {
      ...(body.withBasket && { basket: presentBasket(basket, request) }),
      ...(body.withBasketPreview && { basketPreview: { basketItems: presentLines(basket, request) } }),
    };
    return lineReply(data, refusal, request);
  }),
  route('POST', '/updateStoreInfo', (request) => {
    const { stores } = jsonBody<{ stores: { storeCode: string }[] }>(request);
    basketOf(requireCustomer(request)).storeCodes = stores.map(({ storeCode }) => storeCode);
    return { status: 'success' };
  }),
];

const resolvers = {
  /** Replaces the content of the basket. If the voucher or the points are refused, the basket stays unchanged. */
  basketUpdateV4(args: UpdateArgs, request: Request) {
    const basket = basketAt(request, args);
    const wanted = {
      ...basket,
      lines: linesFrom(args.basketItems),
      ...reductionAskedFor(args),
    };
    const { refusal } = priceBasket(wanted);
    if (!refusal) Object.assign(basket, wanted);
    return presentBasket(basket, request, refusal);
  },

  addItemsFromFavoriteListV4(args: Stores & { favoriteListId: string }, request: Request) {
    const list = requireFavouriteList(request, args.favoriteListId);
    const basket = basketAt(request, args);
    for (const [id, quantity] of list.items) basket.lines.set(id, (basket.lines.get(id) ?? 0) + quantity);
    return presentBasket(basket, request);
  },

  updateBasketStoreCode(
    { zipCode, subDistrict }: { zipCode: string; subDistrict: string },
    request: Request,
  ) {
    moveToArea(basketFor(request), zipCode, subDistrict);
    return { status: 'success', message: 'The basket has moved' };
  },

  getShopifyProductVariantsInventory(
    { productVariantsIds }: { productVariantsIds: string[] },
    request: Request,
  ) {
    const basket = basketFor(request);
    return productVariantsIds.flatMap((id) => {
      const product = products.find(({ variantId }) => variantId === bareId(id));
      return product ? [{ id, inventoryQuantity: packsFor(basket, product) }] : [];
    });
  },
};

export const basket: Service = {
  routes,
  graphql: [
    { endpoints: ['basket', 'marketplace'], schema: lineTypes, resolvers: {} },
    { endpoints: ['basket'], schema: basketSchema, resolvers },
    reservations,
  ],
};
