import { ownValue } from '@/core/ownValue';

type Amount = number | string | null | undefined;

/** The format of amounts, in English and in Thai. */
const MONEY_FORMAT = { significantDigits: 2, thousandsSeparator: ',', decimalSeparator: '.' };

const CURRENCY_SYMBOLS = { THB: '฿', USD: '$', EUR: '€', GBP: '£' };

/**
 * Inserts a separator between the thousands. Use it for whole numbers only, because it would also insert separators into
 * decimals.
 */
export function formatAmountWithThousandsSeparator(
  amount: number | string,
  separator = ',',
  suffix?: string,
) {
  const grouped = String(amount).replace(/\B(?=(\d{3})+(?!\d))/g, separator);
  return suffix ? `${grouped} ${suffix}` : grouped;
}

function priceParts(amount: Amount) {
  const value = typeof amount === 'number' ? amount : Number.parseFloat(amount ?? '');
  const [whole = '', decimals = ''] = (Number.isFinite(value) ? value : 0)
    .toFixed(MONEY_FORMAT.significantDigits)
    .split('.');
  return [formatAmountWithThousandsSeparator(whole, MONEY_FORMAT.thousandsSeparator), decimals] as const;
}

/** Formats an amount as "1,234.50". An invalid amount becomes "0.00". */
export const formatPrice = (amount?: Amount) => priceParts(amount).join(MONEY_FORMAT.decimalSeparator);

export const formatPriceWithoutDecimal = (amount?: Amount) => priceParts(amount)[0];

export const getCurrencySymbol = (currencyCode?: string | null) =>
  ownValue(CURRENCY_SYMBOLS, currencyCode) ?? '';

export const formatPriceWithCurrency = (amount: Amount, currencyCode?: string | null) =>
  `${formatPrice(amount)} ${getCurrencySymbol(currencyCode)}`;

/** Formats an amount that a service may leave out. A missing amount becomes "-" instead of "0.00". */
export const formatOptionalPrice = (amount: Amount, currencyCode?: string | null) =>
  amount == null ? '-' : formatPriceWithCurrency(amount, currencyCode);
