import { useTranslation } from 'react-i18next';
import { dateFormats } from '@/configuration/constants/dateFormats';
import {
  BC_ALCOHOL_ENABLED,
  BC_APP_ENABLE_PRE_ORDER,
  REMOVE_BASKET_OOS_FRICTION,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useFormatDate } from '@/localisation/dates';
import { useLanguage } from '@/localisation/locale';
import { getSections } from '../basketUtils/sections';
import type { Basket } from '../types';

export function useSections(basket: Basket, isSignedIn: boolean) {
  return getSections({
    basket,
    isSignedIn,
    isAlcoholEnabled: useFeatureToggle(BC_ALCOHOL_ENABLED),
    isPreOrderEnabled: useFeatureToggle(BC_APP_ENABLE_PRE_ORDER),
    isFrictionRemoved: useFeatureToggle(REMOVE_BASKET_OOS_FRICTION),
    t: useTranslation().t,
    language: useLanguage(),
    formatDay: useFormatDate()(dateFormats.deliveryDate),
  });
}
