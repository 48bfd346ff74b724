export { UnderConstruction } from '@/design/components/UnderConstruction';
export { CompactProductImage } from '@/features/product/components/cards/compact/CompactProductCard';
export {
  CompactProductSize,
  CompactProductSlabTierQtyRange,
  CompactProductTitle,
  CompactProductWFMinimumOrder,
  CompactProductWFPricePerUnit,
} from '@/features/product/components/cards/compact/CompactProductInfo';
export {
  CompactProductDiscount,
  CompactProductPrice,
} from '@/features/product/components/cards/compact/CompactProductPriceWithDiscount';
export { RoundAddToCartButtonZiz } from '@/features/product/components/cards/RoundAddToCartButton';
export { DeliveryTextIcon } from '@/features/product/components/DeliveryTextIcon';
export { DividerWide } from '@/features/product/components/DividerWide';
export { ProductStatus } from '@/features/product/components/ProductStatus';
export { PromotionImage } from '@/features/product/components/PromotionImage';
export { PromotionRibbon } from '@/features/product/components/ribbons/PromotionRibbon';
export { Ribbon } from '@/features/product/components/ribbons/Ribbon';
export { WeightedFreshBanner as WeightedFreshInfoBanner } from '@/features/product/components/weightedFresh/WeightedFreshBanner';
export { WeightedFreshInfoModal } from '@/features/product/components/weightedFresh/WeightedFreshInfoModal';
