import { randomUUID } from 'node:crypto';
import { Refusal } from '../core/replies';
import { memory } from '../core/state';
import type { Service } from '../core/types';
import { type Purpose, payLaterPurposes, shopPurposes, termsPurpose } from '../data/consents';
import { termsArticle } from '../data/content/legalPages';
import { customers } from '../data/customers';
import { requireCustomer } from './auth';

type Answer = 'ACTIVE' | 'WITHDRAWN' | 'NOT_GIVEN' | null;
type Answers = Record<string, Answer>;
type Someone = { id: string };

const answering = (purposes: Purpose[], answer: Answer): Answers =>
  Object.fromEntries(purposes.map(({ id }) => [id, answer]));

/** The first sample customer has given all consents that the shop asks for. The other customers have not answered yet. */
const state = memory(() => ({
  answers: {
    [customers[0].id]: { ...answering(shopPurposes, 'ACTIVE'), ...answering(payLaterPurposes, 'NOT_GIVEN') },
  } as Record<string, Answers>,
  retired: [] as string[],
}));

/** The customer's answers to the consents, by the id of the consent's purpose. */
export const consentAnswers = ({ id }: Someone): Answers => state.answers[id] ?? {};

export function answerConsents(customer: Someone, answers: Answers = answering(shopPurposes, 'ACTIVE')) {
  state.answers[customer.id] = { ...consentAnswers(customer), ...answers };
}

/** Marks the purpose of a consent as outdated, as if the retailer had changed its text. */
export const retirePurpose = (id: string) => void state.retired.push(id);

const termsPage = {
  title: termsArticle.title[0],
  body: termsArticle.sections.map(({ text }) => `<p>${text[0]}</p>`).join(''),
};

const isPurpose = (id: string) => [...shopPurposes, ...payLaterPurposes].some((known) => known.id === id);

export const consent: Service = {
  graphql: [
    {
      endpoints: ['user'],
      schema: `
        type ConsentOption { id: ID!, status: String!, transactionStatus: String, label: String, description: String }
        type Consent { consentOptions: [ConsentOption], termsCondition: ConsentOption }
        type ConsentReceipt { receipt: String }
        input PurposeConsentInput { id: ID!, accepted: Boolean! }
        extend type Query { consent(locale: String, newStatusFlow: Boolean, flow: String): Consent }
        extend type Mutation { consentUpdate(purposes: [PurposeConsentInput!]!, newStatusFlow: Boolean): ConsentReceipt }
      `,
      resolvers: {
        consent({ locale, flow }: { locale?: string; flow?: string }, request) {
          const answers = consentAnswers(requireCustomer(request));
          const present = ({ id, en, th }: Purpose) => ({
            id,
            status: state.retired.includes(id) ? 'RETIRED' : 'ACTIVE',
            transactionStatus: answers[id],
            ...(locale === 'en' ? en : th),
          });
          return {
            consentOptions: (flow === 'fundova' ? payLaterPurposes : shopPurposes).map(present),
            termsCondition: present(termsPurpose),
          };
        },
        consentUpdate({ purposes }: { purposes: { id: string; accepted: boolean }[] }, request) {
          const customer = requireCustomer(request);
          if (!purposes.every(({ id }) => isPurpose(id))) throw new Refusal(400, 'Unknown purpose');
          for (const { id, accepted } of purposes)
            answerConsents(customer, { [id]: accepted ? 'ACTIVE' : 'WITHDRAWN' });
          return { receipt: randomUUID() };
        },
      },
    },
    {
      endpoints: ['storefront'],
      schema:
        'type ShopPage { title: String!, body: String! }  extend type Query { page(handle: String!): ShopPage }',
      resolvers: {
        page: ({ handle }: { handle: string }) => (handle === 'terms-conditions' ? termsPage : null),
      },
    },
  ],
};
