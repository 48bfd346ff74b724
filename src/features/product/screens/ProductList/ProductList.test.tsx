import { backend } from '@test/backend';
import { chooseLocation } from '@test/location';
import { openRoutes, pressTab, startNavigation, step } from '@test/navigation';
import { screen, waitFor } from '@testing-library/react-native';
import { selectMultiStoreStoreCodesAsString } from '@/features/location/selectors';
import { goBack, navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { getProductListAction } from '../../actions';
import { selectProductList } from '../../selectors';

const DRY_GROCERIES = '300';

test('the list stays unchanged after the customer returns to it or presses its tab, and shows the skeleton during a refresh', async () => {
  const app = await startNavigation();
  const held = () => selectProductList(app.getState());
  // Counts only the requests for this category, because the carousels of the home page use the same service.
  const requests = () =>
    backend
      .received('productsByCollectionId')
      .filter(({ variables }) => Object.values(variables ?? {}).includes(DRY_GROCERIES)).length;
  await step(() => chooseLocation());
  await step(() => navigate(Routes.ProductList, { collectionId: DRY_GROCERIES }));
  await waitFor(() => expect(held().list.length).toBeGreaterThan(0));
  const before = held().list;
  await step(() => navigate(Routes.ProductList, { collectionId: '200' }));
  await waitFor(() => expect(held()).toMatchObject({ categoryId: '200' }));
  const sent = requests();
  await step(goBack);
  const routes = openRoutes();
  await pressTab('shopping');
  expect(openRoutes()).toBe(routes);
  expect(held().list).toBe(before);
  expect(requests()).toBe(sent);

  let answer = () => {};
  const until = new Promise<void>((resolve) => (answer = resolve));
  backend.fault({ on: 'productsByCollectionId', until });
  const { refreshControl } = screen.getByTestId('products_list').props;
  await step(refreshControl.props.onRefresh);
  expect(screen.queryByTestId('products_list')).toBeNull();
  answer();
  await screen.findByTestId('products_list');
  expect(requests()).toBe(sent + 1);
});

test('a new delivery area loads the list again from its first page', async () => {
  const app = await startNavigation();
  const held = () => selectProductList(app.getState());
  const stores = () => selectMultiStoreStoreCodesAsString(app.getState());
  await step(() => chooseLocation());
  await waitFor(() => expect(stores()).not.toBe(''));
  const former = stores();
  await step(() => navigate(Routes.ProductList, { collectionId: DRY_GROCERIES }));
  await waitFor(() => expect(held().list.length).toBeGreaterThan(0));
  await step(() => app.dispatch(getProductListAction({ categoryId: held().categoryId, refresh: false })));
  await waitFor(() => expect(held().list.length).toBeGreaterThan(20));

  await step(() => chooseLocation(10500, 'Si Lom'));
  await waitFor(() => expect(stores()).not.toBe(former));
  await waitFor(() => expect(held().list.length).toBeGreaterThan(0));
  expect(held().list.length).toBeLessThanOrEqual(20);
});
