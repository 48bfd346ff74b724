import { appSdkClient } from '@/clients/library/appSdkClient';
import { SHOPPING_PDP_REVAMP_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { ZipcodeError } from '@/features/location/types';
import { requestComplexPromotions } from '@/features/product/api';
import { currentLanguage } from '@/localisation/translator';

type CategoryPageRequest = {
  id: string;
  /** The error of the customer's delivery location, such as `OUT_OFF_AREA_ERROR`. */
  error?: string | null;
  storeCodes: string[];
  first: number | string;
  /** The `lastCursor` of the previous page. Not used if `refresh` is true, because the first page is then loaded again. */
  after?: string;
  refresh?: boolean;
  isSameDayAllowedForStore?: boolean;
  isExpressDeliveryStore?: boolean;
};

export async function getProductsByCategoryIdV2(request: CategoryPageRequest) {
  const isOutOfArea = request.error === ZipcodeError.OUT_OFF_AREA_ERROR;
  const storeCodes = isOutOfArea ? [] : request.storeCodes;
  const cursor = request.refresh ? '' : (request.after ?? '');
  const page = await appSdkClient.shop.product.productsByCategoryIdV2(
    request.id,
    storeCodes,
    Number(request.first),
    cursor,
    currentLanguage(),
    undefined,
    undefined,
    undefined,
    undefined,
    getFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED),
    request.isSameDayAllowedForStore,
    undefined,
    undefined,
    request.isExpressDeliveryStore,
  );
  requestComplexPromotions(page.products);
  // Outside the delivery area, reports that there is no next page. Otherwise, the lists would load all pages, because they hide
  // the products of each page.
  if (isOutOfArea && page.pageInfo) return { ...page, pageInfo: { ...page.pageInfo, hasNextPage: false } };
  return page;
}
