// Unused. Instead of the storefront service, the address book uses the user service, in `features/account/addresses`.
import type { ApolloClient } from '@apollo/client';
import type { Edges } from '@/clients/library/product/models';
import { mutatePart, queryField, queryPart, required } from '@/clients/library/request';
import type { CustomerUserError } from '../customer/userErrors';
import * as documents from './documents';

const PAGE_SIZE = 100;

type TextField =
  | 'firstName'
  | 'lastName'
  | 'address1'
  | 'address2'
  | 'company'
  | 'city'
  | 'province'
  | 'country'
  | 'phone'
  | 'zip';
export type MailingAddressInput = Partial<Record<TextField, string>>;
export type MailingAddress = Record<TextField, string | null> & {
  id: string;
  latitude: number | null;
  longitude: number | null;
};

type Outcome<Result> = Result & { customerUserErrors: CustomerUserError[] };
type Saved = Outcome<{ customerAddress: MailingAddress | null }>;
type AddressPage = Edges<MailingAddress> & { pageInfo: { hasNextPage: boolean; hasPreviousPage: boolean } };

/** Loads and changes a customer's addresses in the storefront service. */
export class Address {
  constructor(private readonly client: ApolloClient) {}

  async getAddresses(customerAccessToken: string, first = PAGE_SIZE) {
    const customer = await queryField<{ addresses: AddressPage }>(this.client, documents.GET_ADDRESS_LIST, {
      customerAccessToken,
      first,
    });
    return {
      items: customer?.addresses.edges.map(({ node }) => node),
      pageInfo: customer?.addresses.pageInfo,
    };
  }

  async getDefaultAddress(customerAccessToken: string) {
    const customer = await queryPart<{ defaultAddress: MailingAddress | null }>(
      this.client,
      documents.GET_DEFAULT_ADDRESS,
      { customerAccessToken },
    );
    return customer.defaultAddress;
  }

  createAddress(customerAccessToken: string, address: MailingAddressInput) {
    return mutatePart<Saved>(this.client, documents.CREATE_ADDRESS, { address, customerAccessToken });
  }

  updateAddress(customerAccessToken: string, id: string, address: MailingAddressInput) {
    return mutatePart<Saved>(this.client, documents.UPDATE_ADDRESS, { address, customerAccessToken, id });
  }

  deleteAddress(customerAccessToken: string, id: string) {
    return mutatePart<Outcome<{ deletedCustomerAddressId: string | null }>>(
      this.client,
      documents.DELETE_ADDRESS,
      { customerAccessToken, id },
    );
  }

  async updateDefaultAddress(customerAccessToken: string, addressId: string) {
    const { customer, customerUserErrors } = await mutatePart<
      Outcome<{ customer: { defaultAddress: { id: string } | null } | null }>
    >(this.client, documents.UPDATE_DEFAULT_ADDRESS, { addressId, customerAccessToken });
    return { defaultAddressId: required(customer).defaultAddress?.id, customerUserErrors };
  }
}
