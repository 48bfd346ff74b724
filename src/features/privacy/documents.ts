/*
 * Defines the GraphQL query that reads a customer's consents and the mutation that stores the
 * answers, both typed with their results and variables.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { ConsentFlow, ConsentOption } from './types';

/**
 * A reader must handle null at three levels: `consent`, its list and a single entry.
 */
export const GET_USER_AGREEMENTS_v2: TypedDocumentNode<
  { consent: { consentOptions: (ConsentOption | null)[] | null } | null },
  { locale: string; newStatusFlow: boolean; flow?: ConsentFlow }
> = gql`
  query getConsent($locale: String, $newStatusFlow: Boolean, $flow: String) {
    consent(locale: $locale, newStatusFlow: $newStatusFlow, flow: $flow) {
      consentOptions { id status transactionStatus label description }
      termsCondition { id status transactionStatus label description }
    }
  }
`;

/**
 * `receipt` can be null inside an existing `consentUpdate`, so the two cases need separate checks.
 */
export const SET_USER_AGREEMENTS_V2: TypedDocumentNode<
  { consentUpdate: { receipt: string | null } | null },
  { purposes: { id: string; accepted: boolean }[]; newStatusFlow: boolean }
> = gql`
  mutation consentUpdate($purposes: [PurposeConsentInput!]!, $newStatusFlow: Boolean) {
    consentUpdate(purposes: $purposes, newStatusFlow: $newStatusFlow) { receipt }
  }
`;
