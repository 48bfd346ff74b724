import { gql } from '@apollo/client';

export const PRODUCT_FIELDS = gql`
  fragment ProductFields on Product {
    id title descriptionHtml totalInventory
    variants(first: $numberOfVariants) {
      edges {
        node {
          id sku price compareAtPrice
          metafields(first: $numberOfVariantMetaFields) { edges { node { id key value } } }
        }
      }
    }
    priceRange { minVariantPrice { amount currencyCode } maxVariantPrice { amount currencyCode } }
    images(first: $numberOfImages) { edges { node { id originalSrc } } }
    metafields(first: $numberOfMetaFields) { edges { node { id key value } } }
    collections(first: $numberOfCollections) { edges { node { id } } }
  }
`;

const COUNTS = `$numberOfMetaFields: Int!, $numberOfVariantMetaFields: Int!, $numberOfVariants: Int!,
  $numberOfImages: Int!, $numberOfCollections: Int!`;

export const PRODUCTS_BY_CATEGORY_ID = gql`
  query GetProductList($categoryId: ID!, $first: Int!, $after: String, ${COUNTS}) {
    collection(id: $categoryId) {
      products(first: $first, after: $after) {
        edges { node { ...ProductFields } cursor }
        pageInfo { hasNextPage hasPreviousPage }
      }
    }
  }
  ${PRODUCT_FIELDS}
`;

export const idVariable = (index: number) => `id${index}`;

/**
 * Builds a query for several products, with one field for each alias. For the id at `index` in the map, the query has the
 * variable `idVariable(index)`.
 */
export function PRODUCTS_BY_IDS_QUERY(idsByAlias: ReadonlyMap<string, string>) {
  const aliases = [...idsByAlias.keys()];
  const ids = aliases.map((_, index) => `$${idVariable(index)}: ID!`);
  const fields = aliases.map(
    (alias, index) => `${alias}: product(id: $${idVariable(index)}) { ...ProductFields }`,
  );
  return gql`
    query (${COUNTS}, ${ids.join(', ')}) { ${fields.join(' ')} }
    ${PRODUCT_FIELDS}
  `;
}
