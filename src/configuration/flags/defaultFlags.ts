import { hasSampleSettings } from '../environment';
import * as remoteConfigKeys from '../remoteConfigKeys';
import * as featureFlagKeys from './flagKeys';
import { sampleSwitches } from './sampleSwitches';
import * as valueKeys from './valueKeys';

export type Flags = Readonly<Record<string, boolean>>;

const OFF_BY_DEFAULT = new Set<string>([
  featureFlagKeys.APP_ENABLE_UPCHARGE_PHASE_1,
  featureFlagKeys.APP_ENABLE_UPCHARGE_PHASE_2,
  featureFlagKeys.APP_FORCE_HIDE_BOOT_SPLASH,
  featureFlagKeys.APP_LOGOUT_ONESIGNAL_ONAPP_LOGOUT,
  featureFlagKeys.APP_ONESIGNAL_DEBUG_MODE,
  featureFlagKeys.AUTH_FEATURE_FLAG,
  featureFlagKeys.AUTH_FEATURE_PHONE_VALIDATION,
  featureFlagKeys.BANK_SYNC_MEDUSA_FEATURE_FLAG,
  featureFlagKeys.BASKET_ADDRESS_TOOLTIP_ENABLED,
  featureFlagKeys.BC_ALCOHOL_ENABLED,
  featureFlagKeys.BC_ENABLE_BASKET_CACHE,
  featureFlagKeys.BC_ENABLE_EXTRA_GEOCODING_CALL,
  featureFlagKeys.BC_ENABLE_MAP_GEOFENCING,
  featureFlagKeys.BC_ENABLE_PRE_CHECKOUT_BASKET_CALL,
  featureFlagKeys.BC_ENABLE_SECURE_BASKET_CHECKOUT,
  featureFlagKeys.CAMPAIGNS_SIGN_UP_V3_ENABLED,
  featureFlagKeys.CAPTURE_FIRST_PURCHASE_EVENT,
  featureFlagKeys.CAROUSEL_ITEM_IMPRESSION_ANALYTIC_FLAG,
  featureFlagKeys.CHANGE_ADDRESS_SUB_DISTRICTS_ENABLED,
  featureFlagKeys.DELIVERY_BADGE_FEATURE_FLAG,
  featureFlagKeys.DISPLAY_BY_QUICK_FILTER_FLAG,
  featureFlagKeys.EMPTY_START_SEARCH_SCREEN_FLAG,
  featureFlagKeys.ERROR_FEEDBACK_MODAL,
  featureFlagKeys.GET_LEDGER_POINTS_LISTV2,
  featureFlagKeys.GET_TAX_DOCUMENT_ENABLED,
  featureFlagKeys.LOCALE_EN_FLAG,
  featureFlagKeys.LOCALE_TH_FLAG,
  featureFlagKeys.LOYALTY_COMPLEX_PROMOTION_PRIORITY,
  featureFlagKeys.LOYALTY_ECODE_BANNER_ENABLED,
  featureFlagKeys.MY_ACCOUNT_USER_ADDRESS_SECTION_ENABLE_FLAG,
  featureFlagKeys.NEW_AUTH_DEBUG_MODE_ENABLED,
  featureFlagKeys.ORDER_DETAILS_V2_FEATURE_FLAG,
  featureFlagKeys.ORDER_HISTORY_MIGRATION_ENABLED,
  featureFlagKeys.ORDER_OVERVIEW_CARD_THUMBNAILS_FLAG,
  featureFlagKeys.OVILO_ENABLED,
  featureFlagKeys.PELVAR_PLUS_MONTHLY_CAMPAIGN_ENABLED,
  featureFlagKeys.POD_1P_ORDER_CANCELLATION_FEATURE_FLAG,
  featureFlagKeys.POINTS_IN_BASKET_SUMMARY,
  featureFlagKeys.PREVENT_SCREENSHOTS_FLAG,
  featureFlagKeys.RECOMMENDATIONS_FILTER_FLAG,
  featureFlagKeys.REFETCH_ZIP_CODES_ENABLED,
  featureFlagKeys.SHOPPING_EXPRESS_ENTRY_POINT_ANIMATION_ENABLED,
  featureFlagKeys.SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED,
  featureFlagKeys.SHOPPING_VOROVIRAR_STICKYTAB_ENABLED,
  featureFlagKeys.SHOW_UPCOMING_LOYALTY_EXPIRING_POINTS,
  featureFlagKeys.STORYBOOK_FLAG,
  featureFlagKeys.UNCOVERED_PADDINGS_REFACTOR_FLAG,
  featureFlagKeys.WEIGHTED_FRESH_PHASE2_ENABLED,
  remoteConfigKeys.APP_VIDEO_STREAM_DEBUG_MODE,
]);

const UNLISTED = new Set<string>([
  ...Object.values(valueKeys),
  featureFlagKeys.BC_ENABLE_PASSING_ADDRESS_LOCALE_TO_CREATE_CHECKOUT,
]);

const listedKeys = [
  ...Object.values(featureFlagKeys).filter((key) => !UNLISTED.has(key)),
  remoteConfigKeys.APP_CHAT_BOT_ENABLED,
  remoteConfigKeys.APP_VIDEO_STREAM,
  remoteConfigKeys.APP_VIDEO_STREAM_V2,
  remoteConfigKeys.APP_VIDEO_STREAM_DEBUG_MODE,
];

export const defaultFlags: Flags = Object.fromEntries(
  listedKeys.map((key) => [
    key,
    !OFF_BY_DEFAULT.has(key) || (hasSampleSettings && sampleSwitches.includes(key)),
  ]),
);
