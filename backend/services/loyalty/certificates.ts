/*
 * Lists the tax and citizen certificates of a member card with masked numbers, and checks the last
 * four digits that a member enters. Each listed certificate carries a checksum, which the client
 * sends back to say which one it means. Nothing is stored between the two requests: the checksums
 * are worked out again and compared. The numbers themselves are shared by all cards.
 */
import { createHash } from 'node:crypto';
import { Refusal } from '../../core/replies';
import { memory } from '../../core/state';
import type { Request, Service } from '../../core/types';
import { requireCustomer } from '../auth';
import { cardsOf } from '../membership';

type Card = { cardNumber: string; campaignName: string };
type Attempt = Card & Record<'certificateTypeID' | 'last4DigitsID' | 'checksum' | 'maskedID', string>;

/** The tax number and the citizen number, which are the same for all sample cards. */
const state = memory(() => ({ numbers: { TAX_ID: '0105500001234', CITIZEN_ID: '1100500005678' } }));

/**
 * Replaces both numbers for every card. Later requests use them at once, because `certificatesOf`
 * reads the state on each call.
 */
export function setCertificateNumbers(numbers: typeof state.numbers) {
  state.numbers = numbers;
}

/**
 * Finds a card among the customer's own. Another customer's card gives the same 404 as a number
 * that doesn't exist.
 */
function ownCard({ cardNumber }: Card, request: Request) {
  const card = cardsOf(requireCustomer(request)).find((own) => own.cardNumber === cardNumber);
  if (!card) throw new Refusal(404, 'Membership card not found');
  return card;
}

/**
 * 0105500001234 is masked as 010550000XXXX. The checksum depends on the card, campaign and type
 * but not on the number, so it stays the same when the numbers are replaced. `number` is for the
 * check below; the schema's `Certificate` type has no such field.
 */
const certificatesOf = ({ cardNumber, campaignName }: Card) =>
  Object.entries(state.numbers).map(([certificateTypeID, number]) => ({
    certificateTypeID,
    number,
    maskedID: number.replace(/.{4}$/, 'XXXX'),
    checksum: createHash('sha512').update(`${cardNumber} ${campaignName} ${certificateTypeID}`).digest('hex'),
    valid: /^\d{13}$/.test(number),
  }));

const getListCertificateId = ({ data }: { data: Card }, request: Request) => ({
  ...data,
  customerName: ownCard(data, request).name,
  address: '88/12 Soi Lat Phrao 130, Bang Kapi, Bangkok 10240',
  certificates: certificatesOf(data),
});

/**
 * The checksum alone picks the certificate; the type and mask sent along are just echoed. An
 * unknown checksum or a number that isn't 13 digits gives a false `status`, not an error.
 */
function verifyCertificateID({ data }: { data: Attempt }, request: Request) {
  ownCard(data, request);
  const certificate = certificatesOf(data).find(({ checksum }) => checksum === data.checksum);
  return {
    ...data,
    status: Boolean(certificate?.valid) && certificate?.number.slice(-4) === data.last4DigitsID,
  };
}

export const certificates: Service = {
  graphql: [
    {
      endpoints: ['user'],
      schema: `
        input CertificateListInput { campaignName: String!, cardNumber: String! }
        input VerificationIdInput {
          cardNumber: String!, campaignName: String!, certificateTypeID: String!, last4DigitsID: String!
          checksum: String!, maskedID: String!
        }
        type Certificate { maskedID: String!, certificateTypeID: String!, checksum: String!, valid: Boolean! }
        type CertificateList {
          customerName: String, address: String, campaignName: String!, cardNumber: String!, certificates: [Certificate!]!
        }
        type CertificateCheck {
          certificateTypeID: String!, campaignName: String!, cardNumber: String!, status: Boolean!, checksum: String!
        }
        extend type Query {
          getListCertificateId(data: CertificateListInput!): CertificateList
          verifyCertificateID(data: VerificationIdInput!): CertificateCheck
        }
      `,
      resolvers: { getListCertificateId, verifyCertificateID },
    },
  ],
};
