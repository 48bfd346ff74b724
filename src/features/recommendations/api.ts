import { isAxiosError } from 'axios';
import { required } from '@/clients/library/request';
import { requestHeaders } from '@/clients/requestHeaders';
import { READS, restClient } from '@/clients/restClients';
import * as configKeys from '@/configuration/configKeys';
import type { ConfigKey } from '@/configuration/environment';
import {
  ENABLE_3P_OWNFLEET,
  RECOMMENDATION_NEW_ENDPOINT,
  SHOPPING_ON_DEMAND_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectMultiStoreStoreCodes } from '@/features/location/selectors';
import { getProductsByIdsV2 } from '@/features/product/api';
import type { RecommendationItem, SimilarityRecord } from '@/features/product/productUtils/recommendations';
import {
  getRecommendationPieceResult,
  getRecommendationPieceResultV2,
} from '@/features/product/productUtils/recommendations';
import type { ProductContract } from '@/features/product/types';
import { defaultRecommendation, type Recommendation } from './types';

export const RECOMMENDATION_PAGE_SIZE = 20;
/**
 * The time limit for personal lists. A list that takes longer is ignored, because a carousel that appears late would move the
 * page while the customer uses it.
 */
const PATIENCE_SECONDS = 5;
/** No time limit. Used by screens that show only one list, because a late reply cannot move other content there. */
export const PATIENT = Infinity;

type Request = { page: number; isExpressMode?: boolean };
type Reply<Item> = {
  items?: Item[];
  totalCount?: number;
  personalised?: boolean;
  recommendationType?: string;
  algorithm?: string;
};

/** Turns a 404 reply into an empty list. Some services send 404 when they have nothing to recommend. */
function noneIfMissing(failure: unknown) {
  if (isAxiosError(failure) && failure.response?.status === 404) return { data: { items: [] } };
  throw failure;
}

/** Loads product ids from a recommendation service, then the products from the product service. */
async function recommend<Item>(
  address: { service: ConfigKey; path: string; params?: object; patienceSeconds?: number },
  { page, isExpressMode }: Request,
  idOf: (item: Item) => string | number,
  join: (items: Item[], products: ProductContract[]) => ProductContract[],
): Promise<Recommendation> {
  const state = required(storeFacade.getState());
  const storeCodes = selectMultiStoreStoreCodes(state);
  const askedAt = Date.now();
  const request = {
    ...READS,
    headers: requestHeaders(selectAccountAccessToken(state)),
    params: {
      ...address.params,
      page,
      size: RECOMMENDATION_PAGE_SIZE,
      storeCodes: (getFeatureToggle(ENABLE_3P_OWNFLEET) ? storeCodes : storeCodes.slice(0, 1)).join(','),
      expressDelivery: getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED) ? isExpressMode : undefined,
    },
  };
  const { data }: { data: Reply<Item> } = await restClient(address.service)
    .get(address.path, request)
    .catch(noneIfMissing);
  const seconds = Math.trunc((Date.now() - askedAt) / 1000);
  const items = required(data.items);
  if (items.length === 0 || seconds > (address.patienceSeconds ?? Infinity)) return defaultRecommendation;

  const { totalCount = 0, personalised = false, recommendationType = '', algorithm = '' } = data;
  const ids = items.map((item) => String(idOf(item)));
  const products = join(items, await getProductsByIdsV2(ids, storeCodes, isExpressMode));
  const actualCount = products.length;
  return { products, recommendationType, algorithm, totalCount, actualCount, personalised, ids };
}

/** Loads similar products, from the same brand or from the same category. */
export const getPDPBrandCategoryRecommendationProducts = (request: {
  page: number;
  productID: string;
  type: string;
  expressDelivery?: boolean;
}) =>
  recommend<SimilarityRecord>(
    {
      service: configKeys.RECOMMENDATION_PIECE_SERVICE_ENDPOINT,
      path: `/similar/${encodeURIComponent(request.productID)}`,
      params: { type: request.type },
    },
    { page: request.page, isExpressMode: request.expressDelivery },
    ({ productId }) => productId,
    (records, products) => getRecommendationPieceResult([], products, records),
  );

function rankedList(path: string, request: Request, patienceSeconds?: number) {
  const service = getFeatureToggle(RECOMMENDATION_NEW_ENDPOINT)
    ? configKeys.RECOMMENDATION_API_ENDPOINT_V2
    : configKeys.RECOMMENDATION_SERVICE_URL;
  return recommend<RecommendationItem>(
    { service, path, patienceSeconds },
    request,
    ({ id }) => id,
    getRecommendationPieceResultV2,
  );
}

/** Loads products that other customers bought together with the given product. */
export const getPDPRecommendationProducts = ({ productId, ...request }: Request & { productId: string }) =>
  rankedList(`/bought-together/${encodeURIComponent(productId)}`, request);

export const getHomeRecommendationProducts = (
  page: number,
  isForBasket = false,
  isExpressMode?: boolean,
  patience = PATIENCE_SECONDS,
) => rankedList(isForBasket ? '/lists/basket' : '/lists/home', { page, isExpressMode }, patience);

export const getTopPicksRecommendationProducts = (
  page: number,
  isExpressMode?: boolean,
  patience = PATIENCE_SECONDS,
) => rankedList('/lists/top-picks', { page, isExpressMode }, patience);

export const getFreshFoodRecommendationProducts = (page: number, isExpressMode?: boolean) =>
  rankedList('/lists/fresh-food', { page, isExpressMode });
