// Unused. Instead, orders format their amounts with `formatPriceWithCurrency`.
import { formatPriceWithCurrency } from '@/core/money';

/** Returns an empty text for an amount of 0. */
export const formatPriceWithCurrencyOrderDetails = (amount?: number | null, currencyCode?: string | null) =>
  amount ? formatPriceWithCurrency(amount, currencyCode) : '';
