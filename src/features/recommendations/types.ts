import type { ProductContract } from '@/features/product/types';

export enum RecommendationDetailType {
  BRANDS = 'brand',
  CATEGORIES = 'category',
  BOUGHTTOGETHER = 'boughtTogether',
  TOPPICKS = 'topPicks',
  FRESHFOOD = 'freshRecommendations',
}

export type Recommendation = {
  products: ProductContract[];
  recommendationType: string;
  algorithm: string;
  totalCount: number;
  actualCount: number;
  personalised: boolean;
};
