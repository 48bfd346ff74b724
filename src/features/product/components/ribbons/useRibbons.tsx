import { spaces } from '@/design/tokens/spaces';
import {
  DEFAULT_LEFT_RIBBON_IMAGE_HEIGHT,
  DEFAULT_LEFT_RIBBON_IMAGE_WIDTH,
  LEFT_RIBBON_IMAGE_HEIGHT_WITH_OFFSET,
  LEFT_RIBBON_TOP_OFFSET,
  MARKETING_RIBBON_ZIZ_RIGHT_RIBBONS_IMAGE as RIGHT,
} from '../../constants';
import { getProductCardLeftRibbonsData, getProductCardRightRibbonsData } from '../../productUtils/ribbons';
import type { ProductContract } from '../../types';
import { Ribbon } from './Ribbon';

const RIGHT_MARGINS = { marginTop: spaces.tds_global_space_4, marginRight: spaces.tds_global_space_4 };

export function useRibbons(product: ProductContract, isPdp = false) {
  // Uses the position as the `key`, because two ribbons may have the same id.
  const ribbonsLeft = getProductCardLeftRibbonsData(product).map(
    ({ imageUrl, accessibilityId }, position, all) => (
      <Ribbon
        key={position}
        imageUrl={imageUrl}
        accessibilityId={accessibilityId}
        imageWidth={DEFAULT_LEFT_RIBBON_IMAGE_WIDTH}
        imageHeight={position ? LEFT_RIBBON_IMAGE_HEIGHT_WITH_OFFSET : DEFAULT_LEFT_RIBBON_IMAGE_HEIGHT}
        style={{ zIndex: all.length - position, marginTop: position ? -LEFT_RIBBON_TOP_OFFSET : 0 }}
      />
    ),
  );
  const ribbonsRight = getProductCardRightRibbonsData(product).map(
    ({ imageUrl, accessibilityId }, position) => (
      <Ribbon
        key={position}
        imageUrl={imageUrl}
        accessibilityId={accessibilityId}
        imageWidth={isPdp ? RIGHT.PDP_WIDTH : RIGHT.PLP_WIDTH}
        imageHeight={isPdp ? RIGHT.PDP_HEIGHT : RIGHT.PLP_HEIGHT}
        style={RIGHT_MARGINS}
      />
    ),
  );
  return { ribbonsLeft, ribbonsRight };
}
