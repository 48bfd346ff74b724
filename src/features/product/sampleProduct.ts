import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import { formatProduct } from './productUtils/formatProduct';
import type { ProductContract, VariantContract } from './types';

// Sample data for stories and tests.

export const sampleVariant = (changes?: Partial<VariantContract>): VariantContract => ({
  id: 'v1',
  sku: '100',
  price: 100,
  storeCode: '01',
  metafields: [{ key: 'status', value: 'active' }],
  ...changes,
});

export const sampleProduct = (changes?: Partial<ProductContract>) =>
  formatProduct({
    id: `${PRODUCT_ID_PREFIX}1`,
    sku: '100',
    title: 'Rice',
    size: '12 pcs',
    displayPrice: 100,
    originPrice: 100,
    priceUnit: 'THB',
    totalInventory: 50,
    variants: [sampleVariant()],
    ...changes,
  });

/** Returns wholesale prices for `sampleProduct`. Each tier is written as [minimum quantity, price]. */
export const withTiers = (...tiers: [number, number][]) => ({
  slabPrices: {
    slabPriceTiers: tiers.map(([quantity, priceInVat], index) => ({
      tier: index + 1,
      quantity,
      priceInVat,
      discount: 0,
    })),
  },
});
