import { BannerMapper } from '../../banner/BannerMapper';
import type { PageStructureContract, PageStructureWithCategoriesContract } from '../contracts';
import type { PageStructureModel, PageStructureModelWithCategories } from '../models';
import { BrandbannerMapper, InbetweenbannerMapper, SinglebannerMapper, TopbannerMapper } from './banners';
import { PartnerlogoMapper } from './brands';
import { CategoriesMapper } from './CategoriesMapper';
import { CarouselMapper } from './carousels';
import { HotdealMapper } from './tiles';

function buildSections(page: PageStructureContract) {
  const { topBanners, inBetweenBanners, singleBanner, brandBanner } = page;
  return {
    carousels: new CarouselMapper().buildMultipleCarousels(page.carousels),
    partnerlogos: new PartnerlogoMapper().buildMultiplePartnerlogo(page.partnerlogos),
    hotdeals: new HotdealMapper().buildMultipleHotdeal(page.hotdeals),
    ...(topBanners && { topBanners: new TopbannerMapper().buildMultipleTopbanner(topBanners) }),
    ...(inBetweenBanners && {
      inBetweenBanners: new InbetweenbannerMapper().buildMultipleInbetweenbanner(inBetweenBanners),
    }),
    ...(singleBanner && { singleBanner: new SinglebannerMapper().buildSinglebanner(singleBanner) }),
    ...(brandBanner && { brandBanner: new BrandbannerMapper().buildBrandBanner(brandBanner) }),
  };
}

export class PageStructureMapper {
  buildPageStructure(page: PageStructureContract): PageStructureModel {
    return { banners: new BannerMapper().buildMultipleV2Banners(page.banners), ...buildSections(page) };
  }
}

export class PageStructureWithCategoriesMapper {
  buildPageStructureWithCategories(
    page: PageStructureWithCategoriesContract,
  ): PageStructureModelWithCategories {
    return {
      banners: page.banners,
      ...buildSections(page),
      ...(page.categories && { categories: new CategoriesMapper().buildMultipleCategories(page.categories) }),
    };
  }
}
