import { getProductStatus, type JudgedProduct } from '@/clients/library/product/productStatusRules';
import { sampleProduct, sampleVariant } from './sampleProduct';
import type { AlcoholLicence, VariantContract } from './types';

type Situation = { ownFleet?: boolean; customer?: AlcoholLicence; express?: boolean };

const variant = (changes: Partial<VariantContract>) => ({ variants: [sampleVariant(changes)] });
const soldBy = (marketplaceType: string) => ({
  sellerDetails: { marketplaceType },
  ...variant({ outsideOfDeliveryZone: true }),
});
const licence = (alcoholExpiryDate?: string) => ({ customer: { alcoholExpiryDate } });
const alcohol = { isAlcohol: true };
const ownFleet = { ownFleet: true };

test.each<[string, JudgedProduct, Situation, string]>([
  ['half a unit in stock', { totalInventory: 0.5 }, {}, 'outOfStock'],
  ['no express product in express mode', {}, { express: true }, 'unavailable'],
  [
    'an express product in express mode',
    variant({ isExpressDelivery: true }),
    { express: true },
    'available',
  ],
  [
    'no metafields: any store will do',
    { status: 'active', ...variant({ metafields: undefined, storeCode: '99' }) },
    {},
    'available',
  ],
  ['no metafields, a draft', { status: 'DRAFT', ...variant({ metafields: undefined }) }, {}, 'unavailable'],
  ['an active product with an inactive variant', variant({ metafields: [] }), {}, 'unavailable'],
  ['alcohol, nobody asking', alcohol, {}, 'available'],
  ['alcohol, no licence', alcohol, licence(), 'notEligible'],
  ['alcohol, an expired licence', alcohol, licence('2001-01-01'), 'notEligible'],
  ['alcohol, an unreadable licence', alcohol, licence('soon'), 'notEligible'],
  ['alcohol, a valid licence', alcohol, licence('2999-01-01'), 'available'],
  ['of the second store', variant({ storeCode: '02' }), {}, 'unavailable'],
  ['of the second store, own fleet', variant({ storeCode: '02' }), ownFleet, 'available'],
  ['of a marketplace store', { storeCode: '3P1' }, {}, 'available'],
  ['of an unlisted store, own fleet', { storeCode: '3P1' }, ownFleet, 'unavailable'],
  ['outside the zone, SOD', soldBy('Dropship_SOD'), ownFleet, 'notDeliverable'],
  ['outside the zone, FBM', soldBy('Dropship_FBM'), ownFleet, 'available'],
  ['outside the zone, consignment', soldBy('Consignment'), ownFleet, 'unavailable'],
])('%s', (_, changes, situation, status) => {
  const product = { ...sampleProduct(), ...changes };
  expect(
    getProductStatus(product, ['01', '02'], situation.ownFleet, situation.customer, situation.express),
  ).toBe(status);
});
