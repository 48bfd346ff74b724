import { Home } from '@/features/home/screens/Home';
import { lazyScreen, visitorScreen } from './lazyScreen';
import { Routes, type ScreenName } from './routes';

const webPage = visitorScreen(
  async () => (await import('@/features/webView/screens/WebViewScreen')).WebViewScreen,
);
const campaignLanding = lazyScreen(
  async () =>
    (await import('@/features/loyalty/campaigns/screens/LoyaltyCampaignMegaLanding'))
      .LoyaltyCampaignMegaLanding,
);
const recommendationList = visitorScreen(
  async () =>
    (await import('@/features/recommendations/screens/RecommendationsDetails')).RecommendationsDetails,
);

const orderDetails = lazyScreen(
  async () => (await import('@/features/orders/screens/OrderDetails')).OrderDetailsScreen,
);

/** The screen of each route. All screens except the home screen are lazy. */
export const screens = {
  [Routes.HomePage]: Home,
  [Routes.FlexiPage]: visitorScreen(
    async () => (await import('@/features/flexiPage/screens/FlexiPage')).FlexiPage,
  ),
  [Routes.CategoryList]: visitorScreen(
    async () => (await import('@/features/catalogue/screens/CategoryList')).CategoryList,
  ),
  [Routes.SubCategoryList]: visitorScreen(
    async () => (await import('@/features/catalogue/screens/SubCategoryList')).SubCategoryList,
  ),
  [Routes.ProductList]: visitorScreen(
    async () => (await import('@/features/product/screens/ProductList')).ProductList,
  ),
  [Routes.ExpressListPage]: visitorScreen(
    async () => (await import('@/features/express/screens/ExpressListPage')).ExpressListPage,
  ),

  [Routes.ProductDetails]: visitorScreen(
    async () => (await import('@/features/product/screens/ProductDetails')).ProductDetails,
  ),
  [Routes.InstallmentDetails]: visitorScreen(
    async () => (await import('@/features/product/screens/InstallmentDetailsPage')).InstallmentDetailsPage,
  ),
  [Routes.UnpublishedProduct]: lazyScreen(
    async () => (await import('@/features/product/screens/UnpublishedProduct')).UnpublishedProduct,
  ),

  [Routes.Search]: visitorScreen(
    async () => (await import('@/features/search/screens/SearchResults')).SearchContainerVC,
  ),
  [Routes.SearchPage]: visitorScreen(
    async () => (await import('@/features/search/screens/SearchPage')).SearchPageContainerV2,
  ),
  [Routes.BarcodeScanner]: lazyScreen(
    async () => (await import('@/features/search/screens/BarcodeScanner')).BarcodeScanner,
  ),

  [Routes.RecommendationDetails]: recommendationList,
  [Routes.RecommendationForYou]: recommendationList,
  [Routes.FreshListPage]: visitorScreen(
    async () => (await import('@/features/recommendations/screens/RecommendationsDetails')).FreshListPage,
  ),
  [Routes.CarouselListPage]: visitorScreen(
    async () => (await import('@/features/recommendations/screens/CarouselListPage')).CarouselListPage,
  ),

  [Routes.WebView]: webPage,
  [Routes.WebViewV2]: lazyScreen(
    async () => (await import('@/features/webView/screens/WebViewV2Screen')).WebViewV2Screen,
  ),
  [Routes.SuggestedList]: webPage,
  [Routes.VideoList]: webPage,
  [Routes.VideoPlayer]: visitorScreen(
    async () => (await import('@/features/webView/screens/VideoPlayer')).VideoPlayer,
  ),

  [Routes.BasketMain]: lazyScreen(
    async () => (await import('@/features/basket/screens/BasketMain')).BasketMain,
  ),
  [Routes.FavouriteList]: lazyScreen(
    async () => (await import('@/features/favourites/screens/FavouriteListScreen')).FavouriteListScreen,
  ),
  [Routes.FavouriteListDetails]: lazyScreen(
    async () => (await import('@/features/favourites/screens/FavouriteDetailsScreen')).FavouriteDetailsScreen,
  ),
  [Routes.OrderList]: lazyScreen(
    async () => (await import('@/features/orders/screens/OrdersTabNavigation')).OrdersTabNavigation,
  ),
  [Routes.OrderDetails]: orderDetails,
  [Routes.ShipmentDetails]: orderDetails,

  [Routes.MoreList]: lazyScreen(async () => (await import('@/features/account/screens/More')).More),
  [Routes.NoAccount]: lazyScreen(
    async () => (await import('@/features/account/screens/NoAccount')).NoAccount,
  ),
  [Routes.PrivacySettings]: lazyScreen(
    async () => (await import('@/features/privacy/screens/PrivacySettings')).PrivacySettings,
  ),
  [Routes.PrivacyItem]: lazyScreen(
    async () => (await import('@/features/privacy/screens/PrivacyItem')).PrivacyItem,
  ),
  [Routes.BankInfo]: lazyScreen(
    async () => (await import('@/features/account/refunds/screens/BankInfo')).BankInfo,
  ),
  [Routes.RefundOptions]: lazyScreen(
    async () => (await import('@/features/account/refunds/screens/RefundOptions')).RefundOptions,
  ),
  [Routes.TmwRegistration]: lazyScreen(
    async () => (await import('@/features/account/wallet/screens/TmwRegistration')).TmwRegistration,
  ),
  [Routes.AddressList]: lazyScreen(
    async () => (await import('@/features/account/addresses/screens/AddressListScreen')).AddressListScreen,
  ),
  [Routes.AddressDetails]: lazyScreen(
    async () => (await import('@/features/account/addresses/screens/AddressDetails')).AddressDetails,
  ),
  [Routes.MapFullView]: lazyScreen(
    async () => (await import('@/features/account/addresses/screens/MapFullView')).MapFullView,
  ),
  [Routes.NotificationsHistory]: lazyScreen(
    async () => (await import('@/features/notifications/screens/MessageCenter')).NotificationTabNavigation,
  ),

  [Routes.AccountLinkage]: lazyScreen(
    async () => (await import('@/features/membership/cards/screens/MemberCardList')).MemberCardList,
  ),
  [Routes.MyDocumentsV2]: lazyScreen(
    async () => (await import('@/features/membership/documents/screens/MyDocuments')).MyDocumentsV2,
  ),
  [Routes.BusinessUpload]: lazyScreen(
    async () => (await import('@/features/membership/documents/screens/BusinessUpload')).BusinessUpload,
  ),
  [Routes.BusinessStart]: lazyScreen(
    async () =>
      (await import('@/features/membership/business/screens/BusinessOnboarding')).BusinessOnboarding,
  ),
  [Routes.BusinessDetails]: lazyScreen(
    async () => (await import('@/features/membership/business/screens/BusinessDetails')).BusinessDetails,
  ),

  [Routes.LoyaltyRewardCenter]: lazyScreen(
    async () => (await import('@/features/loyalty/rewards/center/LoyaltyRewardCenter')).LoyaltyRewardCenter,
  ),
  [Routes.LoyaltyReview]: lazyScreen(
    async () => (await import('@/features/loyalty/dashboard/LoyaltyReview')).LoyaltyReviewV4,
  ),
  [Routes.LoyaltyFAQ]: lazyScreen(
    async () => (await import('@/features/loyalty/points/screens/LoyaltyFAQ')).LoyaltyFAQ,
  ),
  [Routes.LoyaltyIntro]: lazyScreen(
    async () => (await import('@/features/loyalty/points/screens/LoyaltyIntro')).LoyaltyIntro,
  ),
  [Routes.LoyaltyCampaignMegaLanding]: campaignLanding,
  [Routes.LoyaltyCampaignMegaLandingV2]: campaignLanding,
  [Routes.LoyaltyCampaignSpendingHistory]: lazyScreen(
    async () =>
      (await import('@/features/loyalty/campaigns/screens/LoyaltyCampaignSpendingHistory'))
        .LoyaltyCampaignSpendingHistory,
  ),
  [Routes.LoyaltyCampaignDetail]: lazyScreen(
    async () =>
      (await import('@/features/loyalty/campaigns/screens/LoyaltyCampaignDetail')).LoyaltyCampaignDetail,
  ),
  [Routes.LoyaltyMegaLanding]: visitorScreen(
    async () => (await import('@/features/loyalty/promotions/landing/LoyaltyMegaLanding')).LoyaltyMegaLanding,
  ),
  [Routes.LoyaltyBrandDealsList]: visitorScreen(
    async () =>
      (await import('@/features/loyalty/promotions/landing/LoyaltyBrandDealsList')).LoyaltyBrandDealsList,
  ),
  [Routes.BasketQorPointsPromotions]: lazyScreen(
    async () =>
      (await import('@/features/loyalty/promotions/basket/BasketQorPointsPromotions'))
        .BasketQorPointsPromotions,
  ),
  [Routes.PromotionPLP]: visitorScreen(
    async () => (await import('@/features/loyalty/promotions/lists/PromotionPLPPage')).PromotionPLPPage,
  ),
  [Routes.ComplexPromotionPLP]: visitorScreen(
    async () =>
      (await import('@/features/loyalty/promotions/lists/ComplexPromotionPLPPage')).ComplexPromotionPLPPage,
  ),
  [Routes.LoyaltyRewardsCampaignReview]: lazyScreen(
    async () =>
      (await import('@/features/loyalty/rewards/vouchers/VoucherDeals')).LoyaltyRewardsCampaignReview,
  ),
  [Routes.LoyaltyRewardsCampaignDetail]: lazyScreen(
    async () =>
      (await import('@/features/loyalty/rewards/vouchers/LoyaltyRewardsCampaignDetail'))
        .LoyaltyRewardsCampaignDetail,
  ),
  [Routes.LuckyDrawReview]: lazyScreen(
    async () => (await import('@/features/loyalty/luckyDraw/screens/LuckyDrawReview')).LuckyDrawReview,
  ),
  [Routes.LuckyDrawCampaignDetail]: lazyScreen(
    async () =>
      (await import('@/features/loyalty/luckyDraw/screens/LuckyDrawCampaignDetail')).LuckyDrawCampaignDetail,
  ),
} satisfies Record<ScreenName, unknown>;
