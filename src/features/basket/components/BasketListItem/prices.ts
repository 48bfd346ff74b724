import type { ListedProduct } from './types';

export const unitPriceOf = ({ promotedPrice, variants, displayPrice }: ListedProduct) =>
  promotedPrice || variants?.[0]?.price || displayPrice || 0;

export const originPriceOf = ({ originPrice, variants }: ListedProduct) =>
  Number(originPrice || variants?.[0]?.compareAtPrice || 0);
