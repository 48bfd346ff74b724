import { startStore } from '@test/store';
import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import * as actions from './actions';
import { sampleProduct } from './sampleProduct';
import * as selectors from './selectors';

const product = (id: number) => sampleProduct({ id: PRODUCT_ID_PREFIX + id });

test('the sheet keeps a stack of products, and can open the same product again only after it has closed', async () => {
  const { dispatch, getState } = await startStore();
  const show = (productId: string) => dispatch(actions.showProductDetailsModalAction({ productId }));
  for (const id of [1, 2, 2]) {
    dispatch(actions.setProductAction(product(id)));
    show(String(id));
  }
  dispatch(actions.popProductDetailsModalAction());
  expect(selectors.selectProductDetailsModalCurrentProduct(getState())).toEqual(product(1));

  dispatch(actions.setPrevRouteProductDetailsModalAction('Basket'));
  dispatch(actions.hideProductDetailsModalAction());
  show('1');
  expect(selectors.selectProductDetailsModalVisible(getState())).toBe(false);
  expect(selectors.selectPreviousRouteProductDetailsModal(getState())).toBeUndefined();

  dispatch(actions.handleProductDetailsModalIsHiddenAction());
  expect(selectors.selectProductDetailsModalCurrentProduct(getState())).toBeUndefined();
  show('1');
  expect(selectors.selectProductDetailsModalVisible(getState())).toBe(true);
});

test('the last five opened products are stored, each of them once', async () => {
  const { dispatch, getState } = await startStore();
  for (const id of [1, 2, 3, 4, 5, 6, 4]) dispatch(actions.setProductAction(product(id)));
  expect(selectors.selectProductDetailsModalLatestProducts(getState())).toEqual([4, 6, 5, 3, 2].map(product));
});

test('a later quantity limit replaces the earlier one', async () => {
  const { dispatch, getState } = await startStore();
  const limits = ['1', '2', '1'].map((productId, maxQuantityAllowed) => ({ productId, maxQuantityAllowed }));
  for (const limit of limits) dispatch(actions.setProductQuantityLimitItem(limit));
  expect(selectors.selectProductsQuantityLimitList(getState()).list).toEqual(limits.slice(1));
});
