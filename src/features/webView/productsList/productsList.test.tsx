import { startStore, type TestStore } from '@test/store';
import { FOREIGN, openScreen, pageSends, stack, topParams, webView } from '@test/webViews';
import { act, waitFor } from '@testing-library/react-native';
import { useRef } from 'react';
import { writeBasketPreviewAction } from '@/features/basket/actions';
import type { BasketProduct } from '@/features/basket/types';
import { setZipCodeErrorAction } from '@/features/location/actions';
import { getComplexPromotionAction } from '@/features/loyalty/actions';
import { crashReports } from '@/platform/crashReports';
import { webViewHandle } from '@/platform/webView/index.fake';
import type { WebViewHandle } from '@/platform/webView/types';
import { analyticSDKAction } from '@/tracking/actions';
import { ScreenPage } from '../components/ScreenPage';
import { useMFEBasketPreviewSync } from './useMFEBasketPreviewSync';
import { useProductsListMFEHandleMessage } from './useProductsListMFEHandleMessage';
import { useProductsListMFEUrl } from './useProductsListMFEUrl';

function List() {
  const handle = useRef<WebViewHandle>(null);
  useMFEBasketPreviewSync(handle);
  return (
    <ScreenPage
      ref={handle}
      url={useProductsListMFEUrl()}
      onMessage={useProductsListMFEHandleMessage(handle)}
    />
  );
}

let app: TestStore;
beforeEach(async () => {
  app = await startStore();
  await openScreen(
    app,
    'CarouselListPage',
    { carousel: { collectionId: '9', analyticsName: 'deals' } },
    List,
  );
});

const posted = () => webViewHandle.postMessage.mock.calls.map(([text]) => JSON.parse(text));

it('sends the page no store codes if the customer is outside the delivery area', async () => {
  const search = () => JSON.parse(new URL(webView().props.source.uri).searchParams.get('searchParams') ?? '');
  expect(search()).toEqual({ filters: { collectionIds: ['9'] }, storeCodes: [''] });
  await act(async () => void app.dispatch(setZipCodeErrorAction('outOfArea')));
  expect(search()).toEqual({ filters: { collectionIds: ['9'] } });
});

it('opens a product and tracks the press when the retailer’s page asks for it', async () => {
  const press = { product: { id: '7', title: 'Rice' }, itemIndex: 3 };
  await pageSends('SHOW_PRODUCT_DETAILS', press, { url: FOREIGN });
  await pageSends('SHOW_PRODUCT_DETAILS', { product: {} });
  await pageSends('SHOW_PRODUCT_DETAILS');
  expect(stack()).not.toContain('ProductDetails');

  await pageSends('SHOW_PRODUCT_DETAILS', press);
  expect(topParams()).toMatchObject({
    productId: '7',
    product: { title: 'Rice' },
    pageAnalytic: { productParams: { position: 4 } },
  });
  expect(app.seen(analyticSDKAction).map(({ payload }) => payload)).toMatchObject([
    {
      eventName: 'pdpClick',
      properties: { indexClicked: 3, sourceEvent: 'carousellist', carouselName: 'deals' },
    },
  ]);
});

it('sends the page the promotions of the products that it shows', async () => {
  await pageSends('PRODUCTS_FETCHED', ['a', 'b']);
  // Another list of products requests its promotions at the same time.
  app.dispatch(getComplexPromotionAction({ productIds: ['c'] }));
  await waitFor(() =>
    expect(posted()).toContainEqual({
      type: 'PROMOTIONS_FETCHED',
      data: { promotions: [], skus: ['a', 'b'] },
    }),
  );
});

it('reports an error if it cannot read the page’s list of products', async () => {
  await pageSends('PRODUCTS_FETCHED', [{ sku: 'a' }]);
  expect(crashReports.recordError).toHaveBeenCalledTimes(1);
  expect(posted()).toEqual([]);
});

it('posts the basket preview only when its content changes', async () => {
  for (const quantitySetByUser of [1, 1, 2]) {
    await act(
      async () =>
        void app.dispatch(
          writeBasketPreviewAction({ data: [{ id: '7', quantitySetByUser } as BasketProduct] }),
        ),
    );
  }
  expect(posted().map(({ data }) => data[0].quantitySetByUser)).toEqual([1, 2]);
});
