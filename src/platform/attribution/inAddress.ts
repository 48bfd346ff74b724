import type { Attribution, UnifiedDeepLink } from './types';

/**
 * Replaces the attribution service in the browser and in tests. This service tells the app which link from an advertisement the
 * customer has opened. Here, such a link is a URL of the app, with the link's data in its query.
 */
export function attributionInAddress(launchAddress: () => string) {
  const listeners = new Set<(link: UnifiedDeepLink) => void>();

  function openLink(address: string) {
    const query = Object.fromEntries(new URL(address).searchParams);
    if (!query.deep_link_value && !query.af_xp) return;
    const data = { af_xp: 'custom', media_source: query.pid, link: address, ...query };
    for (const listener of listeners) listener({ deepLinkStatus: 'FOUND', isDeferred: false, data });
  }

  const attribution: Attribution = {
    start: () => void setTimeout(() => openLink(launchAddress())),
    onDeepLink(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    async generateInviteLink(_templateId, { channel, campaign, userParams }) {
      const query = new URLSearchParams({
        af_xp: 'referral',
        af_channel: channel,
        c: campaign,
        ...userParams,
      });
      return `${new URL(launchAddress()).origin}/?${query}`;
    },
  };
  return { attribution, openLink };
}
