import { brands } from '../../data/catalogue/brands';
import type { Product } from '../../data/catalogue/types';

const departmentOf = ({ categories }: Product) => categories[0]?.slug;

/**
 * Chooses which matches are listed first: those of the brand in the query, or those of the best match's department if the query
 * contains no brand. Returns undefined if all matches are in the same department.
 */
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

/** Whether personalised results list the product earlier, because it has lower prices for large quantities. */
export const isPersonalPick = (product: Product) => product.tiers.length > 0;
