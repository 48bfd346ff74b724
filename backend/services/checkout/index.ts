import { Refusal } from '../../core/replies';
import type { Request, Service } from '../../core/types';
import { addressAsSent, type SentAddress } from '../addresses/addressBook';
import { requireCustomer } from '../auth';
import type { LineInput } from '../basket/baskets';
import { checkoutOf, createCheckout, pricesOf } from './checkouts';

type Input = { shippingAddress: SentAddress; customAttributes?: { key: string; value: string }[] };

const pageOf = (id: string, { url }: Request) => `${url.origin}/checkouts/${id}`;

function create({ input, basketItem }: { input: Input; basketItem?: LineInput[] }, request: Request) {
  const customer = requireCustomer(request);
  const { id } = createCheckout(customer, {
    address: addressAsSent(customer, input.shippingAddress),
    memberCardId: input.customAttributes?.find(({ key }) => key === 'tovak_member_id')?.value,
    lines: basketItem,
  });
  return { id, checkoutURL: pageOf(id, request) };
}

/** Refuses every discount code, because vouchers are entered in the basket. */
function checkoutDiscountCodeApplyV2({ checkoutId }: { checkoutId: string }, request: Request) {
  const checkout = checkoutOf(requireCustomer(request), checkoutId);
  if (!checkout) throw new Refusal(404, 'Checkout not found');
  return {
    checkout: {
      id: checkoutId,
      webUrl: pageOf(checkoutId, request),
      totalPriceV2: { amount: pricesOf(checkout).total },
    },
    checkoutUserErrors: [
      { code: 'DISCOUNT_NOT_FOUND', field: ['discountCode'], message: 'Apply vouchers in the basket' },
    ],
  };
}

const INPUT_FIELDS = `
  zipCode: String!, subDistrict: String!, shippingAddress: ShippingAddressInput!
  customAttributes: [CustomAttributeInput!], clickId: String, clickIdSource: String
`;

export const checkout: Service = {
  graphql: [
    {
      endpoints: ['checkout'],
      schema: `
        input PlaceInput { id: String!, nameTh: String!, nameEn: String! }
        input ShippingAddressInput {
          id: String!, firstName: String!, lastName: String, address1: String!, address2: String, company: String
          city: String!, province: String!, provinceCode: String!, country: String, countryCode: String
          latitude: Float, longitude: Float, userProvidedLatitude: Float, userProvidedLongitude: Float
          phone: String, zip: String!, subdistrict: String!, branchId: String, taxId: String
          provinceWithLocale: PlaceInput, districtWithLocale: PlaceInput, subDistrictWithLocale: PlaceInput
        }
        input CustomAttributeInput { key: String!, value: String! }
        input CreateCheckoutV2Input { ${INPUT_FIELDS} lang: String! }
        input DirectCheckoutCreateInput { ${INPUT_FIELDS} }
        input BasketItemInput { productId: String!, quantity: Int! }
        type CreatedCheckout { id: ID!, checkoutURL: String! }
        type CheckoutTotal { amount: Float! }
        type Checkout { id: ID!, webUrl: String!, totalPriceV2: CheckoutTotal! }
        type CheckoutUserError { code: String, field: [String!], message: String! }
        type DiscountResult { checkout: Checkout, checkoutUserErrors: [CheckoutUserError!]! }
        extend type Mutation {
          createCheckoutV2(input: CreateCheckoutV2Input!): CreatedCheckout!
          createDirectCheckout(input: DirectCheckoutCreateInput!, basketItem: [BasketItemInput!]!): CreatedCheckout!
          checkoutDiscountCodeApplyV2(discountCode: String!, checkoutId: ID!): DiscountResult!
        }
      `,
      resolvers: { createCheckoutV2: create, createDirectCheckout: create, checkoutDiscountCodeApplyV2 },
    },
  ],
};
