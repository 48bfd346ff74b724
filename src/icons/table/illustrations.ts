/*
 * Builds the large drawings for missing product photos, empty lists and campaigns. All of them go
 * through `vector`, and they differ mainly in size and in line width.
 */
import { vector } from '../builders/vector';
import * as art from '../drawings/illustrations.generated';
import { black, white } from './inks';

/**
 * Each of the three placeholders has its own drawing and line width. The line gets thinner with
 * the size: 6 at 160, 4 at 120 and 3 at 88.
 */
export const ProductPlaceholderLg = vector({
  drawing: art.productPlaceholderLg,
  size: 160,
  color: black,
  strokeWidth: 6,
});
export const ProductPlaceholderMd = vector({
  drawing: art.productPlaceholderMd,
  size: 120,
  color: black,
  strokeWidth: 4,
});
export const ProductPlaceholderSm = vector({
  drawing: art.productPlaceholderSm,
  size: 88,
  color: black,
  strokeWidth: 3,
});

export const NoSearchResultLg = vector({ drawing: art.noSearchResult, size: 160, color: black });
export const OrderListEmptyLg = vector({ drawing: art.orderListEmpty, size: 160, color: black, fill: white });
export const ShopWithSadFace = vector({ drawing: art.shopWithSadFace, size: 80, color: black, fill: white });

/**
 * Without `as const` the role would have the type `string`, which is too wide for React Native's
 * list of roles.
 */
const campaignPicture = { size: 61, root: { accessibilityRole: 'image' } } as const;

export const BoxProducts = vector({ drawing: art.boxProducts, ...campaignPicture });
export const DryFood = vector({ drawing: art.dryFood, ...campaignPicture });

export const RotateMobileIcon = vector({ drawing: art.rotateMobile, width: 30, height: 24, color: white });
