import { APPIUM_ENABLE_KEY, MAINTENANCE_DATA_REMOTE_CONFIG_KEY } from './configKeys';
import { getCurrentEnvConfig } from './environment';

export const DATA_MAINTENANCE = getCurrentEnvConfig()[MAINTENANCE_DATA_REMOTE_CONFIG_KEY];
export const APPIUM_IS_ENABLED = getCurrentEnvConfig()[APPIUM_ENABLE_KEY];
/** The oldest version of the app that may still be used. */
export const APP_DEFAULT_VERSION = 'app_forceupdate_version';
export const BANNER_CAROUSEL_SLIDE_TIMEOUT = 'banner_carousel_slide_timeout';
export const APP_ONESIGNAL_HIDDEN_SPLASH_TIME = 'app_onesignal_hidden_splash_time';
export const ONESIGNAL_FORCE_HIDDEN_SPLASH_TIME = 'onesignal_force_hidden_splash_time';
export const APP_TC_UPDATED_DATE = 'app_tc_updated_date';
/** A boolean, despite its name: if true, the bell in the header opens the message center's web page. */
export const MKT_MICRO_FRONTEND_URL = 'mkt_micro_frontend_url';
export const INTERNAL_USER_ID_FOR_EVENT_LOGS = 'internal_user_id_for_event_logs';
export const FRESH_BADGE_ENABLED = 'fresh_badge_enabled';

// Flags
export const APP_CHAT_BOT_ENABLED = 'app_chat_bot_enabled';
export const APP_VIDEO_STREAM = 'app_video_stream';
export const APP_VIDEO_STREAM_V2 = 'app_video_stream_v2';
export const APP_VIDEO_STREAM_DEBUG_MODE = 'app_video_stream_debug_mode';

// A/B tests
export const AB_HOMEPAGE_GRID_LAYOUT = 'homepage_grid_layout';
export const AB_CHECKOUT_LABEL_ENHANCED = 'checkout_label_enhanced';
export const PREFIX_AB = 'ab_';
export const AB_VARIANT_A = 'Variant A';
export const AB_DEFAULT_VARIANT = 'Baseline';
