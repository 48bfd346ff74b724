import type { BannerV2Model } from '../banner/BannerMapper';
import type * as contracts from './contracts';

// The types of page sections in the app. Most of them equal a type in `contracts.ts`, which describes the service's replies.
export type ConfigurableContextModel = contracts.ConfigurableContextContract;
export type PartnerlogoContextModel = contracts.PartnerlogoContextContract;
export type HotdealContextModel = contracts.HotdealContextContract;
export type TopBannerContextModel = contracts.ConfigurableContextContract;
export type BrandPromotionContextModel = contracts.LoyaltyTargetContract;
export type HeaderTargetContextModel = contracts.LoyaltyTargetContract;

export type TopBannerFormat = contracts.BannerFormatContract;
export type BrandPromotionLogoFormat = contracts.ImageSizesContract;
export type HeaderBannerImageFormat = contracts.ImageSizesContract;

export type CarouselModel = contracts.CarouselContract;
export type TabCarouselModel = contracts.TabCarouselContract;
export type TabViewModel = contracts.TabViewContract;
export type TabViewDataModel = contracts.TabViewDataContract;
export type TabViewCarouselContentModel = contracts.TabViewCarouselContentContract;
export type TopbannerModel = contracts.TopbannerContract;
export type SingleBannerModel = contracts.SingleBannerContract;
export type BrandBannerModel = contracts.BrandBannerContract;
export type HotdealModel = contracts.HotdealContract;
export type PartnerlogoModel = contracts.PartnerlogoContract;
export type PartnerlogoV2Model = contracts.PartnerlogoV2Contract;
export type BrandModel = contracts.BrandContract;
export type BrandPromotionModel = contracts.BrandPromotionContract;
export type HeaderModel = contracts.HeaderContract;
export type HeaderBannerContextModel = contracts.HeaderBannerContract;
export type MarketingCarouselModel = contracts.MarketingCarouselContract;
export type MarketingCarouselItemModel = contracts.MarketingCarouselItemContract;
export type BrandCategoryTreeModel = contracts.BrandCategoryTreeContract;
export type CategoryTreeBrandModel = contracts.CategoryTreeBrandContract;
export type CategoriesModel = contracts.CategoriesContract;
export type ReferenceCollection = contracts.ReferenceCollectionContract;
export type PlaceHolderModel = contracts.PlaceholerContract;

export type PageStructureModel = Omit<contracts.PageStructureContract, 'banners'> & {
  banners: BannerV2Model[];
};
export type PageStructureModelWithCategories = contracts.PageStructureContract & {
  categories?: CategoriesModel[];
};

export type CategoryPageContent = { title: string } & Record<
  | 'category_slug'
  | 'category_id'
  | 'primaryTargetKeywords'
  | 'secondaryKeywords'
  | 'pageTitle'
  | 'metaDescription'
  | 'header1'
  | 'content',
  string | null
>;
