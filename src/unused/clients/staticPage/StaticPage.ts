// Unused. This client loaded the text of static pages. The app now opens these pages as web pages.
import type { ApolloClient } from '@apollo/client';
import { queryField } from '@/clients/library/request';
import { GET_STATIC_PAGE } from './documents';

export type StaticPageContract = {
  id: string;
  attributes: {
    description: string;
    handler: string;
    title: string;
    publishedAt: string;
    media: { data: { id: string; attributes: { name: string; url: string } }[] | null } | null;
  };
};

export class StaticPage {
  constructor(private readonly client: ApolloClient) {}

  getStaticPage(handle: string, lang = 'th') {
    return queryField<StaticPageContract>(this.client, GET_STATIC_PAGE, { handle, lang }, 'Page not found');
  }
}
