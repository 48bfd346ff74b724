import type { PageSource } from '@/core/usePagedList';
import { getProductsByIdsV2 } from '@/features/product/api';
import { getProductAvailability } from '@/features/product/productUtils/availability';
import type { AlcoholLicence, ProductContract } from '@/features/product/types';
import { searchProducts } from '@/features/search/api';
import { SEARCH_SERVICE_PAGE_SIZE, SortBy } from '@/features/search/constants';
import { getStoreCodeSearchFilter } from '@/features/search/filters/storeCodeFilter';
import { findProductById, getProductSearchResultFromTypesense } from '@/features/search/hits';

/** The customer data that determines the product list. If it changes, a new list is loaded. */
export type Shopper = AlcoholLicence & { token?: string | null; storeCodes: string[]; allowAlcohol: boolean };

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

export function expressPages(shopper: Shopper): PageSource<ProductContract> {
  async function load(page: number) {
    const { hits, found } = (await searchPage(page, shopper)).data;
    if (hits.length === 0) return { rows: [], hasMore: false };

    const ids = getProductSearchResultFromTypesense(hits).map(({ id }) => id);
    const records = await getProductsByIdsV2(ids, shopper.storeCodes, true);
    const offered = records.filter(
      (product) => !getProductAvailability(product, shopper, true).isUnavailable,
    );
    return {
      rows: ids.flatMap((id) => findProductById(offered, id) ?? []),
      sent: ids,
      hasMore: page * SEARCH_SERVICE_PAGE_SIZE < found,
    };
  }

  return { load, keyOf: ({ id }) => id };
}
