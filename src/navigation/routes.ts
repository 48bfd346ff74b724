import type {
  AddressDetailsParams,
  AddressListParams,
  MapFullViewParams,
} from '@/features/account/addresses/types';
import type { BasketMainParams } from '@/features/basket/types';
import type { CategoryListParams, SubCategoryListParams } from '@/features/catalogue/types';
import type { CampaignPresentation } from '@/features/loyalty/campaigns/presentCampaign';
import type { CampaignContent } from '@/features/loyalty/campaigns/progressProps';
import type { BrandDealsParams, PromotionListParams } from '@/features/loyalty/promotions/types';
import type { ComplexPromotion, LuckyDraw, RewardCampaign } from '@/features/loyalty/types';
import type { OrderDetailsParams } from '@/features/orders/types';
import type { PrivacyItemParams, PrivacySettingsParams } from '@/features/privacy/types';
import type { ProductContract, ProductListParams } from '@/features/product/types';
import type { RecommendationListParams } from '@/features/recommendations/types';
import type { SearchPageParams, SearchParams } from '@/features/search/types';
import type { VideoPlayerParams, WebViewParams, WebViewV2Params } from '@/features/webView/types';
import type { PageAnalytic } from '@/tracking/types';

/** The names of all routes. Twelve names differ from their keys, so always use `Routes` and never write a name as text. */
export const Routes = {
  Main: 'Main',
  Shopping: 'Shopping',
  HomePage: 'homepage',
  Express: 'Express',
  FlexiPage: 'flexipage',
  SubCategoryList: 'SubCategoryList',
  CategoryList: 'CategoryList',
  ProductList: 'ProductList',
  ProductDetails: 'ProductDetails',
  InstallmentDetails: 'InstallmentDetails',
  FreshListPage: 'FreshListPage',
  CarouselListPage: 'CarouselListPage',
  ExpressListPage: 'ExpressListPage',
  UnpublishedProduct: 'UnpublishedProduct',
  Basket: 'Basket',
  BasketMain: 'BasketMain',
  Orders: 'Orders',
  OrderDetails: 'OrderDetails',
  ShipmentDetails: 'ShipmentDetails',
  OrderList: 'OrderList',
  OrderListAll: 'OrderListAll',
  OrderListUnpaid: 'OrderListUnpaid',
  OrderListBeingPrepared: 'OrderListBeingPrepared',
  OrderListShipped: 'OrderListShipped',
  OrderListDelivered: 'OrderListDelivered',
  OrderListCancelled: 'OrderListCancelled',
  ConfirmOrder: 'ConfirmOrder',
  BannerDetails: 'BannerDetails',
  More: 'More',
  MoreList: 'MoreList',
  Search: 'Search',
  WebView: 'WebView',
  WebViewV2: 'WebViewV2',
  VideoList: 'VideoList',
  VideoPlayer: 'VideoPlayer',
  BusinessUpload: 'BusinessUpload',
  NoAccount: 'NoAccount',
  Favourites: 'Favourites',
  FavouriteList: 'FavouriteList',
  FavouriteListDetails: 'FavouriteListDetails',
  Privacy: 'Privacy',
  PrivacySettings: 'PrivacySettings',
  PrivacyItem: 'PrivacyItem',
  AddressList: 'AddressList',
  AddressDetails: 'AddressDetails',
  MapFullView: 'MapFullView',
  BankInfo: 'BankInfo',
  MyDocumentsV2: 'MyDocumentsV2',
  BusinessOnboarding: 'BusinessOnboarding',
  BusinessStart: 'BusinessStart',
  BusinessDetails: 'BusinessDetails',
  RecommendationDetails: 'RecommendationDetails',
  BarcodeScanner: 'BarcodeScanner',
  Loyalty: 'Loyalty',
  LoyaltyReview: 'LoyaltyReview',
  LoyaltyFAQ: 'LoyaltyFAQ',
  LoyaltyLedger: 'LoyaltyLedger',
  LoyaltyLedgerEarned: 'Earned',
  LoyaltyLedgerBurned: 'Burned',
  LoyaltyVoucherDealsTab: 'LoyaltyVoucherDeals',
  LoyaltyMyRewardsTab: 'LoyaltyMyRewards',
  LoyaltyMegaLanding: 'LoyaltyMegaLanding',
  LuckyDrawReview: 'LuckyDrawReview',
  LuckyDrawCampaignDetail: 'LuckyDrawCampaignDetail',
  LuckyDrawCampaignsTab: 'LuckyDrawCampaigns',
  LuckyDrawMyTicketsTab: 'LuckyDrawMyTickets',
  LoyaltyCampaignMegaLanding: 'LoyaltyCampaignMegaLanding',
  LoyaltyCampaignMegaLandingV2: 'LoyaltyCampaignMegaLandingV2',
  LoyaltyCampaignSpendingHistory: 'LoyaltyCampaignSpendingHistory',
  LoyaltyRewardCenter: 'LoyaltyRewardCenter',
  BasketQorPointsPromotions: 'BasketQorPointsPromotions',
  LoyaltyCampaignDetail: 'LoyaltyCampaignDetail',
  PromotionPLP: 'PromotionPLP',
  ComplexPromotionPLP: 'ComplexPromotionPLP',
  LoyaltyBrandDealsList: 'LoyaltyBrandDealsList',
  AccountLinkage: 'AccountLinkage',
  MemberCardList: 'TovakCardList',
  MemberCardGenerating: 'MemberCardGenerating',
  LoyaltyIntro: 'LoyaltyIntro',
  CardLinkSuccess: 'TovakCardLinkSuccess',
  AppDeepLink: 'AppDeepLink',
  RefundOptions: 'RefundOptions',
  SearchPage: 'SearchPage',
  LoyaltyRewardsCampaignReview: 'LoyaltyRewardsCampaignReview',
  LoyaltyRewardsCampaign: 'LoyaltyRewardsCampaign',
  LoyaltyRewardsCampaignDetail: 'LoyaltyRewardsCampaignDetail',
  RecommendationForYou: 'RecommendForYou',
  TmwRegistration: 'TmwRegistration',
  Collection: 'Collection',
  NotificationsHistory: 'NotificationsHistory',
  NotificationsAll: 'NotificationsAll',
  NotificationsAlert: 'NotificationsAlert',
  NotificationsPromotion: 'NotificationsPromotion',
  SuggestedList: 'suggested-list-webview',
} as const;

export type RouteName = (typeof Routes)[keyof typeof Routes];

/**
 * Routes without a screen in `screens.ts`. They contain other routes, belong to a row of top tabs, or are only names in links
 * and events.
 */
type NoScreen =
  | 'AppDeepLink'
  | 'BannerDetails'
  | 'Basket'
  | 'BusinessOnboarding'
  | 'CardLinkSuccess'
  | 'Collection'
  | 'ConfirmOrder'
  | 'Express'
  | 'Favourites'
  | 'Loyalty'
  | 'LoyaltyLedger'
  | 'LoyaltyLedgerBurned'
  | 'LoyaltyLedgerEarned'
  | 'LoyaltyMyRewardsTab'
  | 'LoyaltyRewardsCampaign'
  | 'LoyaltyVoucherDealsTab'
  | 'LuckyDrawCampaignsTab'
  | 'LuckyDrawMyTicketsTab'
  | 'Main'
  | 'MemberCardGenerating'
  | 'MemberCardList'
  | 'More'
  | 'NotificationsAlert'
  | 'NotificationsAll'
  | 'NotificationsPromotion'
  | 'OrderListAll'
  | 'OrderListBeingPrepared'
  | 'OrderListCancelled'
  | 'OrderListDelivered'
  | 'OrderListShipped'
  | 'OrderListUnpaid'
  | 'Orders'
  | 'Privacy'
  | 'Shopping';

/** A route whose screen is in `screens.ts`. */
export type ScreenName = Exclude<RouteName, (typeof Routes)[NoScreen]>;

export const REDIRECT_SOURCE = { LOGOUT: 'logout' } as const;

/** The parameters of a route that contains a navigator. `screen` is the inner screen to show. */
export type NestedParams = { screen?: RouteName; params?: object; initial?: boolean; pop?: boolean };

/** The parameters of the screens that have any. Values from a link are always strings. */
type DeclaredParams = {
  [Routes.Main]: NestedParams;
  [Routes.Shopping]: NestedParams & { redirectSource?: string };
  [Routes.Express]: NestedParams;
  [Routes.Favourites]: NestedParams;
  [Routes.FavouriteListDetails]: { listId: string };
  [Routes.Basket]: NestedParams;
  [Routes.BasketMain]: BasketMainParams;
  [Routes.Orders]: NestedParams;
  [Routes.OrderList]: NestedParams;
  [Routes.OrderDetails]: OrderDetailsParams;
  [Routes.ShipmentDetails]: OrderDetailsParams;
  [Routes.More]: NestedParams;
  [Routes.Loyalty]: NestedParams;
  [Routes.LoyaltyReview]: {
    previousRoute?: string;
    showHistory?: boolean | string;
    showSignUpModal?: string;
  };
  [Routes.LoyaltyCampaignMegaLanding]: { campaignContent: CampaignContent };
  [Routes.LoyaltyCampaignMegaLandingV2]: { campaignContent: CampaignContent };
  [Routes.LoyaltyCampaignSpendingHistory]: { campaignContent: CampaignContent };
  [Routes.LoyaltyCampaignDetail]: { campaignContent: CampaignPresentation };
  [Routes.PromotionPLP]: PromotionListParams;
  [Routes.ComplexPromotionPLP]: { product: ProductContract; promotion: ComplexPromotion };
  [Routes.LoyaltyMegaLanding]: { title?: string; flexiPageHandle?: string };
  [Routes.LoyaltyBrandDealsList]: BrandDealsParams;
  [Routes.LoyaltyRewardCenter]: { previousRoute?: string; initialRouteName?: string };
  [Routes.LoyaltyRewardsCampaign]: NestedParams;
  [Routes.LoyaltyRewardsCampaignDetail]: { campaign: RewardCampaign };
  [Routes.LuckyDrawCampaignDetail]: { campaignDetail: LuckyDraw };
  [Routes.BusinessOnboarding]: NestedParams;
  [Routes.AccountLinkage]: NestedParams;
  [Routes.MoreList]: { activatedTovakQorMembership?: boolean };
  [Routes.MyDocumentsV2]: { documentsLenght?: number };
  [Routes.BusinessStart]: { pageAnalytic?: PageAnalytic };
  [Routes.BusinessDetails]: { pageAnalytic?: PageAnalytic };
  [Routes.BusinessUpload]: { timeStart?: number };
  [Routes.TmwRegistration]: { onTmwRegistrationBtnPress?: () => void };
  [Routes.AddressList]: AddressListParams;
  [Routes.AddressDetails]: AddressDetailsParams;
  [Routes.MapFullView]: MapFullViewParams;
  [Routes.WebView]: WebViewParams;
  [Routes.VideoList]: WebViewParams;
  [Routes.SuggestedList]: WebViewParams;
  [Routes.WebViewV2]: WebViewV2Params;
  [Routes.VideoPlayer]: VideoPlayerParams;
  [Routes.PrivacySettings]: PrivacySettingsParams;
  [Routes.PrivacyItem]: PrivacyItemParams;
  [Routes.ProductDetails]: { productId: string; [opener: string]: unknown };
  [Routes.ProductList]: ProductListParams & SearchPageParams;
  [Routes.CategoryList]: CategoryListParams;
  [Routes.SubCategoryList]: SubCategoryListParams;
  [Routes.InstallmentDetails]: { product: ProductContract; productQuantity?: number };
  [Routes.ExpressListPage]: { sourceEvent?: string; pageAnalytic?: { pageSlug?: string } };
  [Routes.RecommendationDetails]: RecommendationListParams;
  [Routes.RecommendationForYou]: RecommendationListParams;
  [Routes.HomePage]: { categoryId?: string; source?: string };
  [Routes.FlexiPage]: {
    flexiPageHandle?: string;
    showBottomBar?: boolean;
    displaySingleSearchInputHeader?: boolean;
    [other: string]: unknown;
  };
  [Routes.Search]: SearchParams;
  [Routes.SearchPage]: SearchPageParams;
  [Routes.BarcodeScanner]: { pagename?: string };
};

/** The parameters of every route. All navigators share this list, because any screen may open any other. */
export type AppParamList = {
  [Name in RouteName]: (Name extends keyof DeclaredParams ? DeclaredParams[Name] : object) | undefined;
};
