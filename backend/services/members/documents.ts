import { Refusal } from '../../core/replies';
import type { Request, Service } from '../../core/types';
import type { Customer } from '../../data/customers';
import { requireCustomer } from '../auth';
import { defaultCardOf, LICENCE, paperOf, papersOf, removePapers } from './papers';

type Stored = { key: string; documentType: string };
type Update = { licenseNumber?: string; expiryDate?: string; businessType?: string; alcoholOtpn?: boolean };

/** Submits all drafts for review. With a `licenseNumber`, first updates the alcohol licence, which is then reviewed again. */
export function submitPapers(customer: Customer, { licenseNumber, expiryDate }: Update) {
  const licence = paperOf(customer, LICENCE);
  if (licence && licenseNumber)
    Object.assign(licence, { licenseNumber, expiryDate, status: 'DRAFT', comments: null });
  for (const paper of papersOf(customer)) if (paper.status === 'DRAFT') paper.status = 'UNDER_REVIEW';
}

/**
 * Changes the member card's business type, or whether the customer wants to buy alcohol. If both values are missing, submits
 * the documents for review.
 */
function updateUserDocumentV2(update: Update, request: Request) {
  const customer = requireCustomer(request);
  const { businessType, alcoholOtpn } = update;
  const card = defaultCardOf(customer);

  if (businessType === undefined && alcoholOtpn === undefined) submitPapers(customer, update);
  if (alcoholOtpn === false) removePapers(customer, ({ documentType }) => documentType === LICENCE);
  if (!card) return null;
  if (businessType && businessType !== (card.businessType ?? 'INDIVIDUAL'))
    removePapers(customer, () => true);
  card.businessType = businessType ?? card.businessType;
  card.alcoholOtpn = alcoholOtpn ?? card.alcoholOtpn;
  return { ...card, document: paperOf(customer, LICENCE) };
}

function updateUserDocument({ key, documentType }: Stored, request: Request) {
  const paper = paperOf(requireCustomer(request), documentType);
  if (paper?.key !== key) throw new Refusal(404, 'Document not found');
  return paper;
}

export const documents: Service = {
  graphql: [
    {
      endpoints: ['user'],
      schema: `
        scalar DateTime
        type UserDocument {
          id: ID!, key: String!, documentType: String!, status: String
          licenseNumber: String, expiryDate: DateTime, comments: String
        }
        type RemovedFiles { status: Boolean! }
        extend type TovakMembership { document: UserDocument }
        extend type Query { getUserDocuments: [UserDocument!] }
        extend type Mutation {
          updateUserDocument(documentType: String!, key: String!): UserDocument
          updateUserDocumentV2(
            licenseNumber: String, expiryDate: DateTime, name: String, businessType: String, alcoholOtpn: Boolean
          ): TovakMembership
          removeFiles(documentType: String!, key: String!): RemovedFiles!
        }
      `,
      resolvers: {
        getUserDocuments: (_: object, request) => papersOf(requireCustomer(request)),
        updateUserDocument,
        updateUserDocumentV2,
        removeFiles: ({ key }: Stored, request) => ({
          status: removePapers(requireCustomer(request), (paper) => paper.key === key),
        }),
      },
    },
  ],
};
