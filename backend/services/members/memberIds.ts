import { Refusal } from '../../core/replies';
import { memory } from '../../core/state';
import type { Request, Service } from '../../core/types';
import type { Customer } from '../../data/customers';
import { requireCustomer } from '../auth';
import { issueCard } from '../membership';
import { submitPapers } from './documents';
import { LICENCE } from './papers';

/** Identity documents that already have a member card. No second card is issued for them. */
export const TAKEN_DOCUMENTS = { NATIONAL_ID: '1100100100116', PASSPORT: 'AA1001001' };

type Input = {
  documentType: string;
  documentNumber: string;
  verify?: boolean;
  businessDocument?: { type: string; licenseNumber?: string; expiryDate?: string }[];
};
type Arguments = { GenerateMembershipCardInput: Input };

const state = memory(() => ({ taken: Object.values(TAKEN_DOCUMENTS) }));

function requireUnused({ documentType, documentNumber }: Input) {
  if (state.taken.includes(documentNumber)) throw new Refusal(409, `This ${documentType}, already exists`);
}

function generate(customer: Customer, input: Input) {
  requireUnused(input);
  state.taken.push(input.documentNumber);
  return Object.assign(issueCard(customer), { documentType: input.documentType });
}

function generateMembershipCardV2({ GenerateMembershipCardInput: input }: Arguments, request: Request) {
  const customer = requireCustomer(request);
  requireUnused(input);
  if (input.verify) return { __typename: 'VerifyTovakCard', valid: /^\w{6,13}$/.test(input.documentNumber) };

  const card = generate(customer, input);
  const licence = input.businessDocument?.find(({ type }) => type === LICENCE);
  const expiryDate =
    licence?.expiryDate && `${licence.expiryDate.split('/').reverse().join('-')}T00:00:00.000Z`;
  card.alcoholOtpn = Boolean(licence);
  submitPapers(customer, { licenseNumber: licence?.licenseNumber, expiryDate });
  return { __typename: 'TovakMembership', ...card };
}

export const memberIds: Service = {
  graphql: [
    {
      endpoints: ['user'],
      schema: `
        input BusinessDocumentInput { key: String!, type: String!, licenseNumber: String, expiryDate: String }
        input GenerateMembershipCardInput {
          documentType: String!, documentNumber: String!, name: String!, surname: String, gender: String, dob: String
          mobile: String, address: String, province: String, district: String, subdistrict: String, zipCode: String
          verify: Boolean, businessDocument: [BusinessDocumentInput!]
        }
        type VerifyTovakCard { valid: Boolean! }
        union GeneratedCard = VerifyTovakCard | TovakMembership
        extend type Mutation {
          generateMembershipCard(GenerateMembershipCardInput: GenerateMembershipCardInput!): TovakMembership
          generateMembershipCardV2(GenerateMembershipCardInput: GenerateMembershipCardInput!): GeneratedCard
        }
      `,
      resolvers: {
        generateMembershipCard: ({ GenerateMembershipCardInput: input }: Arguments, request) =>
          generate(requireCustomer(request), input),
        generateMembershipCardV2,
      },
    },
  ],
};
