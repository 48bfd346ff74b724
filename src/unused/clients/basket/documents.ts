// Unused. Instead, `features/basket/api` sends the requests to the basket service.
import { gql } from '@apollo/client';

export const GET_BASKET = gql`
  query GetBasket($accessToken: String, $associatedUser: String!) {
    basket(accessToken: $accessToken, associatedUser: $associatedUser) {
      associatedUser basketId basketStatus
      lineItems {
        variantId quantity price originPrice
        productDetails {
          id title brand size displayPrice originPrice priceUnit imageUrls totalInventory seller
          sellerDetails { shopName marketplaceType fulfilledByPlatform }
          shippingInfo { deliveryTimeEarliestDate deliveryTimeLatestDate }
        }
      }
      subtotal discount basketTotal shippingFee dateCreated dateModified minimumSpend
    }
  }
`;
