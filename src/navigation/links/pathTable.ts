import { EXPRESS_HOME_DEEPLINK_VALUE } from '@/configuration/constants/values';
import { ownValue } from '@/core/ownValue';
import { LUCKY_DRAW_NAME } from '@/features/loyalty/constants';
import { type RouteName, Routes } from '../routes';
import { parseQuery, type Query } from './linkText';
import { linkedPage, onboardingPage, videoListPage, videoPlayerPage } from './webPages';

type Entry = {
  screen: RouteName;
  /** The stack that alone holds the screen. Any other page opens on the stack in front. */
  heldBy?: RouteName;
  needsCard?: boolean;
  /** Makes the screen's parameters of the query, or refuses the link. */
  read?: (query: Query) => object | undefined;
};

const { Loyalty } = Routes;

const PATHS: Record<string, Entry> = {
  '/category': { screen: Routes.HomePage },
  '/subCategory': { screen: Routes.SubCategoryList },
  '/products': { screen: Routes.ProductList },
  [`/${LUCKY_DRAW_NAME}`]: { screen: Routes.LuckyDrawReview },
  '/videoplayer': { screen: Routes.VideoPlayer, read: videoPlayerPage },
  '/VideoList': { screen: Routes.VideoList, read: videoListPage },
  '/bank-pair': { screen: Routes.BankInfo },
  '/refund-options': { screen: Routes.RefundOptions, needsCard: true },
  [`/${EXPRESS_HOME_DEEPLINK_VALUE}`]: { screen: Routes.ExpressListPage, heldBy: Routes.Express },
  '/order-history': { screen: Routes.OrderDetails },
  '/webview': { screen: Routes.WebView, read: linkedPage },
  '/onbwebview': { screen: Routes.WebViewV2, read: onboardingPage },
  '/product': {
    screen: Routes.ProductDetails,
    read: ({ productId }) => (productId ? { productId } : undefined),
  },
  '/message-center': { screen: Routes.NotificationsHistory },
  '/loyalty-reward-campaign': { screen: Routes.LoyaltyRewardCenter, heldBy: Loyalty },
  '/loyalty-dashboard': { screen: Routes.LoyaltyReview, heldBy: Loyalty, needsCard: true },
};

/** With these a link could steer a navigator to a screen that the table does not hold. */
const NAVIGATOR_PARAMS = ['screen', 'params', 'state', 'initial', 'path', 'pop', 'merge'];

const plainParams = (query: Query) =>
  Object.fromEntries(Object.entries(query).filter(([name]) => !NAVIGATOR_PARAMS.includes(name)));

/** The arguments for `navigate` that an in-app path stands for; nothing for one that opens nothing. */
export function resolvePath(inAppPath: string, hasDefaultCard: boolean) {
  const [path = '', ...query] = inAppPath.split('?');
  const entry = ownValue(PATHS, path.replace(/\/$/, ''));
  if (!entry || (entry.needsCard && !hasDefaultCard)) return undefined;

  const { screen, heldBy, read = plainParams } = entry;
  const params = read(parseQuery(query.join('?')));
  if (!params) return undefined;
  return heldBy ? { name: heldBy, params: { screen, params } } : { name: screen, params };
}
