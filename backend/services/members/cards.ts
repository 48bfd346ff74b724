import { memory } from '../../core/state';
import type { Request, Service } from '../../core/types';
import type { Customer } from '../../data/customers';
import { requireCustomer } from '../auth';
import { balanceOf, expiringPointsOf } from '../loyalty/ledger';
import { addCard, cardsOf, issueCard, linkCard } from '../membership';

const state = memory(() => ({ unsynced: {} as Record<string, string[]> }));

/** Adds a missing card, as customer service would do. The app receives the card at its next sync. */
export function registerCard(customer: Customer, cardNumber: string) {
  state.unsynced[customer.id] = [...(state.unsynced[customer.id] ?? []), cardNumber];
}

/** The customer's cards, newest first. */
const listOf = (customer: Customer) => cardsOf(customer).toReversed();

function syncTovakMembershipCards(_: object, request: Request) {
  const customer = requireCustomer(request);
  const found = (state.unsynced[customer.id]?.splice(0) ?? []).map((number) => addCard(customer, number));
  return listOf(customer).map((card) => ({ ...card, isNew: found.includes(card) }));
}

const getTovakMembershipCards = (_: object, request: Request) =>
  listOf(requireCustomer(request)).map((card) => ({
    ...card,
    total_points: balanceOf(card.cardNumber),
    expiringPoints: { points: expiringPointsOf(card.cardNumber).at(-1)?.points ?? 0 },
  }));

export const cards: Service = {
  graphql: [
    {
      endpoints: ['user'],
      schema: `
        type CardExpiringPoints { points: Int! }
        type TovakMembership {
          id: ID!, cardNumber: String!, status: String!, isDefault: Boolean!, isLinked: Boolean!, isNew: Boolean
          name: String, nameTh: String, vkaStatus: String, isVkaRegistered: Boolean, isConsentsMigrated: Boolean
          total_points: Int, expiringPoints: CardExpiringPoints
          businessType: String, documentType: String, alcoholOtpn: Boolean, alcoholExpiryDate: String
        }
        extend type Query {
          getTovakMembershipCards: [TovakMembership!]!
          syncTovakMembershipCards: [TovakMembership!]!
        }
        extend type Mutation {
          linkTovakMembershipCard(cardNumber: String!): TovakMembership!
          generateMemerbshipId: TovakMembership!
        }
      `,
      resolvers: {
        getTovakMembershipCards,
        syncTovakMembershipCards,
        linkTovakMembershipCard: ({ cardNumber }: { cardNumber: string }, request) =>
          linkCard(requireCustomer(request), cardNumber),
        generateMemerbshipId: (_: object, request) => issueCard(requireCustomer(request)),
      },
    },
  ],
};
