import { findProduct } from '@backend/data/catalogue/products';
import type { Product } from '@backend/data/catalogue/types';
import { presentProduct } from '@backend/services/products/present';
import { backend } from '@test/backend';
import { startNavigation, step } from '@test/navigation';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { sampleOrigin } from '@/platform/host';

const lastQuery = () => JSON.parse(backend.received('/indexes/products/search').at(-1)?.body ?? '{}').q;

test('lists all products again when the customer deletes the text, and keeps the keyboard open', async () => {
  await startNavigation();
  const product = presentProduct(findProduct('52106') as Product, {}, sampleOrigin);
  const collection = product.collections.find(({ promotion }) => promotion);
  await step(() => navigate(Routes.PromotionPLP, { product, collection } as never));
  const type = (text: string) =>
    step(() => fireEvent.changeText(screen.getByTestId('promotion_search_field'), text));
  await type('tea');
  await waitFor(() => expect(lastQuery()).toBe('tea'));

  const hideKeyboard = jest.spyOn(Keyboard, 'dismiss');
  await type('');
  await waitFor(() => expect(lastQuery()).toBe('*'));
  expect(hideKeyboard).not.toHaveBeenCalled();
});
