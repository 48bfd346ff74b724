/*
 * Defines the installment plan query, with the same operation name and fields as the constant in
 * documents.ts, so a changed field belongs in both.
 */
import { gql } from '@apollo/client';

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
