import { ownValue } from '@/core/ownValue';

type Amount = number | string | null | undefined;

/** The same in English and in Thai. */
const MONEY_FORMAT = { significantDigits: 2, thousandsSeparator: ',', decimalSeparator: '.' };

const CURRENCY_SYMBOLS = { THB: '฿', USD: '$', EUR: '€', GBP: '£' };

/** For whole numbers: a long fraction would be grouped too. */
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

/** "1,234.50". What is no amount reads as 0. */
export const formatPrice = (amount?: Amount) => priceParts(amount).join(MONEY_FORMAT.decimalSeparator);

export const formatPriceWithoutDecimal = (amount?: Amount) => priceParts(amount)[0];

export const getCurrencySymbol = (currencyCode?: string | null) =>
  ownValue(CURRENCY_SYMBOLS, currencyCode) ?? '';

export const formatPriceWithCurrency = (amount: Amount, currencyCode?: string | null) =>
  `${formatPrice(amount)} ${getCurrencySymbol(currencyCode)}`;

/** For what a service may leave out: an unknown amount is no 0. */
export const formatToldPrice = (amount: Amount, currencyCode?: string | null) =>
  amount == null ? '-' : formatPriceWithCurrency(amount, currencyCode);
