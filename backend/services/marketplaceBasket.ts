import type { Service } from '../core/types';

/**
 * The marketplace service has a basket of its own, which the client library can read. The app fills only the basket of the
 * basket service, so this one is always empty.
 */
export const marketplaceBasket: Service = {
  graphql: [
    {
      endpoints: ['marketplace'],
      schema: `
        type MarketplaceBasketLine {
          variantId: String!, quantity: Float!, price: Float!, originPrice: Float!, productDetails: CatalogueProduct!
        }
        type MarketplaceBasket {
          associatedUser: String!, basketId: String, basketStatus: String, lineItems: [MarketplaceBasketLine!]!
          subtotal: Float!, discount: Float!, basketTotal: Float!, shippingFee: Float!, minimumSpend: Float
          dateCreated: String, dateModified: String
        }
        extend type Query { basket(accessToken: String, associatedUser: String!): MarketplaceBasket! }
      `,
      resolvers: {
        basket: ({ associatedUser }: { associatedUser: string }) => ({
          associatedUser,
          lineItems: [],
          subtotal: 0,
          discount: 0,
          basketTotal: 0,
          shippingFee: 0,
        }),
      },
    },
  ],
};
