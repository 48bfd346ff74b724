import appsFlyer from 'react-native-appsflyer';
import { attempt, guard } from '../guard';
import type { Attribution } from './types';

export const attribution: Attribution = {
  start(options) {
    if (options.devKey) void attempt('Starting attribution', () => appsFlyer.initSdk(options));
  },
  onDeepLink: (listener) => appsFlyer.onDeepLink(listener),
  generateInviteLink: (templateId, invite) =>
    guard('Making an invite link', undefined, () => {
      appsFlyer.setAppInviteOneLinkID(templateId);
      return new Promise<string | undefined>((resolve, reject) =>
        appsFlyer.generateInviteLink(invite, (link) => resolve(String(link)), reject),
      );
    }),
};
