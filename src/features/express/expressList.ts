import { getProductsByIdsV2 } from '@/features/product/api';
import { getProductAvailability } from '@/features/product/productUtils/availability';
import type { AlcoholLicence, ProductContract } from '@/features/product/types';
import { getStoreCodeSearchFilter, searchProducts } from '@/features/search/api';
import { SEARCH_SERVICE_PAGE_SIZE, SortBy } from '@/features/search/constants';
import { findProductById, getProductSearchResultFromTypesense } from '@/features/search/hits';

/** What a list depends on: with other values it is another list. */
export type Shopper = AlcoholLicence & { token?: string | null; storeCodes: string[]; allowAlcohol: boolean };

export type ExpressList = {
  products: ProductContract[];
  page: number;
  /** Records that were returned, shown or not. */
  fetchedCount: number;
  hasMore: boolean;
};

const UNREAD: ExpressList = { products: [], page: 0, fetchedCount: 0, hasMore: true };

const searchPage = (page: number, { token, storeCodes, allowAlcohol }: Shopper) =>
  searchProducts(
    {
      q: '*',
      page,
      size: SEARCH_SERVICE_PAGE_SIZE,
      ...(page === 1 && { sortBy: SortBy.RELEVANCE }),
      autocorrect: false,
      ...(token && { personalise: true }),
      filters: {
        isSalesCustomer: false,
        isTovakQor: true,
        allowAlcohol,
        expressDelivery: true,
        ...getStoreCodeSearchFilter(storeCodes),
      },
    },
    token,
  );

async function withNextPage(list: ExpressList, shopper: Shopper): Promise<ExpressList> {
  const page = list.page + 1;
  const { hits, found } = (await searchPage(page, shopper)).data;
  if (hits.length === 0) return { ...list, page, hasMore: false };

  const ids = getProductSearchResultFromTypesense(hits).map(({ id }) => id);
  const records = await getProductsByIdsV2(ids, shopper.storeCodes, true);
  const offered = records.filter((product) => !getProductAvailability(product, shopper, true).isUnavailable);
  const inHitOrder = ids.flatMap((id) => findProductById(offered, id) ?? []);
  const fetchedCount = list.fetchedCount + records.length;
  return { products: [...list.products, ...inHitOrder], page, fetchedCount, hasMore: fetchedCount < found };
}

/** Reads one list, a page at a time. A failed page changes nothing and is asked for again by the next call. */
export function createExpressPager(shopper: Shopper, onChange: (list: ExpressList) => void) {
  let list = UNREAD;
  let isBusy = false;
  let isStopped = false;

  async function loadMore() {
    if (isBusy || isStopped || !list.hasMore) return;
    isBusy = true;
    const longer = await withNextPage(list, shopper).catch(() => undefined);
    isBusy = false;
    if (!longer || isStopped) return;

    const hasGrown = longer.products.length > list.products.length;
    list = longer;
    // A grid that has not grown reports no new end, so a page without a product to show leads on by itself.
    if (hasGrown || !list.hasMore) onChange(list);
    else await loadMore();
  }

  function stop() {
    isStopped = true;
  }

  return { loadMore, stop };
}
