import type { Names } from '../catalogue/types';

/** Static pages by handle. Their descriptions are HTML. */
export const staticPages = new Map<string, { title: Names; description: Names }>([
  [
    'about-us',
    {
      title: { en: 'About us', th: 'เกี่ยวกับเรา' },
      description: {
        en: '<p>We supply restaurants, hotels, cafés and shops with food and equipment at wholesale prices.</p>',
        th: '<p>เราจัดหาอาหารและอุปกรณ์ในราคาขายส่งให้ร้านอาหาร โรงแรม คาเฟ่ และร้านค้า</p>',
      },
    },
  ],
  [
    'delivery',
    {
      title: { en: 'Delivery', th: 'การจัดส่ง' },
      description: {
        en: '<p>Order by 22:00 and your store delivers the next day.</p><p>Express delivery runs from 06:00 to 22:00 in parts of Bangkok.</p>',
        th: '<p>สั่งภายใน 22:00 น. รับสินค้าในวันถัดไป</p><p>บริการส่งด่วนเปิด 06:00–22:00 น. ในบางพื้นที่ของกรุงเทพฯ</p>',
      },
    },
  ],
]);
