/*
 * Builds the logos, word marks and brand decorations. Few of them are square, so many give a width
 * and a height, a `ratio`, or an `area` function that works out the height from the width.
 */
import { picture } from '../builders/picture';
import { vector } from '../builders/vector';
import * as art from '../drawings/brand.generated';
import { red, white } from './inks';

export const TovakQorBrandLogo = vector({ drawing: art.logo, size: 128, ratio: 20, color: red });
export const TovakQorBrandWordLogo = vector({ drawing: art.wordLogo, size: 79, ratio: 70, color: red });
export const TovakQorBrandLogoShort = picture({ image: 'tovakQorBrandLogoShort', width: 42, height: 36 });

export const TovakText = vector({ drawing: art.wordMarkLarge, width: 255, height: 70 });
export const BrandMembershipCardIcon = vector({
  drawing: art.wordMarkSmall,
  frame: null,
  size: 79,
  // The height stays 22 whatever the width is: 79 gives 79 by 22, and 158 gives 158 by 22.
  area: (width) => ({ width, height: 22 }),
  color: red,
});
export const TovakLogoLabelWhiteIcon = picture({
  image: 'tovakLogoLabelWhite',
  size: 26.41,
  // Keeps the proportions of the label: a width of 26.41 gives a height of about 7.12.
  area: (width) => ({ width, height: width / 3.71 }),
});

export const TProductPlaceholder = vector({ drawing: art.initialPlaceholder, size: 49 });
export const CategoryBackgroundBrandLogo = vector({
  drawing: art.categoryBackground,
  size: 107,
  color: white,
});
export const BrandDecorationV2 = vector({ drawing: art.decoration, size: 121, ratio: 39.67, color: red });
