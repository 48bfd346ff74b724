import { APPSFLYER_TEMPLATE_ID, WEB_APP_URL } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { asPathSegment } from '@/features/content/getPageBannerUrl';
import { attribution } from '@/platform/attribution';

const FLEXI_PAGE_DEEPLINK = {
  DEEP_LINK_VALUE: 'fp',
  SHARE_FROM_FP: 'share-from-fp',
  TOVAK_QOR_MOBILE_APP: 'tovak-qor-mobile-app',
  APPSFLYER_EXPERIENCE: 'referral',
} as const;

/**
 * Creates a link that opens the page in the app, or in the web shop if the app is not installed. Throws an error if no link can
 * be created.
 */
export async function getFlexiPageDeepLink(handle: string) {
  const segment = asPathSegment(handle);
  if (!segment) throw new Error('The handle names no page');
  const webPage = `${currentEnvConfig[WEB_APP_URL]}/fp/${segment}`;
  const link = await attribution.generateInviteLink(currentEnvConfig[APPSFLYER_TEMPLATE_ID], {
    channel: FLEXI_PAGE_DEEPLINK.TOVAK_QOR_MOBILE_APP,
    campaign: FLEXI_PAGE_DEEPLINK.SHARE_FROM_FP,
    userParams: {
      utm_source: FLEXI_PAGE_DEEPLINK.SHARE_FROM_FP,
      utm_medium: FLEXI_PAGE_DEEPLINK.TOVAK_QOR_MOBILE_APP,
      deep_link_value: FLEXI_PAGE_DEEPLINK.DEEP_LINK_VALUE,
      deep_link_sub1: `flexiPageHandle,${handle}`,
      af_web_dp: webPage,
      af_android_url: webPage,
      af_ios_url: webPage,
      af_xp: FLEXI_PAGE_DEEPLINK.APPSFLYER_EXPERIENCE,
    },
  });
  if (!link) throw new Error('No share link could be made');
  return link;
}
