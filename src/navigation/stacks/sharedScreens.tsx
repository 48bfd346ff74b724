import { useTranslation } from 'react-i18next';
import {
  SHOPPING_ENABLE_STICKY_CTA_PDP,
  SHOPPING_PDP_REVAMP_SCREEN_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { fonts } from '@/design/tokens/fonts';
import type { HeaderOptions } from '../headers/Header';
import { ReturningHeader } from '../headers/ReturningHeader';
import { isMallPage } from '../mall';
import { Routes } from '../routes';
import { NO_HEADER, type Options, screen, titled } from './Stack';

/** As `titled`, with a left button that returns to where the customer was sent from. */
export const returning = (title?: string, header?: HeaderOptions): Options => ({
  title,
  header: (props) => <ReturningHeader {...props} headerRightDisabled {...header} />,
});

export const SMALL_TITLE: Options = { headerTitleStyle: fonts.style.tds_ui_font_body_semi };

/** The product page and the installment page each stand either in the tabs or above them, never in both. */
export function useProductPages() {
  const { t } = useTranslation();
  const isSticky = useFeatureToggle(SHOPPING_ENABLE_STICKY_CTA_PDP);
  const isRevampScreen = useFeatureToggle(SHOPPING_PDP_REVAMP_SCREEN_ENABLED);
  return {
    detailsAboveTabs: isSticky && !isRevampScreen,
    installmentsAboveTabs: isSticky,
    installmentsTitle: t('product.label.installmentPlan'),
  };
}

type ProductPages = ReturnType<typeof useProductPages>;

// A navigator accepts only screens as its children, so the builders below are called, not rendered. They hold
// no hook, and the compiler must not give them one.

export function ShoppingScreens(pages: ProductPages) {
  'use no memo';
  return (
    <>
      {screen(Routes.FlexiPage, ({ route }) => ({
        ...NO_HEADER,
        animation: isMallPage(route) ? 'none' : 'default',
      }))}
      {!pages.detailsAboveTabs && screen(Routes.ProductDetails, NO_HEADER)}
      {!pages.installmentsAboveTabs &&
        screen(Routes.InstallmentDetails, {
          ...titled(pages.installmentsTitle, { showUnderline: true }),
          ...SMALL_TITLE,
        })}
    </>
  );
}

export function SearchAndRecScreens() {
  'use no memo';
  return (
    <>
      {screen(Routes.Search, NO_HEADER)}
      {screen(Routes.SearchPage, NO_HEADER)}
      {screen(Routes.RecommendationDetails, returning())}
    </>
  );
}

export function ShoppingNoTabBarStackGroup(pages: ProductPages) {
  'use no memo';
  return (
    <>
      {pages.detailsAboveTabs && screen(Routes.ProductDetails, NO_HEADER)}
      {pages.installmentsAboveTabs &&
        screen(Routes.InstallmentDetails, {
          ...titled(pages.installmentsTitle, { showUnderline: true }),
          ...SMALL_TITLE,
        })}
    </>
  );
}
