import type { OnQuantityChange } from '@/design/components/IncrementInput/useQuantityText';
import type { PageAnalytic } from '@/tracking/types';
import type { ProductContract } from '../../types';

/** The scores by which the previous page ranked the product. Only analytics uses them. */
export type Ranking = {
  boostedScore?: number;
  recommendationScore?: number;
  normalisedRecommendationScore?: number;
  similarityScore?: number;
  vectorDistance?: number;
  alreadyPurchased?: boolean;
};

/** The data that a page passes when it opens a product, in the route's parameters or in the sheet's `info`. */
export type Opening = Ranking & { productId: string; pageAnalytic?: PageAnalytic; source?: string };

export type OnAddPress = (product: ProductContract, module: string, position: number) => void;

/** The props of the add button and the quantity stepper, wherever they are on the page. */
export type Purchase = {
  product: ProductContract;
  /** Undefined while the product is not in the basket. */
  quantity?: number;
  maxProductCount?: number;
  quantityCounterDisabled: boolean;
  addBasketItemLoading: boolean;
  onAddPress: OnAddPress;
  onProductCountChange: OnQuantityChange;
};
