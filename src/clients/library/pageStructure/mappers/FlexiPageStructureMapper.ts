import { ownValue } from '@/core/ownValue';
import { pick } from '../../pick';
import { readEach } from '../../readEach';
import type { FlexiPageStructureModel, FlexiPageStructureWithTitleModel, SectionData } from '../contracts';
import {
  BrandbannerMapper,
  InbetweenbannerMapper,
  PlaceholderMapper,
  SinglebannerMapper,
  TopbannerMapper,
} from './banners';
import { BrandCategoryTreeMapper, BrandMapper, PartnerlogoMapper } from './brands';
import { CategoriesMapper } from './CategoriesMapper';
import { type Availability, CarouselMapper, TabCarouselMapper, TabViewMapper } from './carousels';
import { BrandPromotionMapper, HeaderMapper } from './loyalty';
import { HotdealMapper, MarketingCarouselMapper } from './tiles';

/** A section as the content service sends it. */
export type SectionReply = { id?: string; title?: string | null; component: string; data?: unknown };
export type FlexiPageReply = { title: string | null; components: SectionReply[] };

type SectionMapper<Data> = (data: Data, ...availability: Availability) => Data;
type ComponentMappers = {
  [Kind in Exclude<keyof SectionData, 'RECENT_ORDERS'>]: SectionMapper<SectionData[Kind]>;
};

/** Converts the sections of a page. A section without required data is left out and reported; the other sections stay. */
export class FlexiPageStructureMapper {
  private readonly componentMappers: ComponentMappers = {
    CAROUSEL: (data, ...availability) => new CarouselMapper().buildSingleCarousel(data, ...availability),
    TAB_CAROUSEL: (data, ...availability) => new TabCarouselMapper().buildTabCarousels(data, ...availability),
    TAB_VIEW: (data, ...availability) => new TabViewMapper().buildTabView(data, ...availability),
    PARTNER_LOGOS: (data) =>
      Array.isArray(data)
        ? new PartnerlogoMapper().buildMultiplePartnerlogo(data)
        : new PartnerlogoMapper().buildPartnerLogoV2(data),
    IN_BETWEEN_BANNERS: (data) => new InbetweenbannerMapper().buildMultipleInbetweenbanner(data),
    HOT_DEALS: (data) => new HotdealMapper().buildMultipleHotdeal(data),
    TOP_BANNERS: (data) => new TopbannerMapper().buildMultipleTopbanner(data),
    SINGLE_BANNER: (data) => new SinglebannerMapper().buildSinglebanner(data),
    CATEGORIES: (data) => new CategoriesMapper().buildMultipleCategories(data),
    BRAND_PROMOTION: (data) => new BrandPromotionMapper().buildMultipleBrandPromotion(data),
    HEADER: (data) => new HeaderMapper().buildHeader(data),
    BRANDING_BANNER: (data) => new BrandbannerMapper().buildBrandBanner(data),
    MARKETING_CAROUSEL: (data) => new MarketingCarouselMapper().buildMarketingCarousel(data),
    BRAND: (data) => new BrandMapper().buildBrand(data),
    BRAND_CATEGORY_TREE: (data) => new BrandCategoryTreeMapper().buildMultipleBrandCategoryTree(data),
    PLACEHOLDER: (data) => new PlaceholderMapper().buildPlaceholder(data),
  };

  build(sections: SectionReply[], ...availability: Availability) {
    return this.mapFlexiPageStructureModel(sections, ...availability);
  }

  buildFlexiPageWithTitle(
    { title, components }: FlexiPageReply,
    ...availability: Availability
  ): FlexiPageStructureWithTitleModel {
    return { title, components: this.mapFlexiPageStructureModel(components, ...availability) };
  }

  mapFlexiPageStructureModel(sections: SectionReply[], ...availability: Availability) {
    return readEach(sections, (section) => {
      const map = ownValue(this.componentMappers, section.component) as SectionMapper<unknown> | undefined;
      const data = map ? map(section.data, ...availability) : null;
      return { ...pick(section, ['id', 'title', 'component']), data } as FlexiPageStructureModel;
    });
  }
}
