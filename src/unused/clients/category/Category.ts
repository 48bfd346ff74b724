// Unused. Instead, categories are loaded with the home page, in `clients/library/pageStructure`.
import type { ApolloClient } from '@apollo/client';
import { queryPart } from '@/clients/library/request';
import { GET_CATEGORY_LIST } from './documents';

export type CategoryContract = {
  categoryName: string;
  categoryId: string;
  color: string | null;
  imageUrl: string | null;
  children?: CategoryContract[] | null;
};

export class Category {
  constructor(private readonly client: ApolloClient) {}

  getCategories() {
    return queryPart<CategoryContract[]>(this.client, GET_CATEGORY_LIST);
  }
}
