// Unused. Instead, categories are loaded with the home page, in `clients/library/pageStructure`.
import { gql } from '@apollo/client';

export const GET_CATEGORY_LIST = gql`
  fragment categoryFields on Category { categoryName categoryId color imageUrl }

  query GetCategoryList($locale: String) {
    categories(locale: $locale) {
      ...categoryFields
      children { ...categoryFields children { ...categoryFields children { ...categoryFields } } }
    }
  }
`;
