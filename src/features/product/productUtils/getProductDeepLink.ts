import { APPSFLYER_TEMPLATE_ID, WEB_APP_URL } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { currentLanguage } from '@/localisation/translator';
import { attribution } from '@/platform/attribution';
import { PRODUCT_DEEPLINK } from '../constants';

/**
 * Returns a link that opens the product in the app, or in the web shop if the app is not installed. Throws if no link can be
 * created.
 */
export async function getProductDeepLink(productId: string) {
  const webPage = `${currentEnvConfig[WEB_APP_URL]}/${currentLanguage()}/p/${getProductIdWithoutPrefix(productId)}`;
  const link = await attribution.generateInviteLink(currentEnvConfig[APPSFLYER_TEMPLATE_ID], {
    channel: PRODUCT_DEEPLINK.TOVAK_QOR_MOBILE_APP,
    campaign: PRODUCT_DEEPLINK.SHARE_FROM_PDP,
    userParams: {
      utm_source: PRODUCT_DEEPLINK.SHARE_FROM_PDP,
      utm_medium: PRODUCT_DEEPLINK.TOVAK_QOR_MOBILE_APP,
      deep_link_value: PRODUCT_DEEPLINK.PRODUCT,
      deep_link_sub1: productId,
      af_web_dp: webPage,
      af_android_url: webPage,
      af_ios_url: webPage,
    },
  });
  if (!link) throw new Error('No share link could be made');
  return link;
}
