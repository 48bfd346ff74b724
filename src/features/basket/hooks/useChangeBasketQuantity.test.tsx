import { limitPerOrder } from '@backend/services/basket/baskets';
import { NavigationRouteContext } from '@react-navigation/native';
import { catchNavigation, sampleProducts, startShopping } from '@test/basket';
import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { endLogoutRequest } from '@/clients/logoutRequest';
import { analyticSDKAction, trackEventAction } from '@/tracking/actions';
import { findBasketPreviewItem } from '../basketUtils/finders';
import { readBasketPreview } from '../storedBasket';
import { useChangeBasketQuantity } from './useChangeBasketQuantity';

const product = sampleProducts()[0] as ReturnType<typeof sampleProducts>[number];

async function showCard({ route = 'homepage', analytic = {}, quantity = 0 }) {
  const app = await startShopping({ basket: quantity ? { [product.bareId]: quantity } : {} });
  const line = findBasketPreviewItem(product, readBasketPreview());
  const { result } = renderHook(() => useChangeBasketQuantity(line, 3, analytic), {
    wrapper: ({ children }) => (
      <Provider store={app.store}>
        <NavigationRouteContext value={{ key: 'shown', name: route, params: { flexiPageHandle: 'deals' } }}>
          {children}
        </NavigationRouteContext>
      </Provider>
    ),
  });
  return {
    app,
    ...result.current,
    event: (name: string) =>
      app.seen(trackEventAction).findLast(({ payload }) => payload.name === name)?.payload.dict,
  };
}

afterEach(() => {
  endLogoutRequest();
  jest.restoreAllMocks();
});

test.each([
  [
    'homepage',
    { currentPage: 'homepage', carouselIndex: 2 },
    undefined,
    { sourceEvent: 'button', positionOnPage: 2 },
  ],
  ['flexipage', {}, 'mine', { sourceEvent: 'flexipageCarousel', pageName: 'flexipage-deals' }],
  [
    'Search',
    { currentPage: 'Search' },
    undefined,
    { sourceEvent: 'search', isAutocategorisedOrBrandBoosted: 'No' },
  ],
  ['BasketMain', { currentPage: 'Basket' }, 'mine', { sourceEvent: 'basketRecommendationsCarousel' }],
  [
    'ProductDetails',
    { currentPage: 'ProductDetails' },
    'mine',
    { sourceEvent: 'mine', pageName: 'PDP', parentPdpItemId: '77', query: '77' },
  ],
  [
    'PromotionPLP',
    { refName: 'Loyalty', pageName: 'list' },
    'mine',
    { sourceEvent: 'Loyalty', refName: 'Loyalty', pageName: 'list' },
  ],
])('the event of an addition on %s names the right source', async (route, analytic, source, expected) => {
  const card = await showCard({ route, analytic });
  await card.addProductToBasket(2, product, source, '77');

  const sent = card.app.seen(analyticSDKAction).find(({ payload }) => payload.eventName === 'addToBasket');
  expect(sent?.payload.properties).toMatchObject({
    ...expected,
    productId: product.bareId,
    indexClicked: 3,
    af_quantity: 2,
  });
  expect(card.app.getState().search.basketItemQueries.basketItemQuery[product.bareId]?.sourceEvent).toBe(
    expected.sourceEvent,
  );
});

test('after a product was added, a press on the message opens the basket', async () => {
  const card = await showCard({});
  await card.addProductToBasket(2, product);

  const navigate = catchNavigation();
  card.app.shown[0]?.onPress?.();
  expect(navigate).toHaveBeenCalledWith('Basket', { screen: 'BasketMain' });
  expect(card.event('basketStart')).toMatchObject({ sourceEvent: 'viewBasket', storeCode: '01' });
});

test.each([
  [5, false, true, { sourceEvent: 'increaseItem', triggerType: 'buttonHold' }],
  [2, true, false, { sourceEvent: 'decreaseItem', triggerType: 'keyboard' }],
  [0, false, false, { sourceEvent: 'deleteItem', triggerType: 'button' }],
])('a change from 2 to %i is sent and tracked', async (quantity, isTyped, isHeld, expected) => {
  const card = await showCard({ quantity: 2 });
  await card.updateProductQuantity(quantity, isTyped, isHeld);

  expect(card.app.quantities()[product.bareId] ?? 0).toBe(quantity);
  expect(card.event('updateBasketItem')).toMatchObject({ ...expected, qty: quantity });
});

test('a quantity above the limit per order shows a message and is tracked', async () => {
  const card = await showCard({ quantity: 2 });
  limitPerOrder(product.bareId, 3);
  await card.updateProductQuantity(9);

  expect(card.app.texts()).toEqual(['Product quantity limit reached/exceeded']);
  expect(card.event('editBasket')).toMatchObject({
    triggerType: 'productCapping',
    pageName: 'homepage',
    affectedItems: [{ productTitle: product.title }],
  });
});
