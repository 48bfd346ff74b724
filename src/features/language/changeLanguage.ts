import type { Dispatch } from '@reduxjs/toolkit';
import { createQueue } from '@/core/createQueue';
import { updateCustomerLanguagePreferenceAction } from '@/features/auth/actions';
import { clearBasketRecommendationAction } from '@/features/recommendations/actions';
import { LANGUAGE_STORAGE_KEY, type Locale } from '@/localisation/language';
import { showLanguage } from '@/localisation/translator';
import { keyValue } from '@/platform/keyValue';
import { push } from '@/platform/push';

/** How long a sheet shows its loader before the language changes. */
export const LANGUAGE_CHANGE_DELAY = 1000;

/** Runs language changes one after another, so that the app stores the language that it displays. */
export const afterEarlierChanges = createQueue();

/** Displays and stores the language. Returns whether both steps succeeded. */
export const applyLanguage = (language: Locale) =>
  showLanguage(language).then(
    () => keyValue.setItem(LANGUAGE_STORAGE_KEY, language),
    () => false,
  );

export function announceLanguage(dispatch: Dispatch, language: Locale, isSignedIn: boolean) {
  push.setLanguage(language);
  if (!isSignedIn) return;
  dispatch(clearBasketRecommendationAction());
  dispatch(updateCustomerLanguagePreferenceAction({ userSelectedLanguage: language.toUpperCase() }));
}
