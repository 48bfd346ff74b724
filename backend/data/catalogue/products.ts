import { food } from './food';
import { readOutline } from './outline';
import { supplies } from './supplies';
import type { Category } from './types';

const catalogue = readOutline(food + supplies);
const productsById = new Map(catalogue.products.map((product) => [product.id, product]));
const withDescendants = (category: Category): Category[] => [
  category,
  ...category.children.flatMap(withDescendants),
];

export const { categoryTree } = catalogue;
export const categories = categoryTree.flatMap(withDescendants);

/** All products on sale. Withdrawn products are not included, but `findProduct` finds them. */
export const products = catalogue.products.filter(({ traits }) => !traits.has('withdrawn'));

/** `id` is the product number without a "gid://…/" prefix. */
export const findProduct = (id: string) => productsById.get(id);
