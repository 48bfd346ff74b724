// Orders show amounts by `formatPriceWithCurrency`.
import { formatPriceWithCurrency } from '@/core/money';

/** Empty for an amount of 0. */
export const formatPriceWithCurrencyOrderDetails = (amount?: number | null, currencyCode?: string | null) =>
  amount ? formatPriceWithCurrency(amount, currencyCode) : '';
