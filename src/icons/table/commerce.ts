/*
 * Builds the icons for shops, promotions, instalments and loyalty points. Drawings take their
 * colours from the inks or directly from the tokens, while pictures only name an image. Two icons
 * pass an `area` function, because the area they need differs from a plain square of their size.
 */
import { colors } from '@/design/tokens/colors';
import { picture, square } from '../builders/picture';
import { vector } from '../builders/vector';
import * as art from '../drawings/commerce.generated';
import { black, red, white } from './inks';

export const SellerIcon = vector({ drawing: art.stall, size: 24, color: black });
export const ShopOutlinedIcon = vector({ drawing: art.shop, size: 24, color: black });
export const ShopNewOutlinedIcon = vector({ drawing: art.shopPeaked, size: 24, color: black });
export const BottleOutlinedIcon = vector({ drawing: art.bottle, size: 24, color: black });
export const WholesaleIcon = vector({ drawing: art.trolley, size: 24, color: red });
export const TagSmIcon = vector({ drawing: art.tags, size: 16, color: black });
export const LabelPromotionIcon = vector({
  drawing: art.label,
  size: 24,
  // The label is twice as wide as it is high: a size of 24 gives 48 by 24.
  area: (size) => ({ width: 2 * size, height: size }),
  color: colors.tds_global_color_purple,
  fill: white,
});
export const InstallmentV2 = vector({
  drawing: art.instalment,
  size: 20,
  color: colors.tds_global_color_purple,
});
export const LoyaltyStar = vector({ drawing: art.starRing, size: 16, color: red, root: { fill: 'black' } });
export const LoyaltyPointsIcon = vector({ drawing: art.pointsCoin, size: 16 });

/**
 * Takes a fixed 2.5 off the size, not a share of it: 24 gives a square of 21.5, and 48 gives 45.5.
 */
export const TovakCoinIcon = picture({ image: 'tovakCoin', size: 24, area: (size) => square(size - 2.5) });
export const TovakMemberCard = picture({ image: 'tovakMemberCard', size: 24 });
export const InstallmentSimpleIcon = picture({ image: 'installmentIcon', size: 24 });
export const FilledStoreIcon = picture({ image: 'filledStore', size: 24 });
export const PercentCloud = picture({ image: 'percentCloud', size: 16 });
