import type { GraphqlFields } from '../../core/types';
import { labelUrl } from '../../pictures/addresses';

export const banks: [name: string, shortName: string, monthlyRate: number, months: number[]][] = [
  ['Chao Lay Bank', 'CLB', 0.8, [3, 6, 10]],
  ['Rattana Commercial Bank', 'RCB', 0.74, [10, 4, 6]],
  ['Lanna Thrift Bank', 'LTB', 0.69, [3, 6]],
  ['Mekhala Card', 'MKC', 0.89, [3, 4, 6, 9, 10]],
];

export const installmentPlans: GraphqlFields = {
  endpoints: ['marketplace'],
  schema: `
    type InstallmentPlan {
      monthlyInstallmentPeriod: Int!, merchantInterestRate: Float!, customerInterestRate: Float!
      supplierInterestRate: Float!, currencyCode: String!, minAmount: Float!
    }
    type BankInstallmentPlans { bankName: String!, bankShortName: String!, bankLogoUrl: String, plans: [InstallmentPlan!]! }
    extend type Query { paymentInstallmentPlan: [BankInstallmentPlans!]! }
  `,
  resolvers: {
    paymentInstallmentPlan: (_: object, { url }) =>
      banks.map(([bankName, bankShortName, rate, months]) => ({
        bankName,
        bankShortName,
        bankLogoUrl: labelUrl('bank', url.origin),
        plans: months.map((monthlyInstallmentPeriod) => ({
          monthlyInstallmentPeriod,
          merchantInterestRate: rate,
          customerInterestRate: rate,
          supplierInterestRate: 0,
          currencyCode: 'THB',
          minAmount: 2000,
        })),
      })),
  },
};
