/*
 * Builds the icons of the message list and various single marks. Messages share one size, and the
 * read ones also share a grey, through objects that are spread into the settings. In such a call a
 * later key replaces an earlier one, so the order of the spreads matters. Two icons are components
 * of their own and are only passed on.
 */
import { colors } from '@/design/tokens/colors';
import { picture } from '../builders/picture';
import { vector } from '../builders/vector';
import * as art from '../drawings/marks.generated';
import { black } from './inks';

const message = { width: 32, height: 32 };
/** The icons of read messages. Their `color` changes the disc, not the symbol on it. */
const readMessage = { ...message, color: colors.tds_global_color_grey_10 };

export const NotificationAlert = vector({
  drawing: art.bell,
  ...message,
  color: colors.tds_global_color_purple,
  palette: { disc: colors.tds_global_color_light_purple },
});
export const NotificationAlertDisable = vector({ drawing: art.alertRead, ...readMessage });
/**
 * Both colours are literals in `palette`, so this icon sets no `color` and does not follow the
 * colour tokens.
 */
export const NotificationPromo = vector({
  drawing: art.megaphone,
  frame: null,
  ...message,
  palette: { color: '#E82026', disc: '#FFD9DA' },
});
/**
 * The null survives the spread only because `readMessage` has no `frame` key.
 */
export const NotificationPromoDisable = vector({ drawing: art.promoRead, frame: null, ...readMessage });

export const WeightFilledIcon = vector({ drawing: art.weight, width: 35, height: 41 });
export { LeftTriangle } from '../components/LeftTriangle';
export { WeightedFresh } from '../components/WeightedFresh';

export const StorePickup = vector({ drawing: art.storePickup, size: 16, color: '#343330' });
export const RadioCircleFilledIcon = vector({
  drawing: art.radioFilled,
  frame: null,
  width: 24,
  height: 25,
  color: colors.tds_global_color_red_90,
});
export const ChatIcon = vector({ drawing: art.chatBot, width: 23, height: 27 });
export const PersonalisedIcon = vector({ drawing: art.sparkles, size: 24, color: black });
export const ApproveMarkIcon = picture({ image: 'approveMark', size: 14.88 });
