/*
 * Builds the small badges that tell how and how fast an order arrives or is paid. They come from
 * three builders: `vector` for drawings, `insetBadge` for two images that need only a name, and
 * `picture` for the rest.
 */
import { picture } from '../builders/picture';
import { vector } from '../builders/vector';
import { insetBadge } from '../components/insetBadge';
import * as art from '../drawings/deliveryBadges.generated';

/**
 * Shared by the three badges below, so they stay equal in size. `only` is an empty list, so it
 * names no setting at all.
 */
const speedBadge = { width: 18, height: 22, only: [] };

export const OneDayDeliveryIcon = vector({ drawing: art.oneDay, ...speedBadge });
export const FewDaysDeliveryIcon = vector({ drawing: art.fewDays, ...speedBadge });
export const FewDaysDeliveryIconTH = vector({ drawing: art.fewDaysThai, ...speedBadge });

export const DeliveryIcon24H = vector({ drawing: art.truck24Hours, width: 33, height: 24 });
export const DeliveryIconThirdParty = vector({ drawing: art.truckThirdParty, width: 33, height: 24 });

export const DeliveryIconThirdPartyZiz = insetBadge('thirdPartyDelivery');
export const PreOrderIcon = insetBadge('preOrder');
export const Installment = picture({ image: 'installment', width: 12, height: 12 });
export const PayOnDelivery = picture({ image: 'payOnDelivery', size: 24 });
