import { randomInt, randomUUID } from 'node:crypto';
import { Refusal } from '../core/replies';
import { memory } from '../core/state';
import type { Service } from '../core/types';
import { customers } from '../data/customers';
import { requireCustomer } from './auth';
import { cardsOf } from './membership';
import { setLocale, userDetails } from './user';

type Ticket = { token: string; refCode: string; otp: string };

const state = memory(() => ({
  tickets: [] as (Ticket & { mobile: string })[],
  kyc: {} as Record<string, object>,
}));

/** The newest one-time password for a mobile number. No text message is really sent. */
export const otpSentTo = (mobile: string) =>
  state.tickets.findLast((ticket) => ticket.mobile === mobile)?.otp;
export const kycOf = (customerId: string) => state.kyc[customerId];

const mainGroup = {
  id: 1,
  code: '2',
  nameEn: 'Hotels, restaurants and catering',
  nameTh: 'โรงแรม ร้านอาหาร และจัดเลี้ยง',
  defaultCustomerType: customers[0].customerType,
};
const subGroup = {
  id: 1,
  code: '22',
  nameEn: 'Food and drink',
  nameTh: 'อาหารและเครื่องดื่ม',
  mainCustomerGroup: mainGroup,
};

function generateTovakClickOtp({ mobile }: { mobile: string }) {
  const token = randomUUID();
  const ticket = {
    mobile,
    token,
    refCode: token.slice(0, 4).toUpperCase(),
    otp: String(randomInt(100_000, 1_000_000)),
  };
  state.tickets.push(ticket);
  return ticket;
}

function ensureOtpAndGetTovakClickUser({ otp, token, refCode }: Ticket) {
  const ticket = state.tickets.find(
    (sent) => sent.token === token && sent.refCode === refCode && sent.otp === otp,
  );
  if (!ticket) throw new Refusal(400, 'Invalid OTP');
  const customer = customers.find(({ mobile }) => mobile === ticket.mobile);
  if (!customer) throw new Refusal(404, 'User not found');
  return { ...customer, tovakMemberNo: cardsOf(customer)[0]?.cardNumber };
}

/** Finds customers by phone number or email, and lists the types of business. */
export const customerDirectory: Service = {
  graphql: [
    {
      endpoints: ['user'],
      schema: `
        type MainCustomerGroup { id: Int!, code: String!, nameEn: String!, nameTh: String!, defaultCustomerType: CustomerType! }
        type SubCustomerGroup { id: Int!, code: String!, nameEn: String!, nameTh: String!, mainCustomerGroup: MainCustomerGroup! }
        extend type CustomerType { subCustomerGroup: SubCustomerGroup }
        type OtpTicket { token: String!, refCode: String! }
        type ClickUser { firstName: String, lastName: String, email: String, mobile: String, tovakMemberNo: String }
        type FoundUser { id: ID!, email: String, mobile: String, displayName: String }
        enum Locale { EN TH }
        input updateCustomerInput { locale: Locale, customerTypeId: Int, firstName: String, lastName: String, displayName: String }
        extend type Query {
          customerMainGroups: [MainCustomerGroup!]!
          subCustomerGroups: [SubCustomerGroup!]!
          customerTypes: [CustomerType!]!
          generateTovakClickOtp(mobile: String!): OtpTicket!
          ensureOtpAndGetTovakClickUser(otp: String!, token: String!, refCode: String!): ClickUser!
          getUsersByAttributes(mobile: String, email: String): [FoundUser!]!
        }
        extend type Mutation { updateCustomerDetails(updateCustomerInput: updateCustomerInput!): UserDetails! }
      `,
      resolvers: {
        customerMainGroups: () => [mainGroup],
        subCustomerGroups: () => [subGroup],
        customerTypes: () =>
          customers.map(({ customerType }) => ({ ...customerType, subCustomerGroup: subGroup })),
        generateTovakClickOtp,
        ensureOtpAndGetTovakClickUser,
        getUsersByAttributes({ mobile, email }: { mobile?: string; email?: string }, request) {
          requireCustomer(request);
          return customers.filter((customer) => customer.mobile === mobile || customer.email === email);
        },
        updateCustomerDetails(
          { updateCustomerInput }: { updateCustomerInput: { locale?: string } },
          request,
        ) {
          const customer = requireCustomer(request);
          const { locale, ...kyc } = updateCustomerInput;
          if (locale) setLocale(customer, locale);
          state.kyc[customer.id] = { ...kycOf(customer.id), ...kyc };
          return userDetails(customer);
        },
      },
    },
  ],
};
