import { gql, type TypedDocumentNode } from '@apollo/client';
import { PRODUCT_FRAGMENT_V3 } from '@/features/product/documents/productFragment';
import type { ServiceBasket } from './types';

/** Which optional fields a query contains. The service knows these fields only while their feature is enabled. */
export type BasketSwitches = { withRuleIds: boolean; with1PX: boolean };

const BASKET_V4_PRICES_FRAGMENT = gql`
  fragment prices on Prices {
    totalDisplayPricePostVoucher totalFinalPriceToPay shippingFee shippingFee3P totalOriginalPrice
    roundedDiscountAmount roundedVoucherDiscountAmount
    priceBreakdown { shopId subtotal shippingFee is3PSeller shopName marketplaceType dropShippingCarrier }
  }
`;

const BASKET_V4_ERROR_FRAGMENT = gql`
  fragment error on VoucherResponse { hasError code message }
`;

const LOYALTY_RESPONSE_DETAILS_FRAGMENT = gql`
  fragment loyaltyResponseDetails on LoyaltyResponseDetails { code value referenceId remainingPoints }
`;

// Each combination of fields has its own fragment name, because fragments with the same name must have the same content.
const basketFragmentName = ({ withRuleIds, with1PX }: BasketSwitches) =>
  `basketV4${withRuleIds ? 'RuleIds' : ''}${with1PX ? '1PX' : ''}`;

export const BASKET_FRAGMENT_V4 = ({ withRuleIds, with1PX }: BasketSwitches) => gql`
  fragment ${basketFragmentName({ withRuleIds, with1PX })} on BasketWithPrices {
    id deviceId shopifyId loyaltyPoints availableLoyaltyPoints estimatedPointsReceive freeShippingValue
    estimatedPointsDetails { ${withRuleIds ? 'ruleId' : ''} ruleName points campaignName campaignNameTh is3P }
    isTovakUser
    basketItems { ...basketProductV3 ${with1PX ? 'is1PX' : ''} }
    unavailableItems { ...basketProductV3 unavailableReason { code message } metafields { key value } }
    advancedPromotions { simplePromotionId complexPromotionId description }
    voucherId minimumSpend shippingFee
    shippingRule { shippingRanges { to from value } minimumBasket }
    prices { ...prices }
    error { ...error }
  }
  ${PRODUCT_FRAGMENT_V3(true)}
  ${BASKET_V4_PRICES_FRAGMENT}
  ${BASKET_V4_ERROR_FRAGMENT}
`;

export const UPDATE_BASKET_V4 = (
  switches: BasketSwitches,
): TypedDocumentNode<{ basketUpdate: ServiceBasket | null }> => gql`
  mutation updateBasket(
    $deviceId: String, $accessToken: String!, $storeCode: String!, $storeCodes: [String!]
    $basketItems: [BasketItemInput!]!, $voucherId: String, $loyaltyPoints: Float, $isEnableAdvancedPromotion: Boolean!
    $lang: String! = "th", $zipCode: String, $subDistrict: String, $accessTradeClickId: String
  ) {
    basketUpdate: basketUpdateV4(
      deviceId: $deviceId, accessToken: $accessToken, basketItems: $basketItems, voucherId: $voucherId
      storeCode: $storeCode, storeCodes: $storeCodes, loyaltyPoints: $loyaltyPoints, lang: $lang
      zipCode: $zipCode, subDistrict: $subDistrict, accessTradeClickId: $accessTradeClickId
    ) {
      ...${basketFragmentName(switches)}
      loyaltyResponseDetails { ...loyaltyResponseDetails }
    }
  }
  ${BASKET_FRAGMENT_V4(switches)}
  ${LOYALTY_RESPONSE_DETAILS_FRAGMENT}
`;

export const ADD_PRODUCTS_FROM_FAVORITES_TO_BASKET_V4 = (
  switches: BasketSwitches,
): TypedDocumentNode<{ addItemsFromFavoriteList: ServiceBasket | null }> => gql`
  mutation basketAddFromFavoriteList(
    $accessToken: String!, $favoriteListId: String!, $storeCode: String!, $storeCodes: [String!]
    $isEnableAdvancedPromotion: Boolean!, $zipCode: String, $subDistrict: String
  ) {
    addItemsFromFavoriteList: addItemsFromFavoriteListV4(
      accessToken: $accessToken, favoriteListId: $favoriteListId, storeCode: $storeCode, storeCodes: $storeCodes
      zipCode: $zipCode, subDistrict: $subDistrict
    ) {
      ...${basketFragmentName(switches)}
    }
  }
  ${BASKET_FRAGMENT_V4(switches)}
`;

export const UPDATE_BASKET_STORE_CODE = gql`
  mutation updateBasketStoreCode($zipCode: String!, $subDistrict: String!) {
    updateBasketStoreCode(subDistrict: $subDistrict, zipCode: $zipCode) { status message }
  }
`;
