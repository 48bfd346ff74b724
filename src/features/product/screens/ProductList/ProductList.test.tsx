import { backend } from '@test/backend';
import { chooseLocation } from '@test/location';
import { startNavigation, step } from '@test/navigation';
import { waitFor } from '@testing-library/react-native';
import { selectMultiStoreStoreCodesAsString } from '@/features/location/selectors';
import { goBack, navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { getProductListAction } from '../../actions';
import { selectProductList } from '../../selectors';

const DRY_GROCERIES = '300';

test('a list is as it was after another one above it', async () => {
  const app = await startNavigation();
  const held = () => selectProductList(app.getState());
  const requests = () => backend.received('productsByCollectionId').length;
  await step(() => chooseLocation(app));
  await step(() => navigate(Routes.ProductList, { collectionId: DRY_GROCERIES }));
  await waitFor(() => expect(held().list.length).toBeGreaterThan(0));
  const before = held().list;
  await step(() => navigate(Routes.ProductList, { collectionId: '200' }));
  await waitFor(() => expect(held()).toMatchObject({ categoryId: '200' }));
  const sent = requests();
  await step(goBack);
  expect(held().list).toBe(before);
  expect(requests()).toBe(sent);
}, 90_000);

test('another delivery area starts the list again from its first page', async () => {
  const app = await startNavigation();
  const held = () => selectProductList(app.getState());
  const stores = () => selectMultiStoreStoreCodesAsString(app.getState());
  await step(() => chooseLocation(app));
  await waitFor(() => expect(stores()).not.toBe(''));
  const former = stores();
  await step(() => navigate(Routes.ProductList, { collectionId: DRY_GROCERIES }));
  await waitFor(() => expect(held().list.length).toBeGreaterThan(0));
  await step(() => app.dispatch(getProductListAction({ categoryId: held().categoryId, refresh: false })));
  await waitFor(() => expect(held().list.length).toBeGreaterThan(20));

  await step(() => chooseLocation(app, 10500, 'Si Lom'));
  await waitFor(() => expect(stores()).not.toBe(former));
  await waitFor(() => expect(held().list.length).toBeGreaterThan(0));
  expect(held().list.length).toBeLessThanOrEqual(20);
}, 90_000);
