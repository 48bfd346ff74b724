import { gql } from '@apollo/client';

export const CARD_WITH_POINTS =
  'id cardNumber isLinked isDefault nameTh name isConsentsMigrated total_points expiringPoints { points }';

export const GET_POINTS_V2 = gql`
  query getTovakMembershipCards {
    getTovakMembershipCards {
      ${CARD_WITH_POINTS} vkaStatus isVkaRegistered businessType documentType alcoholOtpn
    }
  }
`;
