// Categories come with the home page: `clients/library/pageStructure`.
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
