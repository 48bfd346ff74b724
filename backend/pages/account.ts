/*
 * Serves two web pages about a customer's account: one shows the contact details, the other offers
 * a member ID. Both find the customer by the session id in the query, and look it up again on each
 * request. Without a matching session, a page shows the notice that the session has ended, while
 * the form's submit handler throws a refusal.
 */
import { Refusal } from '../core/replies';
import { openSessions } from '../services/auth';
import { cardsOf, issueCard } from '../services/membership';
import { formReply, message, page, tells, type Visit } from './layout';
import { markup } from './markup';

/**
 * A missing parameter gives null, which equals no session id that is a string, so the result is
 * undefined, just as for an unknown session.
 */
const customerOf = ({ request }: Visit) =>
  openSessions().find(({ sessionId }) => sessionId === request.url.searchParams.get('sessionId'))?.customer;

function sessionEndedPage({ say }: Visit) {
  const title = say('Your session has ended', 'เซสชันหมดอายุแล้ว');
  const advice = say('Close this page and log in again.', 'กรุณาปิดหน้านี้แล้วเข้าสู่ระบบอีกครั้ง');
  return { title, status: 401, body: markup`<h1>${title}</h1><p>${advice}</p>` };
}

function profilePage(visit: Visit) {
  const { say } = visit;
  const customer = customerOf(visit);
  if (!customer) return sessionEndedPage(visit);
  // The member ID is the number of the first card. A customer without cards has no first element,
  // so the text for "none yet" takes its place.
  const facts = [
    [say('Contact', 'ผู้ติดต่อ'), `${customer.firstName} ${customer.lastName}`],
    [say('Mobile number', 'เบอร์มือถือ'), customer.mobile],
    [say('Email', 'อีเมล'), customer.email],
    [say('Member ID', 'รหัสสมาชิก'), cardsOf(customer)[0]?.cardNumber ?? say('None yet', 'ยังไม่มี')],
  ];
  const body = markup`
    <h1>${customer.displayName}</h1>
    <p>${say(customer.customerType.nameEn, customer.customerType.nameTh)}</p>
    <dl>${facts.map(([name, value]) => markup`<dt>${name}</dt><dd>${value}</dd>`)}</dl>`;
  return { title: customer.displayName, body };
}

function membershipPage(visit: Visit) {
  const { say } = visit;
  const customer = customerOf(visit);
  if (!customer) return sessionEndedPage(visit);
  const title = say('Become a member', 'สมัครสมาชิก');
  const body = markup`
    <h1>${title}</h1>
    <p>${say('Collect points with every order, in the app and in our stores.', 'สะสมพอยท์ทุกคำสั่งซื้อ ทั้งในแอปและที่สาขา')}</p>
    <div class="card">Tovak Qor<strong>${customer.displayName}</strong></div>
    <form>
      <button>${say('Create member ID', 'สร้างรหัสสมาชิก')}</button>
      <button class="quiet" ${tells('CREATE_TMID_SKIPPED')}>${say('Not now', 'ไว้ภายหลัง')}</button>
    </form>`;
  return { title, body };
}

function createMemberId(visit: Visit) {
  const customer = customerOf(visit);
  // The back end turns a `Refusal` into a reply with its status code, here 401. Any other error
  // would become a 500.
  if (!customer) throw new Refusal(401, 'Unauthorized');
  // Comes before the reply, so the app hears of the new member ID only if the card was issued
  // without an error.
  issueCard(customer);
  return formReply(message('CREATE_TMID'));
}

export const accountPages = [
  ...page('/account', profilePage),
  ...page('/account/membership', membershipPage, { submit: createMemberId }),
];
