export const pageSchema = `
  type ContentTarget {
    targetType: String, pageHandle: String, collectionId: String, collectionName: String
    categoryHandle: String, categoryId: String, productId: String, externalPageUrl: String
  }
  type ContentImageFormat { small: String, medium: String, large: String }
  type ContentBanner { title: String!, imageUrl: String!, target: ContentTarget, imageFormat: ContentImageFormat }
  type ContentCarousel { title: String!, collectionId: String, type: String! }
  type PartnerLogo { name: String!, image: String!, target: ContentTarget!, imageFormat: ContentImageFormat }
  type HotDeal {
    name: String!, image: String!, chip: String, header: String, subtitle: String, backgroundColour: String
    isDarkText: Boolean, promoLogoUrl: String, target: ContentTarget!
    imageFormat: ContentImageFormat, promoLogoUrlFormat: ContentImageFormat
  }
  type ConfigurableBannerFormat {
    formatType: String, header: String, subheader: String, subtitle: String, code: String, backgroundColour: String
    isDarkText: Boolean, imageUrl: String, appImageUrl: String, webImageUrl: String
  }
  type ConfigurableBanner { name: String!, target: ContentTarget!, format: ConfigurableBannerFormat! }
  type ReferenceCollection { collectionId: String, collectionName: String, bgColor: String, collectionImage: String }
  type ContentCategory {
    title: String!, slug: String!, categoryId: String!, imageUrl: String, color: String, position: String, layout: String
    isCollectionCategory: Boolean, isFlexiPage: Boolean, flexiPageHandle: String
    referenceCollection: ReferenceCollection, children: [ContentCategory!]
  }
  type PageStructure {
    banners: [ContentBanner!]!, carousels: [ContentCarousel!]!, partnerlogos: [PartnerLogo!]!, hotdeals: [HotDeal!]!
    categories: [ContentCategory!], singleBanner: ContentBanner
    topBanners: [ConfigurableBanner!], inBetweenBanners: [ConfigurableBanner!]
  }
  type CategoryContent {
    title: String!, category_slug: String!, category_id: String!, primaryTargetKeywords: String, secondaryKeywords: String
    pageTitle: String, metaDescription: String, header1: String, content: String
  }
  type StaticMediaAttributes { name: String!, url: String! }
  type StaticMediaFile { id: ID!, attributes: StaticMediaAttributes! }
  type StaticMedia { data: [StaticMediaFile!] }
  type StaticPageAttributes { title: String!, description: String!, handler: String!, publishedAt: String!, media: StaticMedia }
  type StaticPage { id: ID!, attributes: StaticPageAttributes! }
  extend type Query {
    pageStructureByHandle(handle: String!, lang: String!): PageStructure!
    getCategoryContent(handle: String!, lang: String!, slug: String!): CategoryContent!
    staticPageByHandle(handle: String!, lang: String!): StaticPage!
  }
`;

export const categorySchema = `
  type Category { categoryName: String!, categoryId: String!, color: String, imageUrl: String, children: [Category!] }
  extend type Query { categories(locale: String): [Category!]! }
`;

export const articleSchema = `
  enum ArticleSortKeys { PUBLISHED_AT TITLE }
  type ArticleImage { src: String! }
  type ArticleMetafield { id: ID!, namespace: String!, key: String!, value: String! }
  type ArticleMetafieldEdge { node: ArticleMetafield! }
  type ArticleMetafields { edges: [ArticleMetafieldEdge!]! }
  type Article {
    title: String!, tags: [String!]!, handle: String!, contentHtml: String!, image: ArticleImage
    metafield(namespace: String!, key: String!): ArticleMetafield, metafields(first: Int): ArticleMetafields!
  }
  type ArticleEdge { node: Article! }
  type Articles { edges: [ArticleEdge!]! }
  extend type Query { articles(query: String, first: Int, sortKey: ArticleSortKeys, reverse: Boolean): Articles! }
`;
