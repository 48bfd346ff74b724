import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { LazyAddToFavouriteModals } from '@/features/favourites/components/LazyAddToFavouriteModals';
import { useFavouriteLists, useFetchFavouriteData } from '@/features/favourites/hooks/listHooks';
import { useModalQueue } from '@/features/favourites/hooks/useModalQueue';
import { getInclusiveFavouritesLists } from '@/features/favourites/lists';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { toOrderLines } from '../../orderUtils/sections';
import type { OrderDetailsRecord, OrderLine } from '../../types';

type Product = OrderLine['productDetails'];

/** Saves one product of the order, or all of them, to favourite lists. */
export function useOrderFavourites(order: OrderDetailsRecord) {
  const dispatch = useDispatch();
  const lists = useFavouriteLists();
  const { queue, wasUsed, start } = useModalQueue();
  const [product, setProduct] = useState<Product>();
  const orderId = order.shopifyId;
  useFetchFavouriteData();
  const isFocused = useIsFocused();
  const onLeave = useEffectEvent(queue.closeCurrentModal);
  // Closes the favourites sheet when the customer leaves the screen. The ticked lists are still ticked when the sheet opens
  // again.
  useEffect(() => (isFocused ? () => onLeave() : undefined), [isFocused]);

  return {
    saveOne(chosen: Product) {
      setProduct(chosen);
      start();
      const dict = {
        orderId,
        productId: chosen.id,
        productName: chosen.title,
        productSku: chosen.variants?.[0]?.sku,
      };
      dispatch(trackEventAction({ name: AnalyticEvents.ORDER_ITEM_FAVOURITE_BUTTON_CLICK, dict }));
    },
    saveAll() {
      setProduct(undefined);
      start();
      dispatch(
        trackEventAction({
          name: AnalyticEvents.ORDER_ADD_ITEMS_TO_FAVOURITE_BUTTON_CLICK,
          dict: { orderId },
        }),
      );
    },
    modals: wasUsed && (
      <LazyAddToFavouriteModals
        {...queue}
        product={product}
        inclusiveLists={getInclusiveFavouritesLists(lists, product)}
        multiple={!product}
        products={toOrderLines(order.lineItems).map((line) => line.productDetails)}
      />
    ),
  };
}
