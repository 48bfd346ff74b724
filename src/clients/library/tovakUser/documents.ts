import { gql } from '@apollo/client';

const NAMES = 'id code nameEn nameTh';

export const GET_MEMBERSHIP_CARDS = (withAlcoholExpiry: boolean) => gql`
  query getTovakMembershipCards {
    getTovakMembershipCards {
      id cardNumber status isDefault isLinked vkaStatus ${withAlcoholExpiry ? 'alcoholExpiryDate' : ''}
    }
  }
`;

export const SYNC_MEMBERSHIP_CARDS = gql`
  query syncTovakMembershipCards {
    syncTovakMembershipCards { id isDefault status isLinked cardNumber isNew }
  }
`;

export const LINK_TOVAK_MEMBERSHIP_CARD = gql`
  mutation linkTovakMembershipCard($cardNumber: String!) {
    linkTovakMembershipCard(cardNumber: $cardNumber) { cardNumber }
  }
`;

// The field's name is misspelled in the user service.
export const GENERATE_MEMBERSHIP_CARD = gql`
  mutation { generateMemerbshipId { id cardNumber isDefault isLinked } }
`;

export const GENERATE_TOVAK_CLICK_OTP = gql`
  query GenerateTovakClickOtp($mobile: String!) {
    generateTovakClickOtp(mobile: $mobile) { token refCode }
  }
`;

export const ENSURE_OTP_AND_GET_TOVAK_CLICK_USER = gql`
  query EnsureOtpAndGetTovakClickUser($otp: String!, $token: String!, $refCode: String!) {
    ensureOtpAndGetTovakClickUser(otp: $otp, token: $token, refCode: $refCode) {
      firstName lastName email mobile tovakMemberNo
    }
  }
`;

export const GET_CUSTOMER_MAIN_GROUPS = gql`
  query {
    customerMainGroups { ${NAMES} defaultCustomerType { ${NAMES} } }
    subCustomerGroups { ${NAMES} mainCustomerGroup { id } }
    customerTypes { ${NAMES} subCustomerGroup { id } }
  }
`;

export const GET_CUSTOMER_TYPE = gql`
  query getUserDetails { getUserDetails { customerType { ${NAMES} } } }
`;

export const UPDATE_CUSTOMER_DETAILS = gql`
  mutation ($kycInput: updateCustomerInput!) {
    updateCustomerDetails(updateCustomerInput: $kycInput) { id }
  }
`;

export const GET_USER_BY_ATTRIBUTES = gql`
  query GetUsersByAttributes($mobile: String, $email: String) {
    getUsersByAttributes(mobile: $mobile, email: $email) { id email mobile displayName }
  }
`;
