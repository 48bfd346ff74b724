/*
 * Loads products through two GraphQL clients, one for the product service and one for the
 * storefront. Four of the service methods go through `ask`, which combines the shop's options with
 * those of the call, and hand the reply to `ProductMapper`; the carousel method builds its own
 * request and returns products unconverted. The storefront methods use `ShopifyProductMapper`.
 * Batches pass from `getProductInBatch` through `getProductsByChunk` to `getProductsByIds` and are
 * converted at the end. The class keeps nothing between calls except its clients and options.
 */
import type { ApolloClient, DocumentNode } from '@apollo/client';
import { CATEGORY_ID_PREFIX } from '@/configuration/constants/values';
import type {
  ProductConnection,
  ProductsByIdsConnection,
  ProductsWithCollectionId,
} from '@/features/product/types';
import { getIdFromGraphId, isBareId, readStoreFrontId } from '../ids';
import { queryData, queryLookUp } from '../request';
import type { ShopOptions } from '../types';
import {
  type DocumentOptions,
  PRODUCT_DETAIL_BY_IDS_QUERY_V2,
  PRODUCT_DETAIL_QUERY_V2,
  PRODUCTS_BY_CATEGORY_ID_V2,
  PRODUCTS_BY_COLLECTION_ID,
  PRODUCTS_BY_COLLECTION_IDS,
} from './documents/productService';
import { idVariable, PRODUCTS_BY_CATEGORY_ID, PRODUCTS_BY_IDS_QUERY } from './documents/storefront';
import type { ServiceProduct, StorefrontPage, StorefrontProduct } from './models';
import { ProductMapper } from './ProductMapper';
import { getAvailableFilteredProducts } from './productStatusRules';
import {
  COLLECTION_PAGE_SIZE,
  type CollectionArguments,
  type CollectionRequest,
  collectionRequest,
  type DetailArguments,
  detailRequest,
  type ListArguments,
  listRequest,
  type ProductRequest,
} from './requests';
import { ShopifyProductMapper } from './ShopifyProductMapper';

const CAROUSEL_SIZE = 20;
const CHUNK_SIZE = 25;
/**
 * Variables shared by both storefront queries. The numbers of variants and images differ between
 * the two, so each method sets its own.
 */
const STOREFRONT_COUNTS = { numberOfMetaFields: 7, numberOfVariantMetaFields: 3, numberOfCollections: 1 };

type ServicePage = ProductConnection<ServiceProduct>;

export class Product {
  constructor(
    readonly client: ApolloClient,
    readonly productServiceApiClient: ApolloClient,
    readonly shopOptions: ShopOptions,
  ) {}

  /**
   * Sends a query to the product service. The options decide which fields the document contains,
   * and the variables carry the values. `send` decides what a failure does: the default leaves the
   * caller without data, while `queryLookUp` rejects.
   */
  private ask<Data>(
    document: (options: DocumentOptions) => DocumentNode,
    ids: object,
    { options, variables }: ProductRequest,
    send = queryData,
  ) {
    // `allowAlcohol` is taken out because it is sent as a variable; the remaining shop options
    // shape the document.
    const { allowAlcohol, ...shopSwitches } = this.shopOptions;
    // Later entries win: options of the call override the shop's, and `enableUltraFresh` follows
    // `isSalesCustomer` whatever the options say.
    const query = document({ ...shopSwitches, ...options, enableUltraFresh: variables.isSalesCustomer });
    // `allowAlcohol` comes last, so the shop's setting overrides a variable of the same name.
    return send<Data>(this.productServiceApiClient, query, { ...ids, ...variables, allowAlcohol });
  }

  async getProductV2(productId: string, ...rest: DetailArguments) {
    const id = getIdFromGraphId(productId);
    // An id without a number, such as `rice`, can't match a product, so no request is sent.
    if (id === null) return undefined;
    // Uses `queryLookUp` so that a failed request rejects. The caller can then tell a failure from
    // an unknown product, which gives undefined.
    const data = await this.ask<{ productById: ServiceProduct | null }>(
      PRODUCT_DETAIL_QUERY_V2,
      { id },
      detailRequest(...rest),
      queryLookUp,
    );
    return new ProductMapper().buildSingle(data?.productById);
  }

  async getProductListV2(productIds: string[], ...rest: ListArguments) {
    const ids = productIds.map(getIdFromGraphId);
    // After a failed request there is no data, and the method returns undefined instead of a list.
    const data = await this.ask<{ products: ServiceProduct[] | null }>(
      PRODUCT_DETAIL_BY_IDS_QUERY_V2,
      { ids },
      listRequest(...rest),
    );
    return new ProductMapper().buildMultiple(data?.products);
  }

  async productsByCategoryIdV2(
    collectionId: string,
    ...rest: CollectionArguments
  ): Promise<ProductConnection> {
    const data = await this.ask<{ productsByCollectionId: ServicePage | null }>(
      PRODUCTS_BY_CATEGORY_ID_V2,
      { collectionId: getIdFromGraphId(collectionId) },
      collectionRequest(...rest),
    );
    // Without a page, both fields of the result are undefined; the method doesn't throw.
    const page = data?.productsByCollectionId;
    return { products: new ProductMapper().buildMultiple(page?.products), pageInfo: page?.pageInfo };
  }

  async productsByCollectionIds(
    collectionIds: string[],
    ...rest: CollectionArguments
  ): Promise<ProductsByIdsConnection> {
    const data = await this.ask<{
      productsByCollectionIds: ProductsWithCollectionId<ServiceProduct>[] | null;
    }>(
      PRODUCTS_BY_COLLECTION_IDS,
      { collectionIds: collectionIds.map(getIdFromGraphId) },
      collectionRequest(...rest),
    );
    const pages = data?.productsByCollectionIds?.map(({ collectionId, products, pageInfo }) => ({
      collectionId,
      products: new ProductMapper().buildMultiple(products),
      pageInfo,
    }));
    // Both fields refer to the same page objects, so a change to one shows in the other. If a
    // collection id occurs twice, the dictionary holds the later page. Without data the list is
    // undefined, but the dictionary is an empty object.
    return {
      productsByCollectionIds: pages,
      productsDictionaryByIds: Object.fromEntries((pages ?? []).map((page) => [page.collectionId, page])),
    };
  }

  /**
   * Returns the available and the sold-out products as the service sends them: not converted, and with ids that have no prefix.
   */
  async productsByCollectionId(request: CollectionRequest): Promise<{ products: ServiceProduct[] }> {
    const { collectionId, storeCodes, isSameDayAllowedForStore = false } = request;
    // With no store codes the answer is empty, and no request is sent.
    if (storeCodes.length === 0) return { products: [] };

    // `enable1PX` follows the spread, so the request's same-day flag replaces the shop's option.
    const query = PRODUCTS_BY_COLLECTION_ID({
      ...this.shopOptions,
      enable1PX: isSameDayAllowedForStore,
      shouldFetchDeliveryDescription: request.shouldFetchDeliveryDescription,
      isUnavailableReasonEnabled: request.isUnavailableReasonEnabled,
    });
    // Unlike `ask`, this takes `allowAlcohol` from the request and not from the shop, and sends
    // the collection id exactly as given. A limit of 0 or none becomes 20.
    const data = await queryData<{ productsByCollectionId: ServicePage | null }>(
      this.productServiceApiClient,
      query,
      {
        collectionId,
        storeCodes,
        first: request.limit || CAROUSEL_SIZE,
        lang: request.locale,
        isSalesCustomer: request.isSalesCustomer ?? false,
        allowAlcohol: request.allowAlcohol ?? false,
        is3P: request.is3P ?? false,
        membershipId: request.membershipId,
        isSameDayAllowedForStore,
        date: request.date,
        isExpressDeliveryStore: request.isExpressDeliveryStore,
      },
    );
    // A missing collection throws, so the caller can tell it from a collection that has no
    // products.
    if (!data?.productsByCollectionId) throw new Error(`The reply holds no collection ${collectionId}`);
    const products = data.productsByCollectionId.products ?? [];
    return {
      products: getAvailableFilteredProducts(products, storeCodes, request.is3pOwnfleetEnabled ?? false),
    };
  }

  async productsByCategoryId(id: string, first = COLLECTION_PAGE_SIZE, after: string | null = null) {
    const categoryId = isBareId(id) ? CATEGORY_ID_PREFIX + id : id;
    const variables = {
      categoryId,
      first,
      after,
      ...STOREFRONT_COUNTS,
      numberOfVariants: 10,
      numberOfImages: 10,
    };
    const data = await queryData<{ collection: { products: StorefrontPage } | null }>(
      this.client,
      PRODUCTS_BY_CATEGORY_ID,
      variables,
    );
    const page = data?.collection?.products;
    // If the collection is unknown or no data came back, the result is an empty page.
    const products = new ShopifyProductMapper(page).buildCollection() ?? [];
    const { hasNextPage = false, hasPreviousPage = false } = page?.pageInfo ?? {};
    // The cursors come from the first and last product and are undefined on an empty page; pass
    // `lastCursor` as `after` to get the next page. `totalItems` counts this page only. With a
    // page size of 10 and a further page, the text is `10+`; if there is just one page, it is the
    // exact count.
    const pageInfo = {
      hasNextPage,
      hasPreviousPage,
      firstCursor: products[0]?.cursor,
      lastCursor: products.at(-1)?.cursor,
      totalItems: products.length,
      totalItemsString: hasNextPage || hasPreviousPage ? `${first}+` : String(products.length),
    };
    return { products, pageInfo };
  }

  /**
   * Returns an object with the storefront's products. The keys are the aliases in the GraphQL query. For an unknown id, the
   * value is null.
   */
  async getProductsByIds(storefrontIds: string[]) {
    if (storefrontIds.length === 0) return null;
    // GraphQL names allow only letters, digits and underscores, so the alias is the decoded id
    // without its other characters. As the aliases are the keys of a Map, a repeated id is
    // requested once.
    const idsByAlias = new Map(storefrontIds.map(readStoreFrontId).map((id) => [id.replace(/\W/g, ''), id]));
    // Names the variables by position in the Map: the first id is `id0`, the second `id1`. The
    // query is built from the same Map, so the order must not change in between.
    const ids = Object.fromEntries([...idsByAlias.values()].map((id, index) => [idVariable(index), id]));
    const variables = { ...ids, ...STOREFRONT_COUNTS, numberOfVariants: 1, numberOfImages: 5 };
    const data = await queryData<Record<string, StorefrontProduct | null>>(
      this.client,
      PRODUCTS_BY_IDS_QUERY(idsByAlias),
      variables,
    );
    return data ?? null;
  }

  async getProductsByChunk(storefrontIds: string[], chunkSize = CHUNK_SIZE) {
    if (chunkSize <= 0) throw new Error('chunkSize must not be lower than 0');
    // 60 ids with a chunk size of 25 give three chunks of 25, 25 and 10.
    const chunks = Array.from({ length: Math.ceil(storefrontIds.length / chunkSize) }, (_, index) =>
      storefrontIds.slice(index * chunkSize, (index + 1) * chunkSize),
    );
    // The requests run in parallel, but `Promise.all` returns the replies in the order of the
    // chunks. If one request rejects, the whole call rejects.
    const replies = await Promise.all(chunks.map((chunk) => this.getProductsByIds(chunk)));
    // An unknown id keeps its place as null. An id repeated within a chunk gives one entry and a
    // chunk without data gives none, so the result can be shorter than the input.
    return replies.flatMap((reply) => Object.values(reply ?? {}));
  }

  async getProductInBatch(storefrontIds: string[], chunkSize?: number) {
    // The mapper needs no reply here, because `mapProduct` works on its argument alone. Null
    // entries stay null, which keeps the positions.
    const mapper = new ShopifyProductMapper();
    return (await this.getProductsByChunk(storefrontIds, chunkSize)).map((product) =>
      mapper.mapProduct(product),
    );
  }
}
