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
  /** The ids that the service named, also of products that are not to be had. */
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

/** The route parameters of a whole recommendation list. */
export type RecommendationListParams = {
  type?: RecommendationDetailType;
  title?: string;
  sourceEvent?: string;
  analyticsName?: string | null;
  isDiversifyResult?: boolean;
  isFrombasket?: boolean;
  /** For the product page's kinds: the product, without prefix. */
  productId?: string;
};
