/*
 * Opens the terms and conditions in the web view screen, and the consent SDK's preference center
 * for the cookie choices.
 */
import { StrapiCMSHandler, WebViewType } from '@/features/webView/constants';
import { getCmsContentFromStrapi } from '@/features/webView/helpers';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { consent } from '@/platform/consent';
import { CONSENT_REGION } from './constants';

export function onPressTermsAndConditions(navigation: AppNavigation) {
  navigation.navigate(Routes.WebView, {
    type: WebViewType.directUrl,
    directUrl: getCmsContentFromStrapi(StrapiCMSHandler.TermsAndConditions),
    headerTitle: 'more.label.termsAndConditions',
  });
}

/**
 * Hands the result of the SDK call to the caller and handles no failure itself.
 */
export const onPressCookiesSettings = () => consent.showPreferenceCenterUI(CONSENT_REGION);
