/*
 * Describes pages and their sections as they travel from the service through the mappers to the
 * app. `FlexiPageComponents` names the kinds of section, `SectionData` gives each kind its data
 * type, and `FlexiPageStructureModel` joins the two into a union, so that checking `component`
 * also narrows `data`. The configuration types carry the caller's choices into `PageStructure`,
 * and the last two types describe the older GraphQL pages. Types do not exist at run time, so a
 * reply is not checked here: the mappers drop unknown fields and leave out entries that lack
 * required ones.
 */
import type { ProductContract } from '@/features/product/types';

/**
 * The values are the `component` texts in the service's replies and also the keys of
 * `SectionData`. A new member needs an entry there, or `FlexiPageStructureModel` no longer
 * compiles.
 */
export enum FlexiPageComponents {
  CAROUSEL = 'CAROUSEL',
  HOT_DEALS = 'HOT_DEALS',
  CATEGORIES = 'CATEGORIES',
  TOP_BANNERS = 'TOP_BANNERS',
  PARTNER_LOGOS = 'PARTNER_LOGOS',
  RECENT_ORDERS = 'RECENT_ORDERS',
  SINGLE_BANNER = 'SINGLE_BANNER',
  IN_BETWEEN_BANNERS = 'IN_BETWEEN_BANNERS',
  BRAND_PROMOTION = 'BRAND_PROMOTION',
  HEADER = 'HEADER',
  BRANDING_BANNER = 'BRANDING_BANNER',
  MARKETING_CAROUSEL = 'MARKETING_CAROUSEL',
  BRAND = 'BRAND',
  TAB_CAROUSEL = 'TAB_CAROUSEL',
  TAB_VIEW = 'TAB_VIEW',
  BRAND_CATEGORY_TREE = 'BRAND_CATEGORY_TREE',
  PLACEHOLDER = 'PLACEHOLDER',
}

export enum CategoryLayout {
  Normal = 'normal',
  Tabs = 'tabs',
  Side = 'side',
  Hidden = 'hidden',
}

export enum CategoryPosition {
  Inside = 'inside',
  Outside = 'outside',
  OutsideNoDropdown = 'outsideNoDropdown',
}

export enum MenuGroup {
  Category = 'category',
  Brand = 'brand',
}

export enum CarouselSize {
  Normal = 'NORMAL',
  Compact = 'COMPACT',
}

/**
 * Does not restrict `targetType`, which is plain text in the contracts and also takes values such
 * as "COLLECTION" or "PAGE".
 */
export enum PartnerLogoTargetType {
  FlexiPage = 'FLEXI_PAGE',
}

/** Text fields that an editor may leave empty. */
type Texts<Field extends string> = { [Name in Field]?: string | null };

/** The page that opens when the customer taps an item. `productId` is the number alone, without `PRODUCT_ID_PREFIX`. */
export type ConfigurableContextContract = Texts<
  | 'targetType'
  | 'collectionId'
  | 'categoryId'
  | 'collectionName'
  | 'externalPageUrl'
  | 'pageHandle'
  | 'productId'
  | 'categoryHandle'
>;
/**
 * The aliases of `ConfigurableContextContract` are interchangeable for the compiler, so a field
 * added to that type appears in each of them.
 */
export type PartnerlogoContextContract = ConfigurableContextContract;
export type SingleBannerContextContract = ConfigurableContextContract;
export type PartnerLogosTargetContract = ConfigurableContextContract;
/**
 * Narrower than the other targets. If a hot deal arrives with collection "5" and product "7", the
 * mapped target keeps the collection and loses the product.
 */
export type HotdealContextContract = Pick<
  ConfigurableContextContract,
  'targetType' | 'collectionId' | 'collectionName' | 'pageHandle'
>;
export type LoyaltyTargetContract = ConfigurableContextContract & Texts<'targetId'>;

/**
 * Has the same fields as the selection `IMAGE_FORMAT`; a new size must be added in both places to
 * be requested and typed.
 */
export type SingleBannerImageFormatContract = Texts<'small' | 'medium' | 'large'>;
export type ImageSizesContract = SingleBannerImageFormatContract & Texts<'thumbnail'>;

/**
 * Used for carousel sections, for the items of a tab carousel and for the contents of a tab view,
 * so a change here affects all three.
 */
export type CarouselContract = Texts<
  | 'collectionId'
  | 'collectionName'
  | 'backgroundColour'
  | 'appImageUrl'
  | 'webImageUrl'
  | 'analyticsName'
  | 'brandLogoUrl'
> & {
  title: string;
  type: string;
  /** Only set if the page was requested with a store code. */
  products?: ProductContract[];
  fixed?: boolean;
  boostedScore?: number;
  size?: CarouselSize;
  isDark?: boolean;
  /**
   * Can be missing or null, so callers must handle both.
   */
  target?: ConfigurableContextContract | null;
  /** The carousel's index in the page before re-ranking. Without re-ranking, it is not set. */
  position?: number;
};

/**
 * `name` and `image` are required, while the other texts can be null or missing.
 */
export type HotdealContract = Texts<'chip' | 'header' | 'subtitle' | 'backgroundColour' | 'promoLogoUrl'> & {
  name: string;
  image: string;
  isDarkText?: boolean;
  target: HotdealContextContract;
};

/**
 * In the older queries, `appImageUrl` and `webImageUrl` are only requested if the caller asks for
 * app images; otherwise they are missing.
 */
export type BannerFormatContract = Texts<
  | 'formatType'
  | 'header'
  | 'code'
  | 'backgroundColour'
  | 'imageUrl'
  | 'subheader'
  | 'subtitle'
  | 'appImageUrl'
  | 'webImageUrl'
> & { isDarkText?: boolean };

export type ConfigurableBannerContract = {
  name: string;
  /**
   * Always an object after mapping: if the service sends a banner without a target, the mapper
   * writes `{}`.
   */
  target: ConfigurableContextContract;
  /**
   * Required: a banner without a format is left out of its list and reported.
   */
  format: BannerFormatContract;
};
export type TopbannerContract = ConfigurableBannerContract;
export type InbetweenbannerContract = ConfigurableBannerContract;

/**
 * Serves both the single banner section and the `banners` list of the older pages.
 */
export type SingleBannerContract = {
  title: string;
  imageUrl: string;
  target?: SingleBannerContextContract | null;
  imageFormat?: SingleBannerImageFormatContract | null;
};

export type PartnerlogoContract = { name: string; image: string; target: PartnerlogoContextContract };
/**
 * The second form of a partner logo section: the list is wrapped in an object, so that the section
 * can have a target besides those of the single logos.
 */
export type PartnerlogoV2Contract = {
  target?: PartnerLogosTargetContract | null;
  partnerLogos: PartnerlogoContract[];
};

export type BrandBannerContract = Texts<'name' | 'webImageUrl' | 'appImageUrl'>;
export type BrandContract = Texts<'brandLogoUrl' | 'brandBackgroundHeaderUrl'>;

export type TabCarouselContract = { title: string; items: CarouselContract[] };
/**
 * `data` is typed and mapped as a carousel whatever `component` says, so `component` cannot be
 * used to narrow it.
 */
export type TabViewCarouselContentContract = { component: FlexiPageComponents; data: CarouselContract };
export type TabViewDataContract = Texts<'imageUrl' | 'analyticsName'> & {
  name: string;
  contents: TabViewCarouselContentContract[];
};
export type TabViewContract = Texts<'analyticsName'> & { tabs: TabViewDataContract[] };

export type PlaceholerContract = { type: string; extraData?: string | null };

/**
 * The dates and the points are texts, so they must be converted before they are compared or added
 * up.
 */
export type BrandPromotionContract = Texts<
  'bgColor' | 'brandName' | 'endDate' | 'logo' | 'points' | 'shortDescription' | 'startDate' | 'terms'
> & { logoFormat: ImageSizesContract; target: LoyaltyTargetContract };

export type HeaderBannerContract = Texts<'imageUrl' | 'title'> & {
  imageFormat: ImageSizesContract;
  target: LoyaltyTargetContract;
};
export type HeaderContract = {
  /**
   * Required: a header with nothing but `cart: true` is left out of the page.
   */
  banner: HeaderBannerContract;
  /**
   * The optional switches can be undefined, which is not the same as an explicit `false`.
   */
  bannerRedirection?: boolean;
  cart?: boolean;
  loyaltyPoints?: boolean;
  loyaltyPointsRedirection?: boolean;
  search?: boolean;
};

export type MarketingCarouselTypeContract = {
  isFreeSize?: boolean;
  appWidth: number;
  aspectRatio: number;
  numberOfLines: number;
};
export type MarketingCarouselItemContract = Texts<'label'> & {
  name: string;
  imageUrl: string;
  /**
   * Missing rather than null if there is no target, because the mapper removes a null. The brands
   * of a category tree follow the same rule.
   */
  target?: ConfigurableContextContract;
};
export type MarketingCarouselContract = Texts<'name' | 'title'> & {
  type: MarketingCarouselTypeContract;
  items: MarketingCarouselItemContract[];
};

export type CategoryTreeBrandContract = { title: string; logo: string; target?: ConfigurableContextContract };
export type BrandCategoryTreeContract = Texts<'analyticsName' | 'logo'> & {
  categoryTitle: string;
  brands: CategoryTreeBrandContract[];
};

/**
 * How much is filled in depends on the level: the query for categories requests `bgColor` and
 * `collectionImage` only for the direct children of a top category.
 */
export type ReferenceCollectionContract = Texts<
  'collectionId' | 'collectionName' | 'bgColor' | 'collectionImage'
>;

export type CategoriesContract = Texts<'color' | 'imageUrl' | 'flexiPageHandle'> & {
  /** May contain soft hyphens. */
  title: string;
  /** The handles of the category's parents and of the category itself, joined by "/". */
  slug: string;
  categoryId: string;
  isCollectionCategory?: boolean;
  layout?: CategoryLayout;
  position?: CategoryPosition;
  isFlexiPage?: boolean;
  /**
   * The mapper turns a missing value into null here and in the three banner fields below, so
   * mapped categories can be compared with null.
   */
  referenceCollection: ReferenceCollectionContract | null;
  topBanner: TopbannerContract | null;
  topBanners: TopbannerContract[] | null;
  brandingBanner: BrandBannerContract | null;
  /**
   * Categories nest through this list. Mapped categories without children have an empty list, so
   * code that walks the tree needs no null check.
   */
  children: CategoriesContract[];
  menuGroup?: MenuGroup;
  isSearchFilter?: boolean;
  /**
   * Mapped only if `isSearchFilter` is true. The type is unknown, so the value must be checked
   * before use.
   */
  searchFilter?: unknown;
};

/** The `data` of each kind of section. */
export type SectionData = {
  /**
   * The keys must be the values of `FlexiPageComponents`, such as "CAROUSEL", since the section
   * type looks them up by value.
   */
  CAROUSEL: CarouselContract;
  HOT_DEALS: HotdealContract[];
  CATEGORIES: CategoriesContract[];
  TOP_BANNERS: TopbannerContract[];
  /**
   * Comes in two forms; `Array.isArray` tells the bare list from the object with a target.
   */
  PARTNER_LOGOS: PartnerlogoContract[] | PartnerlogoV2Contract;
  /**
   * Null even if the service sends data for this section, because the mapper discards it.
   */
  RECENT_ORDERS: null;
  SINGLE_BANNER: SingleBannerContract;
  IN_BETWEEN_BANNERS: InbetweenbannerContract[];
  BRAND_PROMOTION: BrandPromotionContract[];
  HEADER: HeaderContract;
  BRANDING_BANNER: BrandBannerContract;
  MARKETING_CAROUSEL: MarketingCarouselContract;
  BRAND: BrandContract;
  TAB_CAROUSEL: TabCarouselContract;
  TAB_VIEW: TabViewContract;
  BRAND_CATEGORY_TREE: BrandCategoryTreeContract[];
  PLACEHOLDER: PlaceholerContract;
};

/** One section of a page. If the app does not know the kind of section, `data` is null. */
export type FlexiPageStructureModel<Kind extends FlexiPageComponents = FlexiPageComponents> =
  Kind extends unknown
    ? { id?: string; title?: string | null; component: Kind; data: SectionData[Kind] }
    : never;

/**
 * This title belongs to the whole page and is null if there is none. Each section can have a title
 * of its own.
 */
export type FlexiPageStructureWithTitleModel = {
  title: string | null;
  components: FlexiPageStructureModel[];
};

/**
 * Everything is optional. `getFlexiPageStructureV2` sends `false` for switches that are not set,
 * but leaves out `userSegments`.
 */
export type FlexiPageConfiguration = {
  /** Only the first store code is used. */
  storeCodes?: string[];
  /**
   * Not sent to the service: it only affects how the reply is mapped.
   */
  is3pOwnfleetEnabled?: boolean;
  isSalesCustomer?: boolean;
  /** The number of products in each carousel. */
  limit?: number;
  /**
   * Has an effect only together with `anonymousId` or `accessToken`, and only if the customer has
   * not logged out while the page was loading.
   */
  enableReRanking?: boolean;
  /** The sections that are displayed now. If re-ranking fails or times out, the reloaded page keeps their order. */
  shown?: FlexiPageStructureModel[];
  anonymousId?: string | null;
  accessToken?: string | null;
  excludeProducts?: boolean;
  enablePartnerLogosWithReference?: boolean;
  includeCategoryMultiBanner?: boolean;
  userSegments?: string[];
};

/**
 * `pageHandle` selects the ranking and `flexiPage` is what gets sorted, so both must belong to the
 * same page.
 */
export type ReRankingConfiguration = Pick<FlexiPageConfiguration, 'anonymousId' | 'accessToken' | 'shown'> & {
  pageHandle: string;
  flexiPage: FlexiPageStructureWithTitleModel;
};
/**
 * The flag is also false if no ranking was requested because both ids were missing.
 */
export type ReRankedFlexiPage = { reRankingSuccessful: boolean; flexiPage: FlexiPageStructureWithTitleModel };

/** The reply of the older query `GET_PAGE_STRUCTURE`, which loads a whole page. */
export type PageStructureContract = {
  banners: SingleBannerContract[];
  carousels: CarouselContract[];
  partnerlogos: PartnerlogoContract[];
  hotdeals: HotdealContract[];
  /**
   * Unlike the four lists above, this and the fields below may be null or missing, so they need a
   * check before use.
   */
  topBanners?: TopbannerContract[] | null;
  inBetweenBanners?: InbetweenbannerContract[] | null;
  singleBanner?: SingleBannerContract | null;
  brandBanner?: BrandBannerContract | null;
};
export type PageStructureWithCategoriesContract = PageStructureContract & {
  categories?: CategoriesContract[] | null;
};
