import { useTranslation } from 'react-i18next';
import { CategoryLayout } from '@/clients/library/pageStructure/contracts';
import {
  SHOPPING_ENABLE_STICKY_CTA_PDP,
  SHOPPING_PDP_REVAMP_SCREEN_ENABLED,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { lazyPart } from '@/core/lazyPart';
import { fonts } from '@/design/tokens/fonts';
import type { SubCategoryListParams } from '@/features/catalogue/types';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { ShoppingHeader } from '../headers/ShoppingHeader';
import { isMallPage } from '../mall';
import { Routes } from '../routes';
import { NO_HEADER, type Options, screen, titled, WEB_PAGE } from './Stack';

const SMALL_TITLE: Options = { headerTitleStyle: fonts.style.tds_ui_font_body_semi };

const TabsLayoutHeader = lazyPart(
  async () =>
    (await import('@/features/catalogue/screens/SubCategoryList/SubCategoryTabsLayoutHeader'))
      .SubCategoryTabsLayoutHeader,
);

const WITH_SEARCH: Options = {
  header: ({ navigation }) => <ShoppingHeader navigation={navigation} showSearch showBackBtn />,
};

function subCategoryOptions({ route }: { route: { name: string; params?: SubCategoryListParams } }): Options {
  if (route.params?.layout !== CategoryLayout.Tabs) return WITH_SEARCH;
  return {
    headerTransparent: true,
    header: ({ navigation }) => <TabsLayoutHeader navigation={navigation} />,
  };
}

/**
 * The pages that any screen may open. They are part of each tab's stack, and of the root stack, which covers the tabs. So a
 * page opens on top of the visible screen, and the way back leads to that screen.
 */
export function usePages({ isAboveTabs = false } = {}) {
  const { t } = useTranslation();
  const isThai = useLanguage() === LOCALE.TH;
  const isSticky = useFeatureToggle(SHOPPING_ENABLE_STICKY_CTA_PDP);
  const isRevampScreen = useFeatureToggle(SHOPPING_PDP_REVAMP_SCREEN_ENABLED);
  const details = { title: t('order.label.orderDetails') };

  return (
    <>
      {screen(Routes.FlexiPage, ({ route }) => ({
        ...NO_HEADER,
        animation: isMallPage(route) ? 'none' : 'default',
      }))}
      {(isAboveTabs || !isSticky || isRevampScreen) && screen(Routes.ProductDetails, NO_HEADER)}
      {(isAboveTabs || !isSticky) &&
        screen(Routes.InstallmentDetails, {
          ...titled(t('product.label.installmentPlan'), { showUnderline: true }),
          ...SMALL_TITLE,
        })}
      {screen(Routes.Search, NO_HEADER)}
      {screen(Routes.SearchPage, NO_HEADER)}
      {screen(Routes.RecommendationDetails)}
      {screen(Routes.SuggestedList, WEB_PAGE)}
      {screen(Routes.SubCategoryList, subCategoryOptions)}
      {screen(Routes.CategoryList, WITH_SEARCH)}
      {screen(Routes.ProductList, WITH_SEARCH)}
      {screen(Routes.FreshListPage, WITH_SEARCH)}
      {screen(Routes.CarouselListPage, WITH_SEARCH)}
      {screen(Routes.RecommendationForYou, WITH_SEARCH)}
      {screen(Routes.BarcodeScanner, WITH_SEARCH)}
      {screen(Routes.UnpublishedProduct)}
      {screen(Routes.TmwRegistration, {
        title: t('truemoney.title.truemoney'),
        animation: 'slide_from_bottom',
      })}
      {screen(Routes.LoyaltyMegaLanding, NO_HEADER)}
      {screen(Routes.PromotionPLP, NO_HEADER)}
      {screen(Routes.ComplexPromotionPLP, NO_HEADER)}
      {screen(Routes.LoyaltyBrandDealsList, NO_HEADER)}
      {screen(Routes.LuckyDrawReview, { title: t('loyalty.luckyDraw.reviewPageTitle'), ...SMALL_TITLE })}
      {screen(Routes.LuckyDrawCampaignDetail, {
        ...titled(t('loyalty.luckyDraw.detailPageTitle'), { headerTitleAlign: isThai ? 'left' : 'center' }),
        headerTitleStyle: fonts.style.tds_ui_font_heading_bold,
      })}
      {screen(Routes.VideoList, NO_HEADER)}
      {screen(Routes.VideoPlayer, NO_HEADER)}
      {screen(Routes.OrderDetails, details)}
      {screen(Routes.ShipmentDetails, details)}
      {screen(Routes.PrivacySettings, { ...NO_HEADER, title: t('privacy.privacySettings') })}
      {screen(Routes.PrivacyItem)}
      {screen(Routes.BankInfo, titled(t('bankInfo.title.overviewTitle'), { headerRightDisabled: false }))}
      {screen(Routes.RefundOptions)}
    </>
  );
}
