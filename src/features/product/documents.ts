/*
 * Defines two product queries: one returns only the ids of the products related to a given
 * product, the other returns the banks' installment plans and takes no variables.
 */
import { gql } from '@apollo/client';

export const GET_RELATED_PRODUCTS = gql`
  query GetRelatedProducts($productId: String!) {
    relatedProducts(productId: $productId) {
      id
    }
  }
`;

export const GET_PAYMENT_INSTALLMENT_PLAN = gql`
  query paymentInstallmentPlan {
    paymentInstallmentPlan {
      bankName
      bankShortName
      bankLogoUrl
      plans {
        monthlyInstallmentPeriod
        merchantInterestRate
        customerInterestRate
        supplierInterestRate
        currencyCode
        minAmount
      }
    }
  }
`;
