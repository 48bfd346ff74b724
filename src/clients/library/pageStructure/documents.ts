/*
 * Builds the GraphQL queries for the older pages from shared pieces of text. `pageStructureQuery`
 * holds the common selection, and the two exported functions choose the app's pictures and the
 * parts for categories. The replies have the shapes of `PageStructureContract` and its variant
 * with categories, so a field added here must be added there too.
 */
import { gql } from '@apollo/client';
import { IMAGE_FORMAT, TARGET } from '../banner/selections';

const FORMAT = 'formatType subtitle header code backgroundColour subheader imageUrl isDarkText';
/**
 * Leaves out `children`, because a GraphQL selection cannot repeat itself to any depth.
 */
const NODE = 'title imageUrl slug color categoryId isCollectionCategory isFlexiPage flexiPageHandle';
const COLLECTION = 'collectionId collectionName';

/**
 * Each level is written out, so the tree ends after four levels; deeper categories are not loaded.
 * Only the first two levels request `position` and `layout`.
 */
const CATEGORIES = `categories {
  ${NODE} position layout referenceCollection { ${COLLECTION} }
  children {
    ${NODE} position layout referenceCollection { ${COLLECTION} bgColor collectionImage }
    children {
      ${NODE} referenceCollection { ${COLLECTION} }
      children { ${NODE} referenceCollection { ${COLLECTION} } }
    }
  }
}`;

/**
 * Parts that are not passed become empty text, which leaves a valid query.
 */
function pageStructureQuery(withAppImages: boolean, { bannerFields = '', categories = '' } = {}) {
  // The two variants select different fields, so they need different names: `gql` warns if one
  // fragment name is used with two contents.
  const fragment = withAppImages ? 'bannerFormatWithAppImageFragment' : 'bannerFormatFragment';
  return gql`
    fragment ${fragment} on ConfigurableBanner {
      name
      target { ${TARGET} __typename }
      format { ${FORMAT} ${withAppImages ? 'appImageUrl webImageUrl' : ''} }
    }

    query GetPageStructure($handle: String!, $lang: String!) {
      pageStructureByHandle(handle: $handle, lang: $lang) {
        banners { title imageUrl target { ${TARGET} } ${bannerFields} }
        carousels { title collectionId type }
        partnerlogos { name image target { ${TARGET} } imageFormat { ${IMAGE_FORMAT} } }
        hotdeals {
          name image chip header subtitle backgroundColour isDarkText promoLogoUrl
          target { targetType pageHandle ${COLLECTION} }
          imageFormat { ${IMAGE_FORMAT} }
          promoLogoUrlFormat { ${IMAGE_FORMAT} }
        }
        ${categories}
        singleBanner { title imageUrl target { ${TARGET} } imageFormat { ${IMAGE_FORMAT} } }
        topBanners { ...${fragment} }
        inBetweenBanners { ...${fragment} }
      }
    }
  `;
}

export const GET_PAGE_STRUCTURE = (withAppImages: boolean) => pageStructureQuery(withAppImages);

/**
 * Besides the categories, this variant adds `imageFormat` to `banners`, so the two page queries
 * differ in that list as well.
 */
export const GET_PAGE_STRUCTURE_WITH_CATEGORIES = (withAppImages: boolean) =>
  pageStructureQuery(withAppImages, {
    bannerFields: `imageFormat { ${IMAGE_FORMAT} }`,
    categories: CATEGORIES,
  });

export const GET_CATEGORY_CONTENT = gql`
  query GetCategoryContent($handle: String!, $lang: String!, $slug: String!) {
    getCategoryContent(handle: $handle, lang: $lang, slug: $slug) {
      title category_slug category_id primaryTargetKeywords secondaryKeywords
      pageTitle metaDescription header1 content
    }
  }
`;
