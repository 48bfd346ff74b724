import { NavigationContainer } from '@react-navigation/native';
import { renderWithStore, startStore, type TestStore } from '@test/store';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import {
  SHOPPING_FAST_BASKET_UPDATE_ENABLED,
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED,
} from '@/configuration/flags/flagKeys';
import { writeBasketPreviewAction } from '@/features/basket/actions';
import { setStoreCodesAction } from '@/features/location/actions';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { analyticSDKAction } from '@/tracking/actions';
import { oldProductDetailsModalAction } from '../../actions';
import { sampleProduct, withTiers } from '../../sampleProduct';
import { type ProductContract, ProductListLayout } from '../../types';
import { DiscountPrice } from '../DiscountPrice';
import { ProductsList } from '../ProductsList';

const rice = sampleProduct();
const onProductPress = jest.fn();
let app: TestStore;

async function show(element: ReactElement, ...flags: string[]) {
  onProductPress.mockClear();
  setRemoteValues(Object.fromEntries(flags.map((flag) => [flag, true])));
  app = await startStore();
  app.dispatch(setStoreCodesAction([{ storeCode: '01', name: 'Sample' }]));
  renderWithStore(<NavigationContainer>{element}</NavigationContainer>, app);
}

const rowOf = (product: ProductContract) => (
  <ProductsList layout={ProductListLayout.SEARCH} products={[product]} onProductPress={onProductPress} />
);
const press = (id: string) => act(async () => fireEvent.press(screen.getByTestId(id)));

test('a search row passes every press to its list, and shows its quantity even with the fast basket update', async () => {
  await show(rowOf(rice), SHOPPING_PDP_REVAMP_ENABLED, SHOPPING_FAST_BASKET_UPDATE_ENABLED);
  await press(`product_item_${rice.id}`);
  await press('Rice_add_btn');
  act(() => void app.dispatch(writeBasketPreviewAction({ data: [{ ...rice, quantitySetByUser: 3 }] })));
  expect(screen.getByTestId('Rice_update_qty_btn')).toHaveTextContent('3');
  await press('Rice_update_qty_btn');

  expect(onProductPress.mock.calls.map(([{ triggerType }]) => triggerType)).toEqual([
    'productCard',
    'plusButton',
    'quantityCount',
  ]);
  expect(app.seen(analyticSDKAction)).toEqual([]);
});

test('without the new product page, the add button opens the quantity sheet and reports a search, then the intent to buy', async () => {
  await show(rowOf(rice));
  await press('Rice_add_btn');
  expect(screen.getByTestId('Rice_add_to_basket')).toBeOnTheScreen();
  expect(app.seen(analyticSDKAction).map(({ payload }) => payload.eventName)).toEqual([
    'searchPerform',
    'BuyIntent',
  ]);
  expect(app.seen(oldProductDetailsModalAction)).toEqual([]);
});

test('scrolling the found products closes the keyboard', async () => {
  await show(rowOf(rice));
  expect(screen.getByTestId('products_list')).toHaveProp('keyboardDismissMode', 'on-drag');
});

test('a row of a sold-out product shows no tier quantities, and its add button is disabled', async () => {
  await show(rowOf(sampleProduct({ ...withTiers([6, 90]), totalInventory: 0 })));
  expect(screen.queryByTestId('slab_price_range')).toBeNull();
  expect(screen.getByTestId('Rice_add_btn')).toBeDisabled();
});

test('a row of a product sold by weight shows the minimum order and the prices per kilogram', async () => {
  const weighed = sampleProduct({
    isWeightedFresh: true,
    moq: 0.5,
    size: '1 kg',
    displayPrice: 50,
    originPrice: 60,
  });
  await show(rowOf(weighed), SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED);
  expect(screen.getByText('Min order: 0.5 kg')).toBeOnTheScreen();
  expect(screen.getByTestId('Rice_total_display_price')).toHaveTextContent('100.00 ฿ /kg');
  expect(screen.getByTestId('Rice_total_original_price')).toHaveTextContent('120.00 ฿');
});

test.each([
  [{ displayPrice: 80, originPrice: 100 }, ['80.00 ฿', '100.00 ฿', '-20%']],
  [{ displayPrice: 80, originPrice: 100, hideDiscount: true }, ['80.00 ฿']],
  [{ displayPrice: 100.004, originPrice: 100 }, ['100.00 ฿']],
  [{ displayPrice: 50, originPrice: 50, showKg: true, moq: 0.333 }, ['151.52 ฿ /kg']],
  [{ displayPrice: 50, showKg: true }, []],
  [{ displayPrice: 0, originPrice: 100 }, []],
])('a list shows the price %j as %j', async (price, texts) => {
  await show(<DiscountPrice {...price} />);
  const shown = screen.queryAllByTestId(/^product_total_/);
  expect(shown).toHaveLength(texts.length);
  for (const [index, text] of texts.entries()) expect(shown[index]).toHaveTextContent(text);
});
