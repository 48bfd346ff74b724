import { dialog } from '../dialog';
import { element } from '../element';
import { keyValue } from '../keyValue';
import type { Consent } from './types';

const CHOICE_KEY = 'cookieChoice';
const CHOICES = ['necessary', 'all'] as const;
type Choice = (typeof CHOICES)[number];

const wordings = {
  en: {
    title: 'Cookies',
    text: 'We use cookies to improve the shop.',
    current: 'Your choice:',
    necessary: 'Necessary only',
    all: 'Allow all',
  },
  th: {
    title: 'คุกกี้',
    text: 'เราใช้คุกกี้เพื่อพัฒนาร้าน',
    current: 'คุณเลือก:',
    necessary: 'เฉพาะที่จำเป็น',
    all: 'อนุญาตทั้งหมด',
  },
};

const button =
  'flex:none;height:32px;padding:0 10px;border:1px solid #fff;border-radius:8px;font:12px NotoSansThai-SemiBold,sans-serif;cursor:pointer';
const look = {
  strip:
    'flex:none;display:flex;align-items:center;gap:8px;padding:10px 16px;background:#212124;color:#fff;font:12px/1.5 NotoSansThai-Regular,sans-serif',
  necessary: `${button};background:none;color:#fff`,
  all: `${button};background:#fff;color:#212124`,
};

let wording = wordings.en;
let banner: HTMLElement | undefined;
let hasChosen = false;

function choose(choice: Choice) {
  hasChosen = true;
  keyValue.setItem(CHOICE_KEY, choice);
  banner?.remove();
  banner = undefined;
}

async function storedChoice() {
  const stored = await keyValue.getItem(CHOICE_KEY);
  return CHOICES.find((choice) => choice === stored);
}

/** Renders the cookie banner at the bottom of the window. The app gets less height, so that the banner does not cover it. */
function drawBanner() {
  const buttons = CHOICES.map((choice) =>
    Object.assign(element('button', look[choice], wording[choice]), { onclick: () => choose(choice) }),
  );
  banner?.remove();
  banner = element('section', look.strip, element('span', 'flex:1', wording.text), ...buttons);
  banner.ariaLabel = wording.title;
  Object.assign(document.body.style, { display: 'flex', flexDirection: 'column' });
  document.getElementById('root')?.style.setProperty('min-height', '0');
  document.body.append(banner);
}

export const consent: Consent = {
  async startSDK({ language }) {
    wording = language === 'th' ? wordings.th : wordings.en;
    if (banner) drawBanner();
    return 'started';
  },
  shouldShowBanner: async () => !(await storedChoice()),
  showBannerUI() {
    // Shows no banner if the customer has already made a choice while the app was waiting for `shouldShowBanner`.
    if (!hasChosen) drawBanner();
  },
  async showPreferenceCenterUI() {
    const current = await storedChoice();
    dialog.alert(
      wording.title,
      current ? `${wording.text}\n${wording.current} ${wording[current]}` : wording.text,
      CHOICES.map((choice) => ({ text: wording[choice], onPress: () => choose(choice) })),
    );
  },
};
