// Unused. Instead, banners are loaded with their page, in `clients/library/pageStructure`.
import type { ApolloClient } from '@apollo/client';
import { BannerMapper } from '@/clients/library/banner/BannerMapper';
import type { PageStructureContract } from '@/clients/library/pageStructure/contracts';
import type { Edges } from '@/clients/library/product/models';
import { queryPart } from '@/clients/library/request';
import type { MetafieldContract } from '@/features/product/types';
import { GET_BANNER_LIST, GET_BANNER_LIST_V2 } from './documents';

/** A banner as the storefront service returns it. */
export type BannerArticle = {
  title: string;
  tags: string[];
  handle: string;
  contentHtml: string;
  image: { src: string } | null;
  metafield: MetafieldContract | null;
  metafields: Edges<MetafieldContract & { id: string; namespace: string }>;
};

export class Banner {
  constructor(
    private readonly client: ApolloClient,
    private readonly productServiceApiClient: ApolloClient,
  ) {}

  async getBanners(limit: number) {
    const articles = await queryPart<Edges<BannerArticle>>(this.client, GET_BANNER_LIST, { limit });
    return articles.edges.map(({ node }) => node);
  }

  async getBannersV2(handle?: string, lang?: string) {
    const { banners } = await this.getPageStructure(handle, lang);
    return new BannerMapper().buildMultipleV2Banners(banners);
  }

  getPageStructure(handle = 'home', lang = 'th') {
    return queryPart<Pick<PageStructureContract, 'banners' | 'carousels'>>(
      this.productServiceApiClient,
      GET_BANNER_LIST_V2,
      { handle, lang },
    );
  }
}
