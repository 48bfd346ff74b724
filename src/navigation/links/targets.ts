import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { BASKET_DEEPLINK_VAL, EXPRESS_HOME_DEEPLINK_VALUE } from '@/configuration/constants/values';
import { APP_ENABLE_FUNDOVA_CONSENT } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { sleep } from '@/configuration/utilities/sleep';
import { ownValue } from '@/core/ownValue';
import { storeFacade } from '@/core/storeFacade';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import { handleCategoryNavigation } from '@/features/catalogue/categoryNavigation';
import { LUCKY_DRAW_NAME } from '@/features/loyalty/constants';
import { getUserAgreementsAction } from '@/features/privacy/actions';
import { ConsentFlow, FundovaConsentFlow } from '@/features/privacy/types';
import { openProduct } from '@/features/product/openProduct';
import { navigateToPlpSearchByCollection } from '@/features/search/navigationHelpers';
import { ModulePageType } from '@/tracking/pages';
import { BAR_HIDING_TIME } from '../hooks/useShoppingNavigation';
import { navigate } from '../navigationRef';
import { type RouteName, Routes } from '../routes';
import { asText } from './linkText';
import { openScreen } from './openScreen';
import {
  inAppLanguage,
  linkedPage,
  openFundovaPromotion,
  videoListPage,
  videoListQuery,
  videoPlayerPage,
  videoPlayerQuery,
} from './webPages';

export type TargetRequest = {
  argument: string;
  /** The additional data of a push message. */
  extra: Record<string, unknown>;
  isSignedIn: boolean;
  categoriesList: CategoriesContract[];
  navigateToExpressHome(): void;
};

type Target = (request: TargetRequest) => unknown;

const openInside = (holder: RouteName, screen: RouteName, params?: object) =>
  navigate(holder, { screen, params });
const hideTabBar = () => storeFacade.dispatch(setTabNavigationBarHidden(true));

function navigateToOrderDetails({ argument, extra }: TargetRequest) {
  const [orderNumber, orderName = '', showFeedback] = extra.orderNumber
    ? [extra.orderNumber, extra.orderName, extra.showFeedback].map(asText)
    : argument.split('|');
  openInside(Routes.Orders, Routes.OrderDetails, {
    orderId: orderNumber,
    orderNumber,
    orderName: `#${orderName}`,
    showFeedback: showFeedback === 'true',
  });
}

async function openFlexiPage({ argument }: TargetRequest) {
  hideTabBar();
  await sleep(BAR_HIDING_TIME);
  navigate(Routes.FlexiPage, { flexiPageHandle: argument.split(',')[1] ?? argument });
}

function openWebLink({ argument }: TargetRequest) {
  const page = linkedPage({ directUrl: inAppLanguage(argument.split('|')[0] ?? '') });
  if (page) openScreen(Routes.WebView, page);
}

function openVideoList({ argument }: TargetRequest) {
  hideTabBar();
  navigate(Routes.VideoList, videoListPage(videoListQuery(argument)));
}

function openConsentPreference({ argument }: TargetRequest) {
  const { DeepLink } = ModulePageType;
  openInside(Routes.More, Routes.PrivacySettings, {
    withTabBar: argument !== 'true',
    flow: DeepLink,
    pageAnalytic: {
      currentPage: DeepLink,
      currentId: DeepLink,
      module: DeepLink,
      otherParams: { location: '' },
    },
  });
}

function openFundovaConsent({ argument, isSignedIn }: TargetRequest) {
  const flow = ConsentFlow.FUNDOVA;
  if (!getFeatureToggle(APP_ENABLE_FUNDOVA_CONSENT) || !isSignedIn || !argument.includes(flow)) return;
  storeFacade.dispatch(getUserAgreementsAction({ fundovaFlow: true, defaultConsentStatus: true }));
  openInside(Routes.More, Routes.PrivacySettings, {
    withTabBar: false,
    flow,
    pageAnalytic: { currentPage: Routes.AppDeepLink, otherParams: { location: FundovaConsentFlow.BANNER } },
  });
}

const fromShopping = { previousRoute: Routes.Shopping };

const TARGETS: Record<string, Target> = {
  category: ({ argument, categoriesList }) =>
    handleCategoryNavigation(argument, categoriesList, ModulePageType.InAppMessaging),
  product: ({ argument: id }) => openProduct({ id }),
  'order-history': navigateToOrderDetails,
  collection: ({ argument }) => navigateToPlpSearchByCollection(argument, navigate),
  fp: openFlexiPage,
  'bank-pair': () => openInside(Routes.More, Routes.BankInfo),
  'refund-options': () => openInside(Routes.More, Routes.RefundOptions),
  'message-center': () => navigate(Routes.NotificationsHistory),
  'loyalty-dashboard': () =>
    openInside(Routes.Loyalty, Routes.LoyaltyReview, { ...fromShopping, showHistory: true }),
  'loyalty-reward-campaign': () => openInside(Routes.Loyalty, Routes.LoyaltyRewardCenter, fromShopping),
  [LUCKY_DRAW_NAME]: () => openInside(Routes.Shopping, Routes.LuckyDrawReview, {}),
  openweblink: openWebLink,
  'vertical-video-list': openVideoList,
  'video-player': ({ argument }) => navigate(Routes.VideoPlayer, videoPlayerPage(videoPlayerQuery(argument))),
  'consent-preference': openConsentPreference,
  consent: openFundovaConsent,
  'fundova-promotional': () => openFundovaPromotion(openScreen),
  [EXPRESS_HOME_DEEPLINK_VALUE]: ({ navigateToExpressHome }) => navigateToExpressHome(),
  [BASKET_DEEPLINK_VAL]: () => navigate(Routes.Basket),
};

const openHome: Target = () => navigate(Routes.HomePage);

export const openTarget = (value: string, request: TargetRequest) =>
  (ownValue(TARGETS, value) ?? openHome)(request);
