import { gql } from '@apollo/client';

/**
 * The fields of a product in a favourite list or, as `basketProductV3`, in the basket. Every query with this fragment must
 * declare `$isEnableAdvancedPromotion: Boolean!`.
 */
export const PRODUCT_FRAGMENT_V3 = (withoutExpressDelivery = false) => gql`
  fragment ${withoutExpressDelivery ? 'basketProductV3' : 'productV3'} on ProductWithVariantsOutput {
    id
    quantitySetByUser
    promotedPrice @include(if: $isEnableAdvancedPromotion)
    promotion @include(if: $isEnableAdvancedPromotion) { unitPriceAfterPromotion discountAmount expectedPromotedPrice }
    customAttributesForShopifyCheckoutFE @include(if: $isEnableAdvancedPromotion) { key value }
    title
    brand
    isBulky
    isPreOrder
    isWeightedFresh
    isAlcohol
    weightedFreshPricePerUnit
    moq
    description
    size
    displayPrice
    originPrice
    upchargePercentage
    upchargeMinimumThreshold
    isUpchargeApplied
    priceUnit
    discountStartDate
    discountEndDate
    imageUrls
    seller
    sku
    skuCode
    variants {
      id
      sku
      price
      inventoryQuantity
      outsideOfDeliveryZone
      compareAtPrice
      discountStartDate
      discountEndDate
      ${withoutExpressDelivery ? '' : 'isExpressDelivery'}
      metafields { key value }
      storeCode
    }
    totalInventory
    measurements { height length width dimensionUnit weight weightUnit }
    sellerDetails { shopId shopName fulfilledByPlatform marketplaceType }
    shippingInfo {
      zone
      shippingPrice
      deliveryTimeEarliestDays
      deliveryTimeLatestDays
      deliveryTimeEarliestDate
      deliveryTimeLatestDate
    }
    categoryIds
    shelfNumber
    status
    badges { name handle }
  }
`;
