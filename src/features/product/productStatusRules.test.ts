/*
 * Checks the product status rules with a table. Each row names a case and gives changes to a
 * sample product, a situation and the expected status. The test merges the changes into a fresh
 * sample and judges it for the stores '01' and '02', in that order. Situation fields that a row
 * leaves out reach the function as undefined.
 */
import { getProductStatus, type JudgedProduct } from '@/clients/library/product/productStatusRules';
import { sampleProduct, sampleVariant } from './sampleProduct';
import type { AlcoholLicence, VariantContract } from './types';

type Situation = { ownFleet?: boolean; customer?: AlcoholLicence; express?: boolean };

/**
 * Replaces the whole variant list with one variant, so no other variant can influence the result.
 */
const variant = (changes: Partial<VariantContract>) => ({ variants: [sampleVariant(changes)] });
/**
 * The variant lies outside the delivery zone, so the rows that use this differ only in the
 * marketplace type: SOD gives notDeliverable, FBM available and consignment unavailable.
 */
const soldBy = (marketplaceType: string) => ({
  sellerDetails: { marketplaceType },
  ...variant({ outsideOfDeliveryZone: true }),
});
/**
 * Called without a date, this still gives a customer, but one without a licence, so alcohol is
 * notEligible. With no customer at all, alcohol is available.
 */
const licence = (alcoholExpiryDate?: string) => ({ customer: { alcoholExpiryDate } });
const alcohol = { isAlcohol: true };
const ownFleet = { ownFleet: true };

// The order of the stores matters: a product of '02' is available only with own fleet, while one
// of the unlisted '3P1' is available only without it. Missing metafields and an empty list also
// differ: an active product is available with the first and unavailable with the second. The
// licence years 2001 and 2999 are far from the present, so the results do not depend on the day of
// the run.
test.each<[string, JudgedProduct, Situation, string]>([
  ['half a unit in stock counts as out of stock', { totalInventory: 0.5 }, {}, 'outOfStock'],
  ['a regular product is unavailable in express mode', {}, { express: true }, 'unavailable'],
  [
    'an express product is available in express mode',
    variant({ isExpressDelivery: true }),
    { express: true },
    'available',
  ],
  [
    'a product without metafields is available from any store',
    { status: 'active', ...variant({ metafields: undefined, storeCode: '99' }) },
    {},
    'available',
  ],
  [
    'a draft without metafields is unavailable',
    { status: 'DRAFT', ...variant({ metafields: undefined }) },
    {},
    'unavailable',
  ],
  [
    'an active product with an inactive variant is unavailable',
    variant({ metafields: [] }),
    {},
    'unavailable',
  ],
  ['alcohol is available if no customer is given', alcohol, {}, 'available'],
  ['a customer without a licence can not buy alcohol', alcohol, licence(), 'notEligible'],
  ['a customer with an expired licence can not buy alcohol', alcohol, licence('2001-01-01'), 'notEligible'],
  [
    'a customer whose licence has an invalid date can not buy alcohol',
    alcohol,
    licence('soon'),
    'notEligible',
  ],
  ['a customer with a valid licence can buy alcohol', alcohol, licence('2999-01-01'), 'available'],
  ['a product of the second store is unavailable', variant({ storeCode: '02' }), {}, 'unavailable'],
  [
    'with own fleet, a product of the second store is available',
    variant({ storeCode: '02' }),
    ownFleet,
    'available',
  ],
  ['a product of a marketplace store is available', { storeCode: '3P1' }, {}, 'available'],
  [
    'with own fleet, a product of an unlisted store is unavailable',
    { storeCode: '3P1' },
    ownFleet,
    'unavailable',
  ],
  [
    'outside the delivery zone, an SOD product is not deliverable',
    soldBy('Dropship_SOD'),
    ownFleet,
    'notDeliverable',
  ],
  ['outside the delivery zone, an FBM product is available', soldBy('Dropship_FBM'), ownFleet, 'available'],
  [
    'outside the delivery zone, a consignment product is unavailable',
    soldBy('Consignment'),
    ownFleet,
    'unavailable',
  ],
])('%s', (_, changes, situation, status) => {
  // The merge is shallow: a changed `sellerDetails` or `variants` replaces the sample's value
  // completely. Changes come last so that they win.
  const product = { ...sampleProduct(), ...changes };
  expect(
    getProductStatus(product, ['01', '02'], situation.ownFleet, situation.customer, situation.express),
  ).toBe(status);
});
