import { APP_CHAT_BOT_ENABLED } from '../remoteConfigKeys';
import * as flags from './flagKeys';

/** Debug-menu switches that are on by default with the sample back end. With real settings, they are off by default. */
export const sampleSwitches: readonly string[] = [
  // Orders
  flags.POD_1P_ORDER_CANCELLATION_FEATURE_FLAG,
  flags.ORDER_OVERVIEW_CARD_THUMBNAILS_FLAG,
  // Express
  flags.SHOPPING_EXPRESS_ENTRY_POINT_ANIMATION_ENABLED,
  // The More screen
  APP_CHAT_BOT_ENABLED,
  // The basket
  flags.BC_ALCOHOL_ENABLED,
  flags.BASKET_ADDRESS_TOOLTIP_ENABLED,
  flags.POINTS_IN_BASKET_SUMMARY,
  // Content pages
  flags.SHOPPING_VOROVIRAR_STICKYTAB_ENABLED,
  // The partner Ovilo
  flags.OVILO_ENABLED,
  // Checkout
  flags.BC_ENABLE_PASSING_ADDRESS_LOCALE_TO_CREATE_CHECKOUT,
  // Notifications
  flags.APP_LOGOUT_ONESIGNAL_ONAPP_LOGOUT,
  // Points and campaigns
  flags.CAMPAIGNS_SIGN_UP_V3_ENABLED,
  flags.GET_LEDGER_POINTS_LISTV2,
  flags.GET_TAX_DOCUMENT_ENABLED,
  flags.LOYALTY_ECODE_BANNER_ENABLED,
  flags.PELVAR_PLUS_MONTHLY_CAMPAIGN_ENABLED,
  flags.SHOW_UPCOMING_LOYALTY_EXPIRING_POINTS,
];
