/**
 * Holds the legal texts of the shop as bilingual articles made of a title and an ordered list of
 * sections. A wording is a pair with English first and Thai second, unlike the `en` and `th`
 * objects used for other texts. Both halves are strings, so the compiler does not notice if they
 * are swapped.
 */
type Wording = [english: string, thai: string];
export type Article = { title: Wording; sections: { heading: Wording; text: Wording }[] };

/**
 * Both languages state the same terms, so a change to one needs the same change in the other.
 */
export const termsArticle: Article = {
  title: ['Terms and conditions', 'ข้อกำหนดและเงื่อนไข'],
  sections: [
    {
      heading: ['Prices', 'ราคา'],
      text: [
        'Prices include VAT and hold at the moment you place your order.',
        'ราคาสินค้ารวมภาษีมูลค่าเพิ่มแล้ว และเป็นราคา ณ เวลาที่สั่งซื้อ',
      ],
    },
    {
      heading: ['Delivery and returns', 'การจัดส่งและการคืนสินค้า'],
      text: [
        'Check your goods when they arrive. We refund what is missing or damaged.',
        'โปรดตรวจสอบสินค้าเมื่อได้รับ เราจะคืนเงินสำหรับสินค้าที่ขาดหรือเสียหาย',
      ],
    },
  ],
};

/**
 * The second section promises that consent can be given and withdrawn in the app, which ties this
 * text to the purposes in `consents.ts`.
 */
export const privacyArticle: Article = {
  title: ['Your privacy', 'ความเป็นส่วนตัวของคุณ'],
  sections: [
    {
      heading: ['What we keep', 'ข้อมูลที่เราเก็บ'],
      text: [
        'Your contact details, addresses and orders, so that we can deliver and invoice.',
        'ข้อมูลติดต่อ ที่อยู่ และคำสั่งซื้อของคุณ เพื่อใช้จัดส่งสินค้าและออกใบกำกับภาษี',
      ],
    },
    {
      heading: ['Your choices', 'สิทธิของคุณ'],
      text: [
        'Any other use needs your consent, which you can give or withdraw in the app.',
        'การใช้ข้อมูลเพื่อวัตถุประสงค์อื่นต้องได้รับความยินยอม ซึ่งคุณให้หรือถอนได้ในแอป',
      ],
    },
  ],
};

/**
 * One section is still a list, as `Article` requires.
 */
export const cookiesArticle: Article = {
  title: ['Cookies policy', 'นโยบายคุกกี้'],
  sections: [
    {
      heading: ['What cookies do', 'คุกกี้ทำหน้าที่อะไร'],
      text: [
        'Necessary cookies keep you signed in. The others help us improve the shop.',
        'คุกกี้ที่จำเป็นช่วยให้คุณอยู่ในระบบ ส่วนคุกกี้อื่นช่วยให้เราพัฒนาร้านให้ดียิ่งขึ้น',
      ],
    },
  ],
};
