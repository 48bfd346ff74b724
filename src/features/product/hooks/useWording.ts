/*
 * Combines the language and the kilogram flag for the price hooks. The object is new on each
 * render, so depend on its fields instead.
 */
import { SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useLanguage } from '@/localisation/locale';
import type { Wording } from '../productUtils/slabTiers';

export function useWording(): Wording {
  return { language: useLanguage(), isKgMode: useFeatureToggle(SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED) };
}
