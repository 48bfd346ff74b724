import { gql, type TypedDocumentNode } from '@apollo/client';
import type { CreatedCheckout } from './types';

export const CREATE_CHECKOUT_FROM_SERVICE_V2: TypedDocumentNode<
  { createCheckoutV2: CreatedCheckout | null },
  { input: object }
> = gql`
  mutation ($input: CreateCheckoutV2Input!) {
    createCheckoutV2(input: $input) { id checkoutURL }
  }
`;

export const CREATE_DIRECT_CHECKOUT_FROM_SERVICE: TypedDocumentNode<
  { createDirectCheckout: CreatedCheckout | null },
  { input: object; basketItem: { productId: string; quantity: number }[] }
> = gql`
  mutation ($input: DirectCheckoutCreateInput!, $basketItem: [BasketItemInput!]!) {
    createDirectCheckout(input: $input, basketItem: $basketItem) { id checkoutURL }
  }
`;
