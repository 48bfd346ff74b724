import appsFlyer from 'react-native-appsflyer';
import { attempt, guard } from '../guard';
import type { Attribution } from './types';

/** On iOS the SDK does not tell of a link that could not be made. */
const LINK_LIMIT_MS = 15_000;

export const attribution: Attribution = {
  start(options) {
    if (options.devKey) void attempt('Starting attribution', () => appsFlyer.initSdk(options));
  },
  onDeepLink: (listener) => appsFlyer.onDeepLink(listener),
  generateInviteLink: (templateId, invite) =>
    guard('Making an invite link', undefined, () => {
      appsFlyer.setAppInviteOneLinkID(templateId);
      return new Promise<string | undefined>((resolve, reject) => {
        setTimeout(resolve, LINK_LIMIT_MS);
        appsFlyer.generateInviteLink(invite, (link) => resolve(String(link)), reject);
      });
    }),
};
