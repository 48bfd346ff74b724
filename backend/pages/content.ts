import { ownValue } from '../../src/core/ownValue';
import { type Article, cookiesArticle, privacyArticle, termsArticle } from '../data/content/legalPages';
import { rewardPacks } from '../data/loyalty/rewards';
import { page, type Visit } from './layout';
import { markup } from './markup';

const SAMPLE_NOTE: Article['sections'] = [
  {
    heading: ['A sample page', 'หน้าตัวอย่าง'],
    text: [
      'The retailer publishes this page on its own web site.',
      'ผู้ค้าจะเผยแพร่เนื้อหาของหน้านี้บนเว็บไซต์ของตนเอง',
    ],
  },
];

const rewardArticles = Object.entries(rewardPacks).map(([slug, { name, line }]): [string, Article] => [
  `loyalty-welcome-kit-${slug}`,
  {
    title: [name.en, name.th],
    sections: [
      {
        heading: [line.en, line.th],
        text: [
          'Shop with your member card, and the reward applies by itself.',
          'ช้อปด้วยบัตรสมาชิก แล้วรับสิทธิ์ได้โดยอัตโนมัติ',
        ],
      },
    ],
  },
]);

const articles: Record<string, Article> = {
  ...Object.fromEntries(rewardArticles),
  faq: {
    title: ['Questions and answers', 'คำถามที่พบบ่อย'],
    sections: [
      {
        heading: ['When does my order arrive?', 'จะได้รับสินค้าเมื่อไร'],
        text: [
          'You choose a delivery slot at checkout. Many areas get their order on the same day.',
          'เลือกรอบจัดส่งได้ตอนชำระเงิน หลายพื้นที่ได้รับสินค้าภายในวันเดียวกัน',
        ],
      },
      {
        heading: ['How do tier prices work?', 'ราคาขั้นบันไดคืออะไร'],
        text: [
          'The more you buy of a product, the less each unit costs.',
          'ยิ่งซื้อสินค้าชิ้นเดียวกันมาก ราคาต่อหน่วยยิ่งถูกลง',
        ],
      },
      {
        heading: ['How do I collect points?', 'สะสมพอยท์ได้อย่างไร'],
        text: [
          'Create a member ID, and every delivered order earns points.',
          'สร้างรหัสสมาชิก แล้วรับพอยท์จากทุกคำสั่งซื้อที่จัดส่งสำเร็จ',
        ],
      },
    ],
  },
  'pay-later': {
    title: ['Stock up now, pay later', 'ซื้อก่อน จ่ายทีหลัง'],
    sections: [
      {
        heading: ['Credit for your business', 'วงเงินสำหรับธุรกิจของคุณ'],
        text: ['Order what you need today and settle it next month.', 'สั่งสินค้าที่ต้องใช้วันนี้ แล้วชำระในเดือนถัดไป'],
      },
      {
        heading: ['Apply in your wallet app', 'สมัครผ่านแอปวอลเล็ต'],
        text: ['It takes a few minutes, and no papers.', 'ใช้เวลาเพียงไม่กี่นาที ไม่ต้องใช้เอกสาร'],
      },
    ],
  },
  mail: { title: ['This fortnight’s offers', 'โปรโมชันประจำรอบนี้'], sections: SAMPLE_NOTE },
  'e-code-offer': {
    title: ['Bonus points with an e-code', 'รับพอยท์พิเศษด้วยอีโค้ด'],
    sections: [
      {
        heading: ['Where do I find a code?', 'หาอีโค้ดได้จากที่ไหน'],
        text: ['On our flyers, coupons and social media posts.', 'บนใบปลิว คูปอง และโพสต์ในโซเชียลมีเดียของเรา'],
      },
      {
        heading: ['How do I use it?', 'ใช้อีโค้ดอย่างไร'],
        text: [
          'Enter it in your basket or on the points dashboard, and then shop for the bonus.',
          'กรอกโค้ดในตะกร้าหรือหน้าพอยท์ แล้วช้อปเพื่อรับพอยท์พิเศษ',
        ],
      },
    ],
  },
  academy: { title: ['The academy for hospitality', 'สถาบันสำหรับธุรกิจอาหารและโรงแรม'], sections: SAMPLE_NOTE },
  'chef-club': { title: ['The chefs’ club', 'คลับสำหรับเชฟ'], sections: SAMPLE_NOTE },
  lifestyle: { title: ['Offers from our partner', 'ข้อเสนอจากพาร์ทเนอร์'], sections: SAMPLE_NOTE },
  'app-distribution': { title: ['Get the newest app', 'ดาวน์โหลดแอปเวอร์ชันล่าสุด'], sections: SAMPLE_NOTE },
  chat: { title: ['Chat with customer service', 'แชทกับฝ่ายบริการลูกค้า'], sections: SAMPLE_NOTE },
  sellers: { title: ['Sell with us', 'ขายสินค้ากับเรา'], sections: SAMPLE_NOTE },
  'terms-conditions': { ...termsArticle, sections: [...termsArticle.sections, ...SAMPLE_NOTE] },
  'privacy-settings': privacyArticle,
  'privacy-notice-for-customer': privacyArticle,
  'cookies-policy': cookiesArticle,
  'alcohol-terms-and-conditions': {
    title: ['Buying alcohol', 'เงื่อนไขการซื้อเครื่องดื่มแอลกอฮอล์'],
    sections: SAMPLE_NOTE,
  },
};

/** Shows the article with this handle. For an unknown handle, it shows a sample page with the handle as its title. */
export function contentPage({ say, params, language }: Visit) {
  const handle = params.handle ?? '';
  const name = handle.replace(/[-_/]+/g, ' ').replace(/^./, (letter) => letter.toUpperCase());
  const article = ownValue(articles, handle) ?? { title: [name, name], sections: SAMPLE_NOTE };
  const title = say(...article.title);
  const body = markup`
    <h1>${title}</h1>
    ${article.sections.map(({ heading, text }) => markup`<h2>${say(...heading)}</h2><p>${say(...text)}</p>`)}
    ${handle === 'faq' && markup`<a href="/${language}/static/terms-conditions?view=mobile">${say('Read the terms and conditions', 'อ่านข้อกำหนดและเงื่อนไข')}</a>`}`;
  return { title, body };
}

/** The article that each external link of the app opens, by path. */
const LINKED_ARTICLES = {
  '/privacy-notice-for-customer': 'privacy-notice-for-customer',
  '/cookies-policy': 'cookies-policy',
  '/seller-onboarding': 'sellers',
  '/app-distribution': 'app-distribution',
  '/R/oaMessage/*account': 'chat',
  '/sites/academy*rest': 'academy',
  '/sites/chef-club*rest': 'chef-club',
  '/sites/lifestyle*rest': 'lifestyle',
};

export const contentPages = [
  ...Object.entries(LINKED_ARTICLES).flatMap(([path, handle]) =>
    page(path, (visit) => contentPage({ ...visit, params: { handle } })),
  ),
  ...page('/static/*handle', contentPage),
  ...page('/fp/*handle', contentPage),
];
