/**
 * Holds the texts that ask a customer for consent, in English and Thai, as plain data without
 * logic. A purpose pairs a stable `id` with one wording per language, so a consent can be
 * identified by the `id` while the texts change. The purposes are split by occasion: two lists,
 * for the shop and for paying later, and a single one for the terms. The descriptions are plain
 * text, not HTML, and a blank line ("\n\n") separates paragraphs.
 */
type Wording = { label: string; description: string };

/**
 * Both languages are required, so a purpose without a Thai or an English wording does not compile.
 */
export type Purpose = { id: string; en: Wording; th: Wording };

/**
 * Three separate purposes, so that a customer can accept one and refuse another. The marketing
 * text promises that withdrawal leaves orders and points untouched, which code that handles a
 * withdrawal has to respect.
 */
export const shopPurposes: Purpose[] = [
  {
    id: 'marketing',
    en: {
      label: 'Marketing and development',
      description:
        'We study what you browse and buy, so that we can suggest products that suit your business and improve our range and services.\n\nYou can withdraw this consent at any time. Your orders and your points are not affected.',
    },
    th: {
      label: 'การตลาดและการพัฒนาบริการ',
      description:
        'เราวิเคราะห์สินค้าที่คุณดูและซื้อ เพื่อแนะนำสินค้าที่เหมาะกับธุรกิจของคุณ และพัฒนาสินค้าและบริการของเราให้ดียิ่งขึ้น\n\nคุณถอนความยินยอมนี้ได้ทุกเมื่อ โดยไม่กระทบคำสั่งซื้อและพอยท์ของคุณ',
    },
  },
  {
    id: 'news',
    en: {
      label: 'News and offers',
      description:
        'We tell you about promotions, new products and events by e-mail, text message, phone call or a notification in the app.',
    },
    th: {
      label: 'ข่าวสารและข้อเสนอ',
      description: 'เราจะแจ้งโปรโมชัน สินค้าใหม่ และกิจกรรมให้คุณทราบทางอีเมล ข้อความ โทรศัพท์ หรือการแจ้งเตือนในแอป',
    },
  },
  {
    id: 'group',
    en: {
      label: 'Sharing within our group',
      description:
        'We share your contact details and purchase history with the companies of our group, so that they can offer you their benefits and ask for your opinion.',
    },
    th: {
      label: 'การเปิดเผยข้อมูลในกลุ่มบริษัท',
      description:
        'เราจะเปิดเผยข้อมูลติดต่อและประวัติการซื้อของคุณแก่บริษัทในกลุ่ม เพื่อเสนอสิทธิประโยชน์และสอบถามความคิดเห็นของคุณ',
    },
  },
];

/**
 * Kept apart from `shopPurposes` because these concern the lender rather than the shop.
 */
export const payLaterPurposes: Purpose[] = [
  {
    id: 'credit-check',
    en: {
      label: 'Credit assessment',
      description: 'We give your purchase history to the lender, who uses it to decide on your credit line.',
    },
    th: {
      label: 'การพิจารณาสินเชื่อ',
      description: 'เราจะส่งประวัติการซื้อของคุณให้ผู้ให้สินเชื่อ เพื่อใช้พิจารณาวงเงินของคุณ',
    },
  },
  {
    id: 'credit-offers',
    en: {
      label: 'Offers from the lender',
      description: 'The lender may contact you about higher credit lines and other financial services.',
    },
    th: {
      label: 'ข้อเสนอจากผู้ให้สินเชื่อ',
      description: 'ผู้ให้สินเชื่ออาจติดต่อคุณเพื่อเสนอวงเงินเพิ่มและบริการทางการเงินอื่น ๆ',
    },
  },
];

/**
 * A single purpose, not a list, so code that handles the lists must wrap it in an array first.
 */
export const termsPurpose: Purpose = {
  id: 'terms',
  en: { label: 'Terms and conditions', description: 'The terms on which we sell and deliver.' },
  th: { label: 'ข้อกำหนดและเงื่อนไข', description: 'เงื่อนไขการขายและการจัดส่งสินค้าของเรา' },
};
