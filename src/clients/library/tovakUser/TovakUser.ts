import type { ApolloClient } from '@apollo/client';
import type { CustomerType } from '@/features/account/types';
import type { TovakMembership } from '@/features/membership/types';
import { mutatePart, queryData, queryField } from '../request';
import * as documents from './documents';

export type OtpTicket = { token: string; refCode: string };
export type ClickUser = Record<
  'firstName' | 'lastName' | 'email' | 'mobile' | 'tovakMemberNo',
  string | null
>;
export type FoundUser = { id: string } & Record<'email' | 'mobile' | 'displayName', string | null>;

type Parent = Pick<CustomerType, 'id'>;
export type CustomerGrouping = {
  customerMainGroups: (CustomerType & { defaultCustomerType: CustomerType })[];
  subCustomerGroups: (CustomerType & { mainCustomerGroup: Parent })[];
  customerTypes: (CustomerType & { subCustomerGroup: Parent })[];
};

export class TovakUser {
  constructor(private readonly client: ApolloClient) {}

  getMembershipCards(withAlcoholExpiry: boolean) {
    return queryField<TovakMembership[]>(this.client, documents.GET_MEMBERSHIP_CARDS(withAlcoholExpiry));
  }

  syncMembershipCards() {
    return queryField<TovakMembership[]>(this.client, documents.SYNC_MEMBERSHIP_CARDS);
  }

  linkTovakMembershipCard(cardNumber: string) {
    return mutatePart<{ cardNumber: string }>(this.client, documents.LINK_TOVAK_MEMBERSHIP_CARD, {
      cardNumber,
    });
  }

  async generateMembershipCards() {
    const { data } = await this.client.mutate({
      mutation: documents.GENERATE_MEMBERSHIP_CARD,
    });
    return (
      (data as { generateMemerbshipId?: TovakMembership | null } | null)?.generateMemerbshipId ?? undefined
    );
  }

  generateTovakClickOtp(mobile: string) {
    return queryField<OtpTicket>(this.client, documents.GENERATE_TOVAK_CLICK_OTP, { mobile });
  }

  ensureOtpAndGetTovakClickUser({ otp, token, refCode }: OtpTicket & { otp: string }) {
    return queryField<ClickUser>(this.client, documents.ENSURE_OTP_AND_GET_TOVAK_CLICK_USER, {
      otp,
      token,
      refCode,
    });
  }

  getCustomerMainGroups() {
    return queryData<CustomerGrouping>(this.client, documents.GET_CUSTOMER_MAIN_GROUPS);
  }

  getCustomerType() {
    return queryData<{ getUserDetails: { customerType: CustomerType | null } }>(
      this.client,
      documents.GET_CUSTOMER_TYPE,
    );
  }

  async updateCustomerDetails(kycInput: object) {
    const { data } = await this.client.mutate({
      mutation: documents.UPDATE_CUSTOMER_DETAILS,
      variables: { kycInput },
    });
    return (data ?? undefined) as { updateCustomerDetails: { id: string } } | undefined;
  }

  getUserByAttributes({ email, phone }: { email?: string; phone?: string }) {
    return queryField<FoundUser[]>(this.client, documents.GET_USER_BY_ATTRIBUTES, { mobile: phone, email });
  }
}
