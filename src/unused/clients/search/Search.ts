// Unused. Instead, the app searches with `features/search/api`.
import type { AxiosInstance } from 'axios';
import { requireClient } from '@/clients/library/request';
import type { ShopOptions } from '@/clients/library/types';

/** Works only if the `Shop` was created with the URL of a search service. */
export class Search {
  constructor(
    private readonly client: AxiosInstance | undefined,
    private readonly shopOptions: ShopOptions,
  ) {}

  async searchProducts<Reply>(query: { q: string; page?: number; size?: number; filters?: object }) {
    const filters = { allowAlcohol: this.shopOptions.allowAlcohol, ...query.filters };
    const reply = await requireClient(this.client).post<Reply>('/indexes/products/search', {
      ...query,
      filters,
    });
    return reply.data;
  }
}
