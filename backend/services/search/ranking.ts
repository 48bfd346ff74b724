import { brands } from '../../data/catalogue/brands';
import type { Product } from '../../data/catalogue/types';

const departmentOf = ({ categories }: Product) => categories[0]?.slug;

/** A brand that the query names, or else the best match's department where the matches lie in several. */
export function boostOf(query: string, matches: Product[]) {
  const brand = brands.find(({ name }) =>
    Object.values(name).some((each) => query.toLowerCase().includes(each.toLowerCase())),
  );
  if (brand) return { boostedBrand: brand.name.en, isBoosted: (product: Product) => product.brand === brand };
  const departments = matches.map(departmentOf);
  if (query === '*' || new Set(departments).size < 2) return undefined;
  return {
    boostedCategory: departments[0],
    isBoosted: (product: Product) => departmentOf(product) === departments[0],
  };
}

/** The sample's members buy in bulk: what has wholesale prices comes first for them. */
export const isPersonalPick = (product: Product) => product.tiers.length > 0;
