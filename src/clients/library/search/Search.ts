import type { AxiosInstance } from 'axios';
import { requireClient } from '../request';
import type { ShopOptions } from '../types';

/** For consumers that give the library a search address. The app searches through a client of its own. */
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
