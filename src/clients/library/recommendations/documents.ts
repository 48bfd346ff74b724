import { gql } from '@apollo/client';

export const GET_RELATED_PRODUCTS = gql`
  query GetRelatedProducts($productId: String!) { relatedProducts(productId: $productId) { id } }
`;
