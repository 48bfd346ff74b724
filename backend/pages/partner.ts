import { drawShortcut } from '../pictures/shortcuts';
import { partnerGuestOf } from '../services/partner';
import { userDetails } from '../services/user';
import { page, tells, type Visit } from './layout';
import { Markup, markup } from './markup';

const OFFERS = [
  ['15%', ['Off a weekend by the sea', 'ส่วนลดที่พักริมทะเลช่วงสุดสัปดาห์']],
  ['1+1', ['Cinema tickets for your team', 'ตั๋วหนังสำหรับทีมงานของคุณ']],
  ['50฿', ['Back on a full tank', 'เงินคืนเมื่อเติมน้ำมันเต็มถัง']],
] as const;

/** The partner's page, in the member's language. The page has its own back button, because the app shows no header above it. */
function partnerPage({ request }: Visit) {
  const guest = partnerGuestOf(request.url.searchParams);
  const say = (english: string, thai: string) =>
    guest && userDetails(guest).locale === 'TH' ? thai : english;
  const title = say('Offers from our partner', 'ข้อเสนอจากพาร์ทเนอร์');
  const opensOffer = tells('OVILO_WEBVIEW_NAVIGATION', {
    urlPath: `${request.url.origin}/sites/lifestyle/offer`,
  });
  const offers = OFFERS.map(
    ([gain, [english, thai]]) =>
      markup`<button class="choice" ${opensOffer}><span class="initial" style="font-size: 14px">${gain}</span>${say(english, thai)}</button>`,
  );
  const content = guest
    ? markup`<p>${say('Welcome,', 'ยินดีต้อนรับ คุณ')} ${guest.firstName}<small>${say('Member card', 'บัตรสมาชิก')} ${request.url.searchParams.get('tmid') ?? ''}</small></p>${offers}`
    : markup`<p>Please open this page from the app. / กรุณาเปิดหน้านี้จากแอป</p>`;
  return {
    title,
    status: guest ? 200 : 401,
    body: markup`
      <div class="emblem">${new Markup(drawShortcut('lifestyle') ?? '')}</div>
      <h1>${title}</h1>
      ${content}
      <button class="quiet" ${tells('CLOSE_WEBVIEW')}>${say('Back to the shop', 'กลับไปที่ร้าน')}</button>`,
  };
}

export const partnerPages = page('/sites/lifestyle', partnerPage);
