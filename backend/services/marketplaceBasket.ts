import type { Service } from '../core/types';

/** The basket in the marketplace service. It is always empty, because the app stores its basket in another service. */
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
