import { DocumentStatusType, type UserDocument } from '../types';

const { REJECTED, EXPIRED, EXPIRE_SOON, UNDER_REVIEW, VERIFIED } = DocumentStatusType;

type Status = DocumentStatusType | null | undefined;

export const mostUrgentStatus = (documents: readonly UserDocument[]) =>
  [REJECTED, EXPIRED, EXPIRE_SOON, UNDER_REVIEW, VERIFIED].find((status) =>
    documents.some((document) => document.status === status),
  );

/** Whether the document is under review or accepted. The customer can't delete such a document. */
export const isOutOfHand = (status: Status) =>
  status === UNDER_REVIEW || status === VERIFIED || status === EXPIRE_SOON;

export const needsReplacing = (status: Status) => status === REJECTED || status === EXPIRED;

export const locksLicenceFields = (status: Status) => isOutOfHand(status) || status === EXPIRED;
