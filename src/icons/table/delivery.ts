/*
 * Builds the icons for places on a map, trucks and express delivery. Most are drawings with a
 * colour from the inks or the tokens, and the express icons are pictures without a colour setting.
 * One icon is a component of its own and is only passed on from here, so that it is exported
 * together with the others.
 */
import { colors } from '@/design/tokens/colors';
import { picture } from '../builders/picture';
import { vector } from '../builders/vector';
import * as art from '../drawings/delivery.generated';
import { black, red, white } from './inks';

/**
 * Shares its drawing with `LocationCircleIconV2`, and only the colour differs: grey here, red
 * there. An edit to the drawing changes both.
 */
export const LocationCircleIcon = vector({
  drawing: art.pinDisc,
  size: 24,
  color: colors.tds_global_color_grey_50,
  fill: white,
});
export const LocationCircleIconV2 = vector({ drawing: art.pinDisc, size: 24, color: red, fill: white });
/**
 * `color` and `fill` are both red, so the two parts of the drawing that they paint look alike
 * until one of them is changed.
 */
export const LocationIcon = vector({ drawing: art.pin, size: 24, color: red, fill: red });
export const MapPinLine = vector({ drawing: art.pinOnGround, size: 16, color: red });
export const Crosshair = vector({ drawing: art.crosshair, size: 28, color: colors.tds_global_color_grey_40 });
export const MapPin = picture({ image: 'mapPin', size: 16 });

export const TruckOutlinedIcon = vector({ drawing: art.truck, size: 24, color: black });
export const TruckIcon = vector({ drawing: art.truckOn16, size: 24, color: black });
/**
 * `hub` is a colour name of its own in the palette, so the hubs have a white that is set apart
 * from the black `color`.
 */
export const TruckSmIcon = vector({
  drawing: art.truckSmall,
  size: 16,
  color: black,
  palette: { hub: white },
});
export const TruckCircleIcon = vector({ drawing: art.truckDisc, size: 24, color: black, fill: white });
export const ThirdpartyDelivery = vector({ drawing: art.truckPlain, size: 16, ratio: 89, color: black });
export const NextDayDelivery = vector({
  drawing: art.truckBolt,
  size: 16,
  ratio: 89,
  color: colors.tds_global_color_red_70,
});
export const NextDayDeliveryIcon = vector({ drawing: art.truckSpeeding, size: 24 });
export const OfferToCarryIcon = vector({ drawing: art.escalator, width: 16, height: 16, color: black });

/**
 * The name of the image differs from the name of the constant, so a search for one does not find
 * the other.
 */
export const Track = picture({ image: 'truck', width: 20, height: 20 });
export const NextDayDeliveryZiz = picture({ image: 'nextDayDelivery', width: 32, height: 32 });
export { SameDayDeliveryIcon } from '../components/SameDayDeliveryIcon';

export const ExpressIcon = picture({ image: 'expressIcon', size: 24 });
export const ExpressFlash = picture({ image: 'expressFlash', width: 29, height: 33 });
export const ExpressShadowFlash = picture({ image: 'expressShadowFlash', width: 63, height: 72 });
export const ExpressForwardIcon = picture({ image: 'expressForward', size: 16 });
/**
 * White is a second image here and not a `color` of `ExpressForwardIcon`, because a picture in
 * this file has no colour setting.
 */
export const ExpressForwardIconWhite = picture({ image: 'expressForwardWhite', size: 16 });
export const OnDemandExpressIcon = picture({ image: 'onDemandExpress', size: 56 });
/**
 * Nothing here looks at the language. The code that renders the icon has to choose between this
 * one and `OnDemandExpressIcon`.
 */
export const OnDemandExpressThaiIcon = picture({ image: 'onDemandExpressThai', size: 56 });
