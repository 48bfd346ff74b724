/*
 * Builds the icons for points, the membership card and rewards. Nearly all are drawings with fixed
 * measures, and many set no colour, so their colours are not decided here.
 */
import { picture } from '../builders/picture';
import { vector } from '../builders/vector';
import * as art from '../drawings/points.generated';
import { black } from './inks';

export const PointsIcon = vector({ drawing: art.coinFlat, frame: null, size: 16 });
/**
 * Shares its drawing with `LoyaltyPointsSmallGrey`. Only the two palette colours differ, so a new
 * colour name in the drawing needs an entry in both palettes.
 */
export const LoyaltyPointsSmall = vector({
  drawing: art.coinSmall,
  frame: null,
  size: 12,
  palette: { disc: '#FFCF00', arrow: '#835111' },
});
export const LoyaltyPointsSmallGrey = vector({
  drawing: art.coinSmall,
  frame: null,
  size: 12,
  palette: { disc: '#BDBDBD', arrow: '#4F4F4F' },
});
export const LoyaltyPointsIconV2 = vector({ drawing: art.coinLarge, size: 94 });
export const LoyaltyPointsIconV3 = vector({ drawing: art.coinWithGlints, size: 94 });
// Uses an image file, because product cards show this icon, and a drawing would add twenty elements to each card.
export const GetPoints = picture({ image: 'getPoints', size: 25 });

/**
 * `only` lists exactly the settings that have a default here. `size` is not among them, because
 * the card is not square and has a separate width and height.
 */
export const QuorexCardIcon = vector({
  drawing: art.membershipCard,
  width: 80,
  height: 60,
  color: black,
  strokeWidth: 4,
  only: ['color', 'width', 'height', 'strokeWidth'],
});
export const WinnerCrownIcon = vector({ drawing: art.crown, frame: null, width: 14, height: 12 });
export const OrangeSuccessIcon = vector({ drawing: art.success, width: 100, height: 100 });
export const TimeClockIcon = vector({ drawing: art.clock, size: 17, color: black });
export const TicketIcon = vector({ drawing: art.ticket, width: 93, height: 58 });
export const ComboPromotion = vector({ drawing: art.combo, size: 12 });
