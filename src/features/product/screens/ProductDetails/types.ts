import type { OnQuantityChange } from '@/design/components/IncrementInput/useQuantityText';
import type { PageAnalytic } from '@/tracking/types';
import type { ProductContract } from '../../types';

/** How the opener ranked the product; only analytics reads it. */
export type Ranking = {
  boostedScore?: number;
  recommendationScore?: number;
  normalisedRecommendationScore?: number;
  similarityScore?: number;
  vectorDistance?: number;
  alreadyPurchased?: boolean;
};

/** What an opener says about the product that it opens, in the route's parameters or the sheet's info. */
export type Opening = Ranking & { productId: string; pageAnalytic?: PageAnalytic; source?: string };

export type OnAddPress = (product: ProductContract, module: string, position: number) => void;

/** What the add button and the stepper need, wherever on the page they stand. */
export type Purchase = {
  product: ProductContract;
  /** Absent while the product is not in the basket. */
  quantity?: number;
  maxProductCount?: number;
  quantityCounterDisabled: boolean;
  addBasketItemLoading: boolean;
  onAddPress: OnAddPress;
  onProductCountChange: OnQuantityChange;
};
