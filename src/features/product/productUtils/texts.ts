// Components must pass the language from `useLanguage()` to these functions. Otherwise React Compiler caches the text in the
// old language.
import { formatPriceWithCurrency } from '@/core/money';
import { currentLanguage, LOCALE, translator } from '@/localisation/translator';
import type { ProductMeasurementContract } from '../types';

const withoutDigits = (size?: string | null) => size?.replace(/\d+(?:[.,]\d+)*/g, '') ?? '';

/** Returns the text after a price, such as " per pc". */
export function getUnitDescription(
  size?: string | null,
  isWeightedFresh?: boolean,
  language = currentLanguage(),
) {
  const per = ` ${translator.t('product.label.unitDescription', { lng: language })}`;
  if (language === LOCALE.TH) return isWeightedFresh ? per + withoutDigits(size) : per;
  return (per + withoutDigits(size)).replace(/(s|\(s\)|\(es\))$/, '');
}

export const formatUnitDescription = (price: string, unitDescription: string) => price + unitDescription;

export function getUnitPerProduct(size?: string | null, language = currentLanguage()) {
  if (!size) return '';
  const text = translator.t('weightedFresh.label.per', { lng: language }) + withoutDigits(size);
  return language === LOCALE.EN ? text.replace(/(s|\(s\))$/i, '') : text;
}

type WeighedPrice = { size?: string; displayPricePerUnit: number; priceUnit: string };

export const getWeightedFreshPricePerUnitString = (
  { size, displayPricePerUnit, priceUnit }: WeighedPrice,
  language = currentLanguage(),
) =>
  formatUnitDescription(
    formatPriceWithCurrency(displayPricePerUnit, priceUnit),
    getUnitDescription(size, true, language),
  );

/** Returns the size and weight, such as "10 x 20 x 5 cm, 2kg". Returns an empty string if the service sent no measurements. */
export function productMeasurementsText(measurements?: ProductMeasurementContract | null) {
  const { width, length, height, dimensionUnit, weight, weightUnit } = measurements ?? {};
  if (!width && !length && !height && !weight) return '';
  const dimensions = [width, length, height].map((side) => side || '-').join(' x ');
  return `${dimensions} ${dimensionUnit ?? ''}${weight ? `, ${weight}${weightUnit ?? ''}` : ''}`;
}

export const capitalizeFirstLetter = (text: string) =>
  text.replace(/(^| )[^ ]/g, (start) => start.toUpperCase());

/** Wraps plain text in `<pre>`, so that the HTML renderer keeps the line breaks. */
export const getProductHtmlDescription = (description: string) =>
  description.includes('\n') && !description.includes('<') ? `<pre>${description}</pre>` : description;
