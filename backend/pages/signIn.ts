import { randomUUID } from 'node:crypto';
import { Refusal } from '../core/replies';
import { memory } from '../core/state';
import { type Customer, customers } from '../data/customers';
import { openSession } from '../services/auth';
import { setLocale } from '../services/user';
import { formOf, formReply, message, page, type Visit } from './layout';
import { markup } from './markup';

const state = memory(() => ({ registered: [] as Customer[] }));
const everyone = (): Customer[] => [...customers, ...state.registered];

const sessionOf = (customer: Customer) => ({
  customerId: customer.cognitoUserId,
  sessionId: openSession(customer).sessionId,
});

function signInPage({ say, language, request }: Visit) {
  const title = say('Welcome back', 'ยินดีต้อนรับกลับมา');
  const choices = everyone().map(
    ({ id, displayName, firstName, lastName, customerType }) => markup`
      <button class="choice" name="customer" value="${id}">
        <span class="initial" aria-hidden="true">${[...displayName][0]}</span>
        <span><strong>${displayName}</strong><small>${firstName} ${lastName} · ${say(customerType.nameEn, customerType.nameTh)}</small></span>
      </button>`,
  );
  const body = markup`
    <div class="brand">Tovak Qor</div>
    <h1>${title}</h1>
    <p>${say('Choose a sample account. None needs a password.', 'เลือกบัญชีตัวอย่าง ไม่ต้องใช้รหัสผ่าน')}</p>
    <form>${choices}</form>
    <p class="aside">${say('New here?', 'ยังไม่มีบัญชี?')}
      <a href="/${language}/auth/register${request.url.search}">${say('Create an account', 'สร้างบัญชี')}</a></p>`;
  return { title, body };
}

/**
 * Signs the customer in. Also stores the language of the sign-in page in the account, for pages without a language in their
 * URL.
 */
function signIn({ request, language }: Visit) {
  const customer = everyone().find(({ id }) => id === formOf(request).get('customer'));
  if (!customer) throw new Refusal(404, 'No such customer');
  setLocale(customer, language.toUpperCase());
  return formReply(message('SIGNIN', sessionOf(customer)));
}

function registrationPage({ say, language, request }: Visit) {
  const title = say('Create your account', 'สร้างบัญชีของคุณ');
  const body = markup`
    <div class="brand">Tovak Qor</div>
    <h1>${title}</h1>
    <p>${say('Wholesale prices, delivered to your business.', 'สินค้าราคาส่ง จัดส่งถึงร้านของคุณ')}</p>
    <form>
      <label>${say('Business name', 'ชื่อร้าน')}<input name="displayName" required maxlength="60"></label>
      <label>${say('First name', 'ชื่อ')}<input name="firstName" required maxlength="40"></label>
      <label>${say('Last name', 'นามสกุล')}<input name="lastName" required maxlength="40"></label>
      <label>${say('Mobile number', 'เบอร์มือถือ')}<input name="mobile" type="tel" required pattern="0[0-9]{9}" placeholder="0812345678"></label>
      <button>${say('Create account', 'สร้างบัญชี')}</button>
    </form>
    <p class="aside">${say('Already a customer?', 'มีบัญชีอยู่แล้ว?')}
      <a href="/${language}/auth/login${request.url.search}">${say('Log in', 'เข้าสู่ระบบ')}</a></p>`;
  return { title, body };
}

function register({ request, language }: Visit) {
  const field = (name: string) => {
    const value = formOf(request).get(name)?.trim();
    if (!value) throw new Refusal(400, `${name} is missing`);
    return value;
  };
  const id = String(2001 + state.registered.length);
  const customer: Customer = {
    ...customers[0],
    id,
    tovakUserId: `TQ-${id}`,
    cognitoUserId: randomUUID(),
    displayName: field('displayName'),
    firstName: field('firstName'),
    lastName: field('lastName'),
    mobile: field('mobile'),
    email: `customer${id}@example.com`,
    locale: language.toUpperCase(),
  };
  state.registered.push(customer);
  const session = sessionOf(customer);
  return formReply(
    message('REGISTRATION', session),
    `/${language}/account/membership?view=mobile&sessionId=${session.sessionId}`,
  );
}

export const signInPages = [
  ...page('/auth/login', signInPage, { submit: signIn }),
  ...page('/auth/register', registrationPage, { submit: register }),
];
