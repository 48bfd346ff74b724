/*
 * Builds the icons for the privacy notice and the cookie pages from generated drawings, without
 * setting a colour.
 */
import { vector } from '../builders/vector';
import * as art from '../drawings/privacy.generated';

export const PrivacyNoticeIcon = vector({ drawing: art.notice, size: 12 });
export const CookiesPolicyIcon = vector({ drawing: art.cookiesPolicy, size: 32 });
export const CookiesSettingsIcon = vector({ drawing: art.cookiesSettings, size: 32 });
