import { withoutNulls } from '@/core/withoutNulls';
import { pick } from '../../pick';
import { getAvailableFilteredProducts } from '../../product/productStatusRules';
import { readEach } from '../../readEach';
import type * as contracts from '../contracts';
import type * as models from '../models';

/** The arguments that decide which products a carousel shows. Without store codes, the carousel has no products. */
export type Availability = [storeCodes?: string[], is3pOwnfleetEnabled?: boolean];

export class CarouselMapper {
  buildMultipleCarousels(carousels: contracts.CarouselContract[], ...availability: Availability) {
    return readEach(carousels, (carousel) => this.buildSingleCarousel(carousel, ...availability));
  }

  buildSingleCarousel(
    carousel: contracts.CarouselContract,
    storeCodes: string[] = [],
    is3pOwnfleetEnabled = false,
  ): models.CarouselModel {
    return {
      ...pick(carousel, ['collectionId', 'collectionName', 'title', 'type']),
      ...(storeCodes.length > 0 && {
        products: getAvailableFilteredProducts(
          withoutNulls(carousel.products),
          storeCodes,
          is3pOwnfleetEnabled,
        ),
      }),
      ...pick(carousel, [
        'backgroundColour',
        'appImageUrl',
        'webImageUrl',
        'fixed',
        'analyticsName',
        'boostedScore',
        'size',
        'brandLogoUrl',
        'isDark',
        'target',
      ]),
    };
  }
}

export class TabCarouselMapper {
  buildTabCarousels(
    section: contracts.TabCarouselContract,
    ...availability: Availability
  ): models.TabCarouselModel {
    return {
      ...pick(section, ['title']),
      items: new CarouselMapper().buildMultipleCarousels(section.items, ...availability),
    };
  }
}

export class TabViewMapper {
  buildTabView(view: contracts.TabViewContract, ...availability: Availability): models.TabViewModel {
    return {
      ...pick(view, ['analyticsName']),
      tabs: readEach(view.tabs, (tab) => this.buildTabsData(tab, ...availability)),
    };
  }

  buildTabsData(tab: contracts.TabViewDataContract, ...availability: Availability): models.TabViewDataModel {
    return {
      ...pick(tab, ['name', 'imageUrl', 'analyticsName']),
      contents: readEach(tab.contents, (content) => this.buildTabConent(content, ...availability)),
    };
  }

  /** Converts the content of a tab. The content is always treated as a carousel. */
  buildTabConent(
    content: contracts.TabViewCarouselContentContract,
    ...availability: Availability
  ): models.TabViewCarouselContentModel {
    return {
      ...pick(content, ['component']),
      data: new CarouselMapper().buildSingleCarousel(content.data, ...availability),
    };
  }
}
