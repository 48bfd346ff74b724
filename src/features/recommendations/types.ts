import type { ProductContract } from '@/features/product/types';

export enum RecommendationDetailType {
  BRANDS = 'brand',
  CATEGORIES = 'category',
  BOUGHTTOGETHER = 'boughtTogether',
  HOME = 'home',
  TOPPICKS = 'topPicks',
  SEARCHSTARTTOPPICKS = 'searchStartTopPicks',
  ADSCAROUSEL = 'adsCarousel',
  BASKET_RECOMMENDATION = 'basketRecommendation',
  FRESHFOOD = 'freshRecommendations',
}

export type Recommendation = {
  products: ProductContract[];
  recommendationType: string;
  algorithm: string;
  totalCount: number;
  actualCount: number;
  personalised: boolean;
  /** All ids that the service recommended, including those of unavailable products. */
  ids?: string[];
};

export const defaultRecommendation: Recommendation = {
  products: [],
  recommendationType: '',
  algorithm: '',
  totalCount: 0,
  actualCount: 0,
  personalised: false,
};

/** The route parameters of the screen with a full recommendation list. */
export type RecommendationListParams = {
  type?: RecommendationDetailType;
  title?: string;
  sourceEvent?: string;
  analyticsName?: string | null;
  isDiversifyResult?: boolean;
  isFrombasket?: boolean;
  /** For the lists of the product page: the id of that product, without its prefix. */
  productId?: string;
};
