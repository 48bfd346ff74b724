import type { StyleProp, ViewStyle } from 'react-native';
import type { RankedProduct } from '@/features/basket/hooks/quantityEvents';
import type { ChangeableLine } from '@/features/basket/types';
import type { TriggerTypeValue } from '@/tracking/events';
import type { PageAnalytic } from '@/tracking/types';
import type { ProductListLayout } from '../../types';

export type TriggerType = (typeof TriggerTypeValue)[keyof typeof TriggerTypeValue];

/** A product record, or a search hit shaped like one. */
export type CardProduct = RankedProduct & {
  /** The product's prices and stock are still being fetched. */
  isAdditionalProductInfoLoading?: boolean;
  isSponsored?: boolean;
};

export type ProductCardProps = {
  layout: ProductListLayout;
  product: CardProduct;
  index: number;
  /** The list opens the product. */
  onPress: (triggerType: TriggerType) => void;
  isOutOfStock?: boolean;
  /** From `useListedBasketLine`. With the fast basket update the card reads its own. */
  basketItem?: ChangeableLine;
  onResetIncrements?: () => void;
  setIsKeyboardJustClosed?: (isJustClosed: boolean) => void;
  analytic?: PageAnalytic;
  addQueryToSearchHistory?: () => void;
  sourceEvent?: string;
  carouselName?: string;
  carouselIndex?: number;
  /** The product whose page shows this card. */
  parentItemID?: string;
  onAddPressBuyIntent?: () => void;
  isCategoryRevampList?: boolean;
  isNewRecommendationCard?: boolean;
  /** Wins over `isNewRecommendationCard`. */
  compactCard?: boolean;
  isAdsCarousel?: boolean;
  isFromSearchStart?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What a card hands to the part that draws its round button. */
export type CardButtonProps = {
  product: CardProduct;
  basketCount: number;
  isDisable: boolean;
  handleAddPress: () => void;
  handleQuantityCountPress: () => void;
};
