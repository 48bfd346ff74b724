import { gql, type TypedDocumentNode } from '@apollo/client';
import type { ComplexPromotion } from '../types';

export const GET_KX9_PROMOTION: TypedDocumentNode<{ getKX9Promotions: ComplexPromotion[] | null }> = gql`
  query (
    $ids: [String!], $skuIds: [String!], $tovakIds: [String!], $storeCodes: [String!]
    $conditionFilter: String!, $lang: String!
  ) {
    getKX9Promotions(
      ids: $ids, storeCodes: $storeCodes, skuIds: $skuIds, tovakIds: $tovakIds
      conditionFilter: $conditionFilter, lang: $lang
    ) {
      itemId promoId title description startDate endDate type subType
      meta {
        promoType promoAdviseDesc conditionType targetType targetValue
        list { itemIds itemTargetType itemTargetValue }
        rewardType rewardValue maxPerInvoice maxPerCustomer isTargeted
      }
    }
  }
`;
