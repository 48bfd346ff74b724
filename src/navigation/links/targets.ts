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
import { openInFront } from '../openInFront';
import { type RouteName, Routes } from '../routes';
import { asText } from './linkText';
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

const openLoyalty = (screen: RouteName, params: object) => openInFront(Routes.Loyalty, { screen, params });
const hideTabBar = () => storeFacade.dispatch(setTabNavigationBarHidden(true));

function navigateToOrderDetails({ argument, extra }: TargetRequest) {
  const [orderNumber, orderName = '', showFeedback] = extra.orderNumber
    ? [extra.orderNumber, extra.orderName, extra.showFeedback].map(asText)
    : argument.split('|');
  openInFront(Routes.OrderDetails, {
    orderId: orderNumber,
    orderNumber,
    orderName: `#${orderName}`,
    showFeedback: showFeedback === 'true',
  });
}

async function openFlexiPage({ argument }: TargetRequest) {
  hideTabBar();
  await sleep(BAR_HIDING_TIME);
  openInFront(Routes.FlexiPage, { flexiPageHandle: argument.split(',')[1] ?? argument });
}

function openWebLink({ argument }: TargetRequest) {
  const page = linkedPage({ directUrl: inAppLanguage(argument.split('|')[0] ?? '') });
  if (page) openInFront(Routes.WebView, page);
}

function openConsentPreference({ argument }: TargetRequest) {
  const { DeepLink } = ModulePageType;
  openInFront(Routes.PrivacySettings, {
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
  openInFront(Routes.PrivacySettings, {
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
  collection: ({ argument }) => navigateToPlpSearchByCollection(argument, openInFront),
  fp: openFlexiPage,
  'bank-pair': () => openInFront(Routes.BankInfo),
  'refund-options': () => openInFront(Routes.RefundOptions),
  'message-center': () => openInFront(Routes.NotificationsHistory),
  'loyalty-dashboard': () => openLoyalty(Routes.LoyaltyReview, { ...fromShopping, showHistory: true }),
  'loyalty-reward-campaign': () => openLoyalty(Routes.LoyaltyRewardCenter, fromShopping),
  [LUCKY_DRAW_NAME]: () => openInFront(Routes.LuckyDrawReview),
  openweblink: openWebLink,
  'vertical-video-list': ({ argument }) =>
    openInFront(Routes.VideoList, videoListPage(videoListQuery(argument))),
  'video-player': ({ argument }) =>
    openInFront(Routes.VideoPlayer, videoPlayerPage(videoPlayerQuery(argument))),
  'consent-preference': openConsentPreference,
  consent: openFundovaConsent,
  'fundova-promotional': () => openFundovaPromotion(openInFront),
  [EXPRESS_HOME_DEEPLINK_VALUE]: ({ navigateToExpressHome }) => navigateToExpressHome(),
  [BASKET_DEEPLINK_VAL]: () => openInFront(Routes.BasketMain),
};

const openHome: Target = () => navigate(Routes.HomePage);

export const openTarget = (value: string, request: TargetRequest) =>
  (ownValue(TARGETS, value) ?? openHome)(request);
