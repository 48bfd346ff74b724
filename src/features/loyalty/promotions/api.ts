/*
 * Sends the promotion requests and converts baskets and replies into the shapes that the endpoints
 * and the Redux store need. The REST functions hand the client's result straight to the caller.
 * `getComplexPromotion` does more: it runs a query, groups the records by product, writes them to
 * the store itself and turns a failure into an empty list. The entries it stores carry a scope
 * made of language and store codes, which tells what they were loaded for.
 */
import { appSdkClient } from '@/clients/library/appSdkClient';
import { queryData } from '@/clients/library/request';
import { loyaltyBasketServiceRESTClient, loyaltyRestClient, READS } from '@/clients/restClients';
import { LOYALTY_COMPLEX_PROMOTION_ALL_CONDITION_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { queryText, requestOptions } from '@/features/basket/api';
import type { Basket, BasketProduct, CustomAttribute, ServiceBasket } from '@/features/basket/types';
import { selectMultiStoreStoreCodes } from '@/features/location/selectors';
import type { Locale } from '@/localisation/language';
import { currentLanguage } from '@/localisation/translator';
import { removeComplexPromotionLoadingAction, setComplexPromotionAction } from '../actions';
import { ComplexPromotionCondition, IS_DROPSHIPMENT, PROMOTION_LITE_UNIT_DISCOUNT } from '../constants';
import type { ComplexPromotion } from '../types';
import { GET_KX9_PROMOTION } from './documents';

/** The reply to a request for promotions: fields of the basket, or an empty value if the reply has no body. */
export type Suggestions = Partial<ServiceBasket> | '' | null;
type SignedIn = { accessToken: string };

export const getSuggestionAndEstimate = ({
  accessToken,
  queryParams,
}: SignedIn & { queryParams?: Parameters<typeof queryText>[0] }) =>
  loyaltyBasketServiceRESTClient.get<Suggestions>(
    queryParams ? `/promotions?${queryText(queryParams)}` : '/promotions',
    requestOptions(accessToken),
  );

/**
 * Both endpoints take the same payload, and `calculate` only chooses the path. `requestOptions` is
 * spread last, so its values win where `READS` sets the same key.
 */
export const getSuggestionAndEstimateLite = (
  { accessToken, payload }: SignedIn & { payload: object },
  calculate: boolean,
) =>
  loyaltyRestClient.post<Suggestions>(
    calculate ? '/promotions/calculate-promotion-lite' : '/promotions/promotion-lite',
    payload,
    { ...READS, ...requestOptions(accessToken) },
  );

/**
 * The rest pattern takes the token out of the arguments, so that it goes into the request options
 * and not into the body.
 */
export const getPromotionStatus = ({
  accessToken,
  ...body
}: SignedIn & { customerId: string; promotionIds: string[] }) =>
  loyaltyRestClient.post<{ disabledPromotionIds?: string[] } | null>('/promotions/promotion-status', body, {
    ...READS,
    ...requestOptions(accessToken),
  });

const attributeOf = (attributes: CustomAttribute[] | null | undefined, name: string) =>
  attributes?.find(({ key }) => key === name)?.value;

/**
 * Prefers the unit discount from the checkout attribute and otherwise derives it from the prices.
 * Without the attribute, an `originPrice` of 100 and a `promotedPrice` of 80 give 20. Without a
 * `promotedPrice` the result is 100 - 100 = 0. The attribute text '0' is truthy, so it counts as a
 * discount of 0 and the prices are not compared.
 */
function itemLine(line: BasketProduct) {
  const unitRetail = line.originPrice ?? 0;
  const discount = attributeOf(line.customAttributesForShopifyCheckoutFE, PROMOTION_LITE_UNIT_DISCOUNT);
  return {
    is3P: attributeOf(line.metafields, IS_DROPSHIPMENT) === 'true',
    itemCode: line.sku || line.variants?.[0]?.id,
    orderedQuantity: line.quantitySetByUser,
    unitDiscountAmt: discount ? Number(discount) : unitRetail - (line.promotedPrice ?? unitRetail),
    unitRetail,
    netUnitRetails: unitRetail,
  };
}

export const getPromotionLitePayload = (basket?: Pick<Basket, 'basketItems'>) =>
  basket?.basketItems?.map(itemLine) ?? [];

/**
 * Groups the promotions by product. A product without promotions gets an empty list, so that its old promotions are removed
 * from the Redux store.
 */
function byItem(tovakIds: string[], records: ComplexPromotion[], scope: string) {
  // Every requested id starts with its own empty list, and the records are then added. For the ids
  // 'a' and 'b' and one record of 'a', the result has one promotion under 'a' and none under 'b'.
  // The fallback list covers a record whose `itemId` was not requested: it gets an entry too.
  const entries = new Map(tovakIds.map((id) => [id, [] as ComplexPromotion[]]));
  for (const record of records) entries.set(record.itemId, [...(entries.get(record.itemId) ?? []), record]);
  return Object.fromEntries([...entries].map(([id, promoAdvice]) => [id, { promoAdvice, scope }]));
}

/**
 * The template joins an array of codes with commas, so 'en' and ['12', '34'] give 'en 12,34'. The
 * order counts: the same codes in another order make a different scope.
 */
export const promotionScope = (language: Locale, storeCodes: string | string[]) =>
  `${language} ${storeCodes}`;

/**
 * Loads complex promotions and stores them, even if a newer request cancels the caller's saga. If the language or the delivery
 * area changes meanwhile, loads the promotions again. Never throws.
 */
export async function getComplexPromotion(tovakIds: string[]): Promise<ComplexPromotion[]> {
  // A function rather than a value, because the codes are read once before the request and again
  // after it.
  const storeCodesNow = () => {
    const state = storeFacade.getState();
    return state ? selectMultiStoreStoreCodes(state) : [];
  };
  // Both values are read before the request and used for the query as well as the scope, so the
  // scope describes exactly what was asked for.
  const [lang, storeCodes] = [currentLanguage(), storeCodesNow()];
  const scope = promotionScope(lang, storeCodes);
  const conditionFilter = getFeatureToggle(LOYALTY_COMPLEX_PROMOTION_ALL_CONDITION_ENABLED)
    ? ComplexPromotionCondition.ALL
    : ComplexPromotionCondition.AND;
  try {
    const data = await queryData<{ getKX9Promotions: ComplexPromotion[] | null }>(
      appSdkClient.shop.product.productServiceApiClient,
      GET_KX9_PROMOTION,
      { tovakIds, storeCodes, conditionFilter, lang },
    );
    // The reply belongs to the previous language or area, so it is dropped before it can reach the
    // store. The nested call reads the current values itself. `await` matters here: without it,
    // `finally` would remove the loading mark while the second request is still running.
    if (scope !== promotionScope(currentLanguage(), storeCodesNow()))
      return await getComplexPromotion(tovakIds);
    // A null list leaves the stored promotions as they are. An empty list is truthy and is stored,
    // which clears the entries of the requested products.
    if (data?.getKX9Promotions)
      storeFacade.dispatch(setComplexPromotionAction(byItem(tovakIds, data.getKX9Promotions, scope)));
    return data?.getKX9Promotions ?? [];
  } catch {
    // The caller cannot tell a failed request from a product without promotions, as both give an
    // empty list. Nothing is stored in this case.
    return [];
  } finally {
    // Runs after success, failure and a repeated load alike, so that no product stays marked as
    // loading.
    storeFacade.dispatch(removeComplexPromotionLoadingAction(tovakIds));
  }
}
