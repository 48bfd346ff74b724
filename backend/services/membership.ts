import { Refusal } from '../core/replies';
import { memory } from '../core/state';
import { type Customer, customers } from '../data/customers';

const YEAR_MS = 365 * 24 * 60 * 60 * 1000;
/** A card that was issued in a store and is not linked to an account yet. */
export const UNLINKED_CARD_NUMBER = '00100200300478';

function newCard(cardNumber: string, holder: Customer) {
  return {
    id: `card-${cardNumber}`,
    cardNumber,
    status: 'Active',
    isDefault: false,
    isLinked: true,
    name: holder.displayName as string,
    nameTh: holder.displayName as string,
    vkaStatus: null as string | null,
    isVkaRegistered: false,
    isConsentsMigrated: true,
    alcoholExpiryDate: null as string | null,
    alcoholOtpn: false,
    businessType: null as string | null,
    documentType: null as string | null,
  };
}

export type MembershipCard = ReturnType<typeof newCard>;

const state = memory(() => ({
  cards: {
    [customers[0].id]: [
      {
        ...newCard('00100100100116', customers[0]),
        nameTh: 'ครัวมาลี',
        isDefault: true,
        alcoholOtpn: true,
        businessType: 'INDIVIDUAL',
        documentType: 'NATIONAL_ID',
        alcoholExpiryDate: new Date(Date.now() + YEAR_MS).toISOString(),
      },
      { ...newCard('00100100100224', customers[0]), name: "Malee's Catering", nameTh: 'มาลีจัดเลี้ยง' },
    ],
    // This customer has not chosen a default card yet.
    [customers[2].id]: ['00100300100312', '00100300100420'].map((number) => newCard(number, customers[2])),
  } as Record<string, MembershipCard[]>,
}));

/** The customer's member cards. Returns the stored list, so that tests and other services can change it. */
export function cardsOf(customer: Customer): MembershipCard[] {
  state.cards[customer.id] ??= [];
  return state.cards[customer.id] ?? [];
}

/** Adds a card. A customer's first card becomes the default card. */
export function addCard(customer: Customer, cardNumber: string) {
  const cards = cardsOf(customer);
  const card = { ...newCard(cardNumber, customer), isDefault: cards.length === 0 };
  cards.push(card);
  return card;
}

/** Links a card to the customer and makes it the default card. */
export function linkCard(customer: Customer, cardNumber: string) {
  const own = cardsOf(customer).find((card) => card.cardNumber === cardNumber);
  const isTaken = Object.values(state.cards)
    .flat()
    .some((card) => card.cardNumber === cardNumber);
  if (!own && (isTaken || cardNumber !== UNLINKED_CARD_NUMBER))
    throw new Refusal(404, 'Membership card not found');
  const linked = own ?? addCard(customer, cardNumber);
  for (const card of cardsOf(customer)) card.isDefault = card === linked;
  return linked;
}

export function issueCard(customer: Customer) {
  return addCard(customer, `009${customer.id}${String(cardsOf(customer).length + 1).padStart(7, '0')}`);
}
