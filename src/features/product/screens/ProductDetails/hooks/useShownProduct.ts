import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { useAppSelector } from '@/core/storeHooks';
import { selectMultiStoreStores } from '@/features/location/selectors';
import { getProductAction } from '@/features/product/actions';
import { useProductData } from '@/features/product/hooks/useProductData';
import type { ProductContract } from '@/features/product/types';
import { push } from '@/platform/push';
import type { PageHost } from '../pageHost';
import { useWhileInFront } from './useWhileInFront';

const IN_APP_MESSAGE_TRIGGER = 'ProductDetails';

/** Loads the page's product, again for other stores and on every return to the screen. */
export function useShownProduct({ productId, navigation, isPopup }: PageHost, stored?: ProductContract) {
  const dispatch = useDispatch();
  const isLocal = useFeatureToggle(SHOPPING_PRODUCT_DETAILS_LOCAL_STATE_ENABLED);
  const stores = useAppSelector(selectMultiStoreStores);
  const [failedId, setFailedId] = useState<string>();
  const onFailure = () => setFailedId(productId);
  const own = useProductData(productId, onFailure);

  const key = getProductIdWithoutPrefix(productId);
  const candidate = isLocal ? own : stored;
  const product =
    candidate?.id && getProductIdWithoutPrefix(candidate.id) === key
      ? (candidate as ProductContract)
      : undefined;

  useWhileInFront({ navigation, isPopup }, [productId, stores, isLocal], () => {
    push.addTrigger(IN_APP_MESSAGE_TRIGGER, key);
    if (!isLocal) dispatch(getProductAction({ productId, onFailure }));
  });

  return { product, hasFailed: failedId === productId };
}
