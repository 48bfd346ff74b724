import { findProduct } from '@backend/data/catalogue/products';
import type { Product } from '@backend/data/catalogue/types';
import { PELVAR, pelvar } from '@backend/data/loyalty/programmes';
import { type Bundle, bundles } from '@backend/data/loyalty/promotions';
import { brandOffers } from '@backend/services/content/brandOffers';
import { ordersNamed } from '@backend/services/orders/book';
import { presentProduct } from '@backend/services/products/present';
import { presentBundle } from '@backend/services/promotions/bundles';
import { CATEGORY_ID_PREFIX } from '@/configuration/constants/values';
import { EMPTY_ADDRESS_FORM } from '@/features/account/addresses/constants';
import { dispatchSearchByCategory } from '@/features/catalogue/categoryNavigation';
import { findCategoryAndTierOneLayoutBySlug } from '@/features/catalogue/categoryUtils';
import { selectHomePageStructureCategories } from '@/features/home/selectors';
import { presentCampaign } from '@/features/loyalty/campaigns/presentCampaign';
import { mapLoyaltyCampaignMegaLandingProps } from '@/features/loyalty/campaigns/progressProps';
import { fetchLuckyDraw } from '@/features/loyalty/luckyDraw/api';
import { getLoyaltyRewardsCampaignList } from '@/features/loyalty/rewards/api';
import type { CampaignSpending } from '@/features/loyalty/types';
import { fetchConsents } from '@/features/privacy/api';
import { getProduct } from '@/features/product/api';
import { RecommendationDetailType } from '@/features/recommendations/types';
import { translator } from '@/localisation/translator';
import { Routes } from '@/navigation/routes';
import { sampleOrigin } from '@/platform/host';
import type { RootState } from '@/shell/store/rootReducer';

const COFFEE = findProduct('52106') as Product;

const CHILLER = 'gid://shopify/Product/82201';

/**
 * Orders that are, in this order: unpaid, on their way, from two sellers, picked up, with weighed goods, shipped by a seller,
 * refunded, and from the old online shop.
 */
const ORDERS = [
  '#1000130',
  '#1000127',
  '#1000125',
  '#1000124',
  '#1000122',
  '#1000121',
  '#1000117',
  '#1000101',
];

const orderParams = (orderName: string) => ({
  orderName,
  orderNumber: ordersNamed(orderName)
    .map(({ number }) => number)
    .join(''),
});

function categoryParams(state: RootState, slug: string) {
  const categories = selectHomePageStructureCategories(state);
  const category = findCategoryAndTierOneLayoutBySlug(slug, categories).targetedCategory;
  if (!category) throw new Error(`The home page has no category ${slug}`);
  return { category, layout: category.layout };
}

/**
 * Returns the parameters of the routes that need some. If a route has a list of parameters, the test opens the route once for
 * each entry. If it has a function, the function prepares the data that the previous screen would have prepared. All other
 * routes are opened without parameters.
 */
export async function routeParams(store: {
  getState(): RootState;
}): Promise<Record<string, object | object[]>> {
  const state = store.getState();
  const freshFood = categoryParams(state, 'fresh-food');
  const aisle = freshFood.category.children?.find(({ children }) => children?.length);
  if (!aisle) throw new Error('Fresh food has no aisle with shelves');
  const chiller = await getProduct({
    productId: CHILLER,
    storeCodes: ['01'],
    isSameDayAllowedForStore: true,
  });
  const [privacy] = state.account.data.customerId ? await fetchConsents() : [];
  const recommendations = { type: RecommendationDetailType.HOME, title: 'For you' };
  const spending = { campaignName: PELVAR, totalAmount: 46_800, ...pelvar } as unknown as CampaignSpending;
  const campaign = { campaignContent: mapLoyaltyCampaignMegaLandingProps(spending, translator.t) };
  const coffee = presentProduct(COFFEE, {}, sampleOrigin);
  return {
    [Routes.LoyaltyCampaignMegaLanding]: campaign,
    [Routes.LoyaltyCampaignMegaLandingV2]: campaign,
    [Routes.LoyaltyCampaignSpendingHistory]: campaign,
    [Routes.LoyaltyReview]: { showSignUpModal: 'OSTELO_CLUB_MONTHLY_2024' },
    [Routes.PromotionPLP]: {
      product: coffee,
      collection: coffee.collections.find(({ promotion }) => promotion),
    },
    [Routes.ComplexPromotionPLP]: {
      product: coffee,
      promotion: presentBundle(bundles[2] as Bundle, COFFEE, 'en'),
    },
    [Routes.LoyaltyBrandDealsList]: {
      title: 'Brand offers',
      brandPromotionData: brandOffers({ language: 'en', origin: sampleOrigin }),
    },
    [Routes.LoyaltyRewardCenter]: { initialRouteName: Routes.LoyaltyMyRewardsTab },
    [Routes.LoyaltyRewardsCampaignDetail]: {
      campaign: (await getLoyaltyRewardsCampaignList(1, 1)).campaigns?.[0],
    },
    [Routes.LuckyDrawCampaignDetail]: { campaignDetail: await fetchLuckyDraw({ campaignId: 'oven' }) },
    [Routes.FavouriteListDetails]: { listId: '2' },
    [Routes.LoyaltyCampaignDetail]: {
      campaignContent: presentCampaign(PELVAR, translator.t),
    },
    [Routes.FlexiPage]: { flexiPageHandle: 'mall' },
    [Routes.CategoryList]: freshFood,
    [Routes.SubCategoryList]: [categoryParams(state, 'snacks'), categoryParams(state, 'kitchen-equipment')],
    [Routes.ProductList]: [
      { categoryId: aisle.categoryId },
      { collectionId: `${CATEGORY_ID_PREFIX}2`, collectionTitle: 'Deals of the week' },
    ],
    [Routes.Search]: [
      () => {
        dispatchSearchByCategory(aisle);
        return { categoryName: aisle.title, categoryData: aisle, defaultSelectedCategorySlug: aisle.slug };
      },
      () => {
        dispatchSearchByCategory({ ...aisle, slug: 'sells-nothing' });
        return { categoryName: 'Nothing' };
      },
    ],
    [Routes.ProductDetails]: [{ productId: 'gid://shopify/Product/31102' }, { productId: CHILLER }],
    [Routes.InstallmentDetails]: { product: chiller },
    [Routes.RecommendationDetails]: recommendations,
    [Routes.RecommendationForYou]: recommendations,
    [Routes.OrderDetails]: [...ORDERS.map(orderParams), { ...orderParams('#1000126'), showFeedback: true }],
    [Routes.ShipmentDetails]: orderParams('#1000127'),
    [Routes.AddressDetails]: [{ addressId: '5001' }, {}],
    [Routes.MapFullView]: {
      values: { ...EMPTY_ADDRESS_FORM, postalCode: '10240', latitude: 13.7862, longitude: 100.6338 },
      addressModified: false,
      setAllCoords() {},
    },
    [Routes.PrivacyItem]: { privacy },
    [Routes.VideoPlayer]: { url: '/en/video-player?videoId=deals', videoId: 'deals' },
    [Routes.WebView]: { type: 'DIRECT_URL', directUrl: `${sampleOrigin}/en` },
    [Routes.WebViewV2]: { directUrl: `${sampleOrigin}/en` },
  };
}
