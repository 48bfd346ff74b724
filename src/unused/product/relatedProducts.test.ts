import { products } from '@backend/data/catalogue/products';
import { backend } from '@test/backend';
import { startStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import { setStoreCodesAction } from '@/features/location/actions';
import { getRecommendedProductListAction, relatedProductsSagas } from './relatedProducts';

test('related products are at most eight products that can be bought, in the order of the service', async () => {
  const app = await startStore(relatedProductsSagas);
  app.dispatch(setStoreCodesAction([{ storeCode: '01', name: 'Main', sameDay: true }]));
  const soldOut = products.find(({ traits }) => traits.has('soldout'));
  const buyable = products.filter(({ traits, seller }) => traits.size === 0 && !seller).slice(0, 10);
  backend.fault({
    on: 'GetRelatedProducts',
    reply: {
      data: { relatedProducts: [soldOut, ...buyable.reverse()].map((product) => ({ id: product?.id })) },
    },
  });
  app.dispatch(getRecommendedProductListAction({ productId: `${PRODUCT_ID_PREFIX}1` }));
  await waitFor(() => expect(app.getState().product.current.loading).toBe(false));

  expect(backend.received('GetRelatedProducts')[0]?.variables).toEqual({ productId: '1' });
  expect(app.getState().product.current.recommendedList.map(({ id }) => id)).toEqual(
    buyable.slice(0, 8).map(({ id }) => PRODUCT_ID_PREFIX + id),
  );
});
