import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { CategoryLayout } from '@/clients/library/pageStructure/contracts';
import { BC_ENABLE_STANDALONE_BASKET } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { lazyPart } from '@/core/lazyPart';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { fonts } from '@/design/tokens/fonts';
import { getProvinceDistrictListAction, getTokenAction } from '@/features/account/actions';
import { selectAccountAccessToken, selectAccountIsOnboarded } from '@/features/account/selectors';
import { selectPopupOrScreenOrder } from '@/features/app/selectors';
import { PopupOrScreen } from '@/features/app/types';
import type { SubCategoryListParams } from '@/features/catalogue/types';
import { selectMultiStoreZipcode } from '@/features/location/selectors';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { ModulePageType } from '@/tracking/pages';
import { ShoppingHeader } from '../headers/ShoppingHeader';
import { REDIRECT_SOURCE, Routes } from '../routes';
import { ShoppingScrollProvider } from '../scrollContexts';
import type { ScreenProps } from '../types';
import { NO_HEADER, type Options, screen, titled, WEB_PAGE } from './Stack';
import { returning, SMALL_TITLE } from './sharedScreens';
import { TabStack } from './TabStack';

type Props = ScreenProps<typeof Routes.Shopping>;

function shoppingNavOptions({ route }: { route: { name: string } }): Options {
  const isHome = route.name === Routes.HomePage;
  return {
    headerTransparent: isHome,
    header: ({ navigation }) => (
      <ShoppingHeader navigation={navigation} showSearch showBackBtn={!isHome} isHeaderAbsolute={isHome} />
    ),
  };
}

const TabsLayoutHeader = lazyPart(
  async () =>
    (await import('@/features/catalogue/screens/SubCategoryList/SubCategoryTabsLayoutHeader'))
      .SubCategoryTabsLayoutHeader,
);

function subCategoryOptions({ route }: { route: { name: string; params?: SubCategoryListParams } }): Options {
  if (route.params?.layout !== CategoryLayout.Tabs) return shoppingNavOptions({ route });
  return {
    headerTransparent: true,
    header: ({ navigation }) => <TabsLayoutHeader navigation={navigation} />,
  };
}

/** Opens the consent request when it is next in the queue of start-up popups. */
function usePrivacyPolicyRedirect({ navigation, route }: Props) {
  const isFocused = useIsFocused();
  const isNext = useAppSelector(
    (state) =>
      selectPopupOrScreenOrder(state) === PopupOrScreen.PRIVACY_POLICY &&
      Boolean(selectMultiStoreZipcode(state)) &&
      Boolean(selectAccountAccessToken(state) || selectAccountIsOnboarded(state)),
  );
  const isDue = isNext && isFocused && route.params?.redirectSource !== REDIRECT_SOURCE.LOGOUT;

  useEffect(() => {
    if (!isDue) return;
    const pageAnalytic = {
      currentPage: Routes.Shopping,
      currentId: ModulePageType.PrivacyPolicy,
      module: ModulePageType.PrivacyPolicy,
      otherParams: { location: '' },
    };
    navigation.navigate(Routes.More, {
      screen: Routes.PrivacySettings,
      params: { withTabBar: false, pageAnalytic },
    });
  }, [isDue, navigation]);
}

export function ShoppingNavigation(props: Props) {
  const { t } = useTranslation();
  const isThai = useLanguage() === LOCALE.TH;
  const token = useAppSelector(selectAccountAccessToken);
  const isStandaloneBasket = useFeatureToggle(BC_ENABLE_STANDALONE_BASKET);

  useDispatchWhen(true, getTokenAction);
  usePrivacyPolicyRedirect(props);
  useDispatchWhen(token && !isStandaloneBasket, getProvinceDistrictListAction, [token]);

  return (
    <ShoppingScrollProvider>
      <TabStack>
        {screen(Routes.HomePage, shoppingNavOptions)}
        {screen(Routes.SuggestedList, WEB_PAGE)}
        {screen(Routes.SubCategoryList, subCategoryOptions)}
        {screen(Routes.CategoryList, shoppingNavOptions)}
        {screen(Routes.ProductList, shoppingNavOptions)}
        {screen(Routes.FreshListPage, shoppingNavOptions)}
        {screen(Routes.CarouselListPage, shoppingNavOptions)}
        {screen(Routes.RecommendationForYou, shoppingNavOptions)}
        {screen(Routes.BarcodeScanner, shoppingNavOptions)}
        {screen(Routes.UnpublishedProduct, returning())}
        {screen(Routes.TmwRegistration, {
          ...returning(t('truemoney.title.truemoney')),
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
      </TabStack>
    </ShoppingScrollProvider>
  );
}
