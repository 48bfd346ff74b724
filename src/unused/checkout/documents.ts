// Unused. Instead, `updateBasketV4Action` applies a voucher to the basket.
import { gql } from '@apollo/client';

export const CHECKOUT_DISCOUNT_CODE_APPLY_V2 = gql`
  mutation checkoutDiscountCodeApplyV2($discountCode: String!, $checkoutId: ID!) {
    checkoutDiscountCodeApplyV2(discountCode: $discountCode, checkoutId: $checkoutId) {
      checkout { id webUrl totalPriceV2 { amount } }
      checkoutUserErrors { code field message }
    }
  }
`;
