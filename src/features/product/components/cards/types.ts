import type { StyleProp, ViewStyle } from 'react-native';
import type { RankedProduct } from '@/features/basket/hooks/quantityEvents';
import type { ChangeableLine } from '@/features/basket/types';
import type { TriggerTypeValue } from '@/tracking/events';
import type { PageAnalytic } from '@/tracking/types';
import type { ProductListLayout } from '../../types';

export type TriggerType = (typeof TriggerTypeValue)[keyof typeof TriggerTypeValue];

/** A product, or a search result with the same fields. */
export type CardProduct = RankedProduct & {
  /** Whether the product's prices and stock are still loading. */
  isAdditionalProductInfoLoading?: boolean;
  isSponsored?: boolean;
};

export type ProductCardProps = {
  layout: ProductListLayout;
  product: CardProduct;
  index: number;
  /** Called when the card is pressed. The list then opens the product. */
  onPress: (triggerType: TriggerType) => void;
  isOutOfStock?: boolean;
  /** The result of `useListedBasketLine`. Undefined if the card reads its basket line itself. */
  basketItem?: ChangeableLine;
  onResetIncrements?: () => void;
  setIsKeyboardJustClosed?: (isJustClosed: boolean) => void;
  analytic?: PageAnalytic;
  addQueryToSearchHistory?: () => void;
  sourceEvent?: string;
  carouselName?: string;
  carouselIndex?: number;
  /** The id of the product whose page shows this card. */
  parentItemID?: string;
  onAddPressBuyIntent?: () => void;
  isCategoryRevampList?: boolean;
  isNewRecommendationCard?: boolean;
  /** Renders the compact card, even if `isNewRecommendationCard` is also set. */
  compactCard?: boolean;
  isAdsCarousel?: boolean;
  isFromSearchStart?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The props that a card passes to the component that renders its round button. */
export type CardButtonProps = {
  product: CardProduct;
  basketCount: number;
  isDisable: boolean;
  handleAddPress: () => void;
  handleQuantityCountPress: () => void;
};
