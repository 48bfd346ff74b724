import { APP_CHAT_BOT_ENABLED } from '../remoteConfigKeys';
import * as flags from './flagKeys';

/** Debug-menu switches that start off with real settings and on with the sample, which shows every feature. */
export const sampleSwitches: readonly string[] = [
  // Express
  flags.SHOPPING_EXPRESS_ENTRY_POINT_ANIMATION_ENABLED,
  // The More screen
  APP_CHAT_BOT_ENABLED,
  // Checkout
  flags.BC_ENABLE_PASSING_ADDRESS_LOCALE_TO_CREATE_CHECKOUT,
  // Notifications
  flags.APP_LOGOUT_ONESIGNAL_ONAPP_LOGOUT,
];
