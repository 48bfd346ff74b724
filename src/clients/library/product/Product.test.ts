/*
 * Tests product lookups made through a `Shop` against a test backend, which records requests and
 * can be told to fail. The first group covers the product service and the second the storefront.
 * Many tests check the returned data and then the last recorded request, so a wrong variable or a
 * missing query field is noticed too. The exact request counts hold only if the record is empty
 * when a test starts.
 */
import { backend } from '@test/backend';
import { currentEnvConfig } from '@/configuration/environment';
import { buildStoreFrontId } from '../ids';
import { Shop } from '../Shop';
import type { ShopOptions } from '../types';

const JASMINE_RICE_5_KG = '31102';
const RICE = '311';
const LEAFY_GREENS = '111';
const STORES = ['01'];
/**
 * Fields whose presence in the query text the tests check. `lastRequest` filters this list, so
 * expected arrays must follow the order given here, not the order in the query.
 */
const SWITCHED_FIELDS = [
  'brandDetails',
  'is1PX',
  'sellInPiece',
  'unavailableReason',
  'isUltraFresh',
  'isExpressDelivery',
  'rmsStatus',
  'titleAlt',
  'ruleId',
  'deliveryDescription',
];

/**
 * Builds a new `Shop` for each call, so options passed in one call don't affect the next.
 */
const service = (shopOptions?: Partial<ShopOptions>) =>
  new Shop({
    productServiceApiUrl: currentEnvConfig.PRODUCT_SERVICE_GRAPHQL_URL,
    shopifyGraphqlUrl: currentEnvConfig.SHOPIFY_GRAPHQL_URL,
    shopOptions,
  }).product;

const globalId = (id: string | number) => `gid://shopify/Product/${id}`;
const storefrontId = (id: string | number) => buildStoreFrontId(globalId(id));

function lastRequest() {
  // If nothing was recorded, the body falls back to `{}`; `query` is then undefined and no field
  // counts as switched on.
  const { body = '{}', variables } = backend.received().at(-1) ?? {};
  const { query } = JSON.parse(body);
  // The word boundaries stop a longer name from counting as a match: `isExpressDeliveryStore`
  // doesn't count as `isExpressDelivery`.
  return { variables, switched: SWITCHED_FIELDS.filter((field) => new RegExp(`\\b${field}\\b`).test(query)) };
}

describe('the product service', () => {
  test('finds a product by its global id or its number, and sends no request for an id without a number', async () => {
    // Passes the full global id, while the request checked below must carry just the number,
    // `31102`.
    const product = await service().getProductV2(globalId(JASMINE_RICE_5_KG), ['04'], 'th');
    expect(product).toMatchObject({
      id: globalId(JASMINE_RICE_5_KG),
      title: 'รวงอรุณ ข้าวหอมมะลิ 5 กก.',
      displayPrice: 195,
      originPrice: 225,
      variants: [{ id: btoa('gid://shopify/ProductVariant/4031102'), storeCode: '04' }],
      categoryIds: expect.arrayContaining([btoa(`gid://shopify/Collection/${RICE}`)]),
    });
    // `brandDetails` is requested only with its shop option, so the key must be missing here.
    expect(product).not.toHaveProperty('brandDetails');
    expect(lastRequest()).toEqual({
      switched: [],
      variables: { id: JASMINE_RICE_5_KG, storeCodes: ['04'], lang: 'th', allowAlcohol: false },
    });

    // An unknown number is still sent to the service, whereas `rice` holds no number and ends the
    // call before a request. That gives two requests in total: the first product and `8012`.
    expect(await service().getProductV2('8012')).toBeUndefined();
    expect(await service().getProductV2('rice')).toBeUndefined();
    expect(backend.received()).toHaveLength(2);
  });

  test('requests additional fields for each shop option', async () => {
    const options = {
      enable1PX: true,
      enableBrandDetails: true,
      enableSellInPiece: true,
      enableExpressDelivery: true,
    };
    await service(options).getProductV2(JASMINE_RICE_5_KG);
    expect(lastRequest().switched).toEqual(['brandDetails', 'is1PX', 'sellInPiece', 'isExpressDelivery']);
  });

  // Each row holds the method's name, a function that makes the call inside the test, and the
  // extra fields expected in the query. The flags are a mix of true and false at positions that
  // differ between the methods, but the expected variables are the same, so swapping two unequal
  // flags makes a row fail.
  test.each([
    [
      'getProductV2',
      () =>
        service().getProductV2(
          '31102',
          STORES,
          'en',
          true,
          false,
          true,
          'm',
          true,
          false,
          true,
          'd',
          false,
          true,
        ),
      ['titleAlt', 'ruleId'],
    ],
    [
      'getProductListV2',
      () =>
        service().getProductListV2(
          ['31102'],
          STORES,
          'en',
          true,
          true,
          false,
          'm',
          true,
          false,
          'd',
          true,
          false,
          true,
        ),
      ['titleAlt', 'ruleId'],
    ],
    [
      'productsByCategoryIdV2',
      () =>
        service().productsByCategoryIdV2(
          RICE,
          STORES,
          1,
          '',
          'en',
          true,
          false,
          true,
          'm',
          true,
          false,
          'd',
          false,
          true,
        ),
      [],
    ],
    [
      'productsByCollectionIds',
      () =>
        service().productsByCollectionIds(
          [RICE],
          STORES,
          1,
          '',
          'en',
          true,
          false,
          true,
          'm',
          true,
          false,
          'd',
          false,
          true,
        ),
      [],
    ],
  ])('%s sends each of its positional arguments as the right variable', async (_, call, pointsFields) => {
    // The methods return different shapes (a product, a list, a page, a dictionary), so the result
    // is searched as text.
    expect(JSON.stringify(await call())).toContain('singleLine');
    const { variables, switched } = lastRequest();
    // `isUltraFresh` is expected because the calls set `isSalesCustomer` to true, and that value
    // switches the field on. The row's own fields stand in the middle to match the order of
    // `SWITCHED_FIELDS`.
    expect(switched).toEqual(['isUltraFresh', 'rmsStatus', ...pointsFields, 'deliveryDescription']);
    expect(variables).toMatchObject({
      isSalesCustomer: true,
      is3P: false,
      membershipId: 'm',
      isSameDayAllowedForStore: false,
      date: 'd',
      isExpressDeliveryStore: true,
    });
  });

  test('returns the other products of a list if one of them is null', async () => {
    // Has a null inventory, no discount dates and a price as text, which must become 0, empty
    // strings and 12.5.
    const sparse = { id: '8012', totalInventory: null, variants: [{ id: '31', price: '12.50' }] };
    // The reply holds data and errors at once. The null entry must disappear without taking the
    // valid product with it.
    backend.fault({
      on: 'products',
      reply: { data: { products: [null, sparse] }, errors: [{ message: 'Broken' }] },
    });
    expect(await service().getProductListV2(['1', '8012'])).toMatchObject([
      {
        id: globalId(8012),
        totalInventory: 0,
        discountStartDate: '',
        discountEndDate: '',
        variants: [{ price: 12.5 }],
      },
    ]);
  });

  test('loads a collection page by page', async () => {
    // The first page is requested with an empty cursor, which must reach the service as a null
    // offset. The prefix of the collection id must be removed as well.
    const first = await service().productsByCategoryIdV2(`gid://shopify/Collection/${RICE}`, STORES, 10, '');
    expect(lastRequest().variables).toMatchObject({ collectionId: RICE, offset: null });
    // The last cursor of one page is the starting point of the next.
    const second = await service().productsByCategoryIdV2(RICE, STORES, 10, first.pageInfo?.lastCursor);

    expect(first.pageInfo?.hasNextPage).toBe(true);
    expect(second.pageInfo?.hasNextPage).toBe(false);
    expect(second.products?.[0]?.id).toBe(globalId(31111));
  });

  test('returns several collections both as a list and by id', async () => {
    // The limit is 1, and the match below fails unless the list for `LEAFY_GREENS` holds exactly
    // one product.
    const reply = await service().productsByCollectionIds([RICE, LEAFY_GREENS], STORES, 1);
    expect(reply.productsByCollectionIds?.map(({ collectionId }) => collectionId)).toEqual([
      RICE,
      LEAFY_GREENS,
    ]);
    expect(reply.productsDictionaryByIds[LEAFY_GREENS]?.products).toMatchObject([{ id: globalId(11101) }]);
  });

  test("returns a carousel's products unmapped, including sold-out ones, and only from the customer's store", async () => {
    // A limit of 0 counts as no limit given, so the request must ask for 20 products.
    const request = {
      collectionId: LEAFY_GREENS,
      storeCodes: STORES,
      limit: 0,
      isSameDayAllowedForStore: true,
    };
    // The shop option allows alcohol, but a carousel takes this setting from its own request, so
    // the variable must still be false.
    const { products } = await service({ allowAlcohol: true }).productsByCollectionId(request);

    // The id has no prefix, because carousel products don't go through the mapper.
    expect(products[0]?.id).toBe('11101');
    expect(products.some(({ totalInventory }) => totalInventory === 0)).toBe(true);
    // `is1PX` is requested although the shop option is off, since `isSameDayAllowedForStore`
    // decides it for a carousel.
    expect(lastRequest()).toMatchObject({
      switched: ['is1PX'],
      variables: { first: 20, allowAlcohol: false },
    });
    // Without a store there is nothing to ask for, so the count of received requests stays at 1.
    expect(await service().productsByCollectionId({ ...request, storeCodes: [] })).toEqual({ products: [] });
    expect(backend.received()).toHaveLength(1);
    expect(await service().productsByCollectionId({ ...request, storeCodes: ['99'] })).toEqual({
      products: [],
    });
  });

  test('returns empty results after an error, but throws for a single product or a carousel', async () => {
    // All five calls below meet the same failure. The list methods turn missing data into empty
    // results, and the other two reject.
    backend.fault({ on: '/', status: 503 });
    await expect(service().getProductV2('1')).rejects.toThrow('Service Unavailable');
    expect(await service().getProductListV2(['1'])).toBeUndefined();
    expect(await service().productsByCategoryIdV2(RICE)).toEqual({});
    expect(await service().productsByCollectionIds([RICE])).toEqual({ productsDictionaryByIds: {} });
    await expect(
      service().productsByCollectionId({ collectionId: RICE, storeCodes: STORES }),
    ).rejects.toThrow();
  });

  test('throws if the connection is lost, without a retry', async () => {
    // The single recorded request shows that no second attempt was made.
    backend.fault({ on: '/', drop: true });
    await expect(service().getProductV2('1')).rejects.toThrow('Network request failed');
    expect(backend.received()).toHaveLength(1);
  });
});

describe('the storefront', () => {
  test('loads a collection page by page', async () => {
    const first = await service().productsByCategoryId(RICE, 10);
    const second = await service().productsByCategoryId(RICE, 10, first.pageInfo.lastCursor);
    // Without a page size, the default is large enough here to return the whole collection, which
    // serves as the reference for the two pages.
    const whole = await service().productsByCategoryId(RICE);

    // `totalItems` counts just the products on this page. The text gets a plus sign because more
    // pages follow.
    expect(first.pageInfo).toMatchObject({ totalItems: 10, totalItemsString: '10+', hasNextPage: true });
    // The two pages joined must equal the whole list, so neither a gap nor an overlap passes.
    expect([...first.products, ...second.products]).toEqual(
      whole.products.map(({ id }) => expect.objectContaining({ id })),
    );
    expect(whole.pageInfo.totalItemsString).toBe(String(whole.products.length));
    expect(whole.products[1]).toMatchObject({
      id: globalId(JASMINE_RICE_5_KG),
      brand: 'Ruang Arun',
      size: '5 kg × 1 pcs',
      displayPrice: 195,
      originPrice: 225,
    });
  });

  test('loads chunks of products in parallel and keeps their order, with null for an unknown id', async () => {
    // Index 0 becomes 11101 and index 59 becomes 11102; the other ids are 1 to 58, which are
    // unknown. The two known products therefore lie in the first and the last chunk.
    const ids = Array.from({ length: 60 }, (_, index) =>
      index === 0 || index === 59 ? 11101 + (index % 2) : index,
    );
    // Delays one request by 30 ms so that replies can arrive out of order. The result must still
    // follow the order of the ids.
    backend.fault({ on: '/', delayMs: 30, times: 1 });
    const products = await service().getProductInBatch(ids.map(storefrontId));

    expect(products.map((product) => product?.id ?? null)).toEqual(
      ids.map((id) => (id > 60 ? globalId(id) : null)),
    );
    // 60 ids in chunks of 25 make three requests.
    expect(backend.received()).toHaveLength(3);
    await expect(service().getProductsByChunk([], 0)).rejects.toThrow('chunkSize must not be lower than 0');
  });

  test('requests each id once, and never inserts an id into the query text', async () => {
    // Holds quotes and brackets that would change the query if they became part of its text. The
    // alias keeps just the word characters, and the id itself travels unchanged as a variable.
    const hostile = '1") { id } evil: product(id: "2';
    const reply = await service().getProductsByIds([11101, 11101, hostile].map(storefrontId));

    expect(Object.keys(reply ?? {})).toEqual([
      'gidshopifyProduct11101',
      'gidshopifyProduct1idevilproductid2',
    ]);
    expect(lastRequest().variables).toMatchObject({ id0: globalId(11101), id1: globalId(hostile) });
    expect(await service().getProductsByIds([])).toBeNull();
  });
});
