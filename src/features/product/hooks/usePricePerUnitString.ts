import { formatPriceWithCurrency } from '@/core/money';
import { useLanguage } from '@/localisation/locale';
import { calculateUnitPrice } from '../productUtils/prices';
import { formatUnitDescription, getUnitDescription } from '../productUtils/texts';
import type { ProductContract } from '../types';
import { useShownPrice } from './useShownPrice';

/**
 * Returns the price per unit, such as "10.00 ฿ per pc". Returns undefined if the size contains no count, or if the price is
 * already shown per kilogram.
 */
export function usePricePerUnitString({
  product,
  quantityInBasket,
}: {
  product: ProductContract;
  quantityInBasket?: number;
}) {
  const language = useLanguage();
  const { price, isPerKg } = useShownPrice(product, quantityInBasket);
  if (isPerKg) return undefined;
  const { isWeightedFresh, moq, size } = product;
  const unitPrice = isWeightedFresh && moq ? price / moq : calculateUnitPrice(size ?? '', price);
  if (!unitPrice) return undefined;
  return formatUnitDescription(
    formatPriceWithCurrency(unitPrice, product.priceUnit),
    getUnitDescription(size, isWeightedFresh, language),
  );
}
