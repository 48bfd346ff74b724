import type { Language, Product } from '../../data/catalogue/types';
import { type Bundle, bundles, dayAhead } from '../../data/loyalty/promotions';

type Line = { product: Product; quantity: number };

export const productIdsOf = ({ groups }: Bundle) => groups.flatMap(({ productIds }) => productIds);

const isMet = ({ groups }: Bundle, lines: readonly Line[]) =>
  groups.every(({ productIds, packs }) => {
    const held = lines.filter(({ product }) => productIds.includes(product.id));
    return held.reduce((count, { quantity }) => count + quantity, 0) >= packs;
  });

/** The bundle offers whose conditions are met, by product id. */
export const bundlesMet = (lines: readonly Line[]) =>
  new Map(
    bundles
      .filter((bundle) => isMet(bundle, lines))
      .flatMap((bundle) => productIdsOf(bundle).map((id) => [id, bundle] as const)),
  );

export const priceIn = ({ off }: Bundle, price: number) =>
  'percent' in off ? (price * (100 - off.percent)) / 100 : price - off.baht;

const dayFirst = (days: number) => dayAhead(days).split('-').reverse().join('-');

export function presentBundle(bundle: Bundle, { sku }: Product, language: Language) {
  const { id, kind, title, groups, off, daysLeft } = bundle;
  return {
    itemId: sku,
    promoId: id,
    title: title[language],
    description: title[language],
    startDate: dayFirst(-3),
    endDate: dayFirst(daysLeft),
    type: 'COMPLEX_PROMOTION',
    subType: kind,
    meta: {
      promoType: kind,
      promoAdviseDesc: title.en,
      conditionType: 'AND',
      targetType: 'UNIT',
      targetValue: groups.reduce((count, { packs }) => count + packs, 0),
      list: groups.map(({ productIds, packs }) => ({
        itemIds: productIds,
        itemTargetType: 'UNIT',
        itemTargetValue: packs,
      })),
      ...('percent' in off
        ? { rewardType: 1, rewardValue: off.percent }
        : { rewardType: 2, rewardValue: off.baht }),
      maxPerInvoice: 0,
      maxPerCustomer: 0,
      isTargeted: false,
    },
  };
}
