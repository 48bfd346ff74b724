// Unused. Instead, `VoucherForm` accepts vouchers in the basket, and `appliedVoucherOf` returns the applied voucher.
import { roundUptoTwoDecimals } from '@/clients/library/product/values';

export enum VoucherStatus {
  SUCCESS = 'success',
  FAIL = 'fail',
}

export const replaceSpecialSymbols = (text: string) => text.replace(/[^a-zA-Z0-9 _-]/g, '');
export const formatVoucherInput = (text: string) => replaceSpecialSymbols(text).trim().toUpperCase();

type CheckoutLineEdge = {
  node: { discountAllocations: { discountedAmount: { amount: number | string } }[] };
};

export const getVoucherAmount = (edges: readonly CheckoutLineEdge[]) =>
  roundUptoTwoDecimals(
    edges
      .flatMap(({ node }) => node.discountAllocations)
      .reduce((total, { discountedAmount }) => total + (Number(discountedAmount.amount) || 0), 0),
  );
