// Unused. Instead, `features/basket/api` sends the requests to the basket service.
import type { ApolloClient } from '@apollo/client';
import { queryPart } from '@/clients/library/request';
import type { ProductContract } from '@/features/product/types';
import { GET_BASKET } from './documents';

export type MarketplaceBasket = {
  associatedUser: string;
  basketId: string;
  basketStatus: string;
  lineItems: {
    variantId: string;
    quantity: number;
    price: number;
    originPrice: number;
    productDetails: ProductContract;
  }[];
  subtotal: number;
  discount: number;
  basketTotal: number;
  shippingFee: number;
  dateCreated: string;
  dateModified: string;
  minimumSpend: number;
};

export class Basket {
  constructor(private readonly client: ApolloClient) {}

  getBasket(accessToken: string | null | undefined, associatedUser: string) {
    return queryPart<MarketplaceBasket>(this.client, GET_BASKET, { accessToken, associatedUser });
  }
}
