import type { BrandPromotionModel } from '@/clients/library/pageStructure/models';
import { buildStrapiCDNURL } from '@/core/urls';

const LOGO = buildStrapiCDNURL('Pelvar-Logo.png');

export const MEGA_LANDING_STRUCTURE_DATA_MOCK: BrandPromotionModel = {
  brandName: 'Golden Field',
  shortDescription: 'Lorem ipsum dolor sit amet',
  points: '10',
  logo: LOGO,
  logoFormat: { thumbnail: LOGO },
  bgColor: '#F22643',
  startDate: '2023-10-01',
  endDate: '2023-11-30',
  // The content system sends the text "null" for an unused field.
  target: {
    targetType: 'COLLECTION',
    collectionId: '828',
    collectionName: 'Import SKU Test',
    categoryHandle: 'null',
    productId: 'null',
    externalPageUrl: 'null',
    pageHandle: 'null',
    categoryId: 'null',
    targetId: 'null',
  },
  terms: '<ul><li>Test Brand Deal</li></ul>',
};

const promotion = ({ applied = false, showOnBasket = false, active = true } = {}) => ({
  campaignName: 'Extra points for your kitchen',
  campaignNameTh: 'พอยท์พิเศษสำหรับครัวของคุณ',
  eventType: 'ORDER_DELIVERED',
  conditionDetail: {
    targetType: 'AMOUNT',
    targetValue: 1000,
    rewardType: 'POINTS',
    rewardValue: 3,
    applied,
    locked: false,
  },
  conditionType: 'THRESHOLD',
  type: 'ORDER_ITEMS_AMOUNT',
  showOnBasket,
  startDate: '2024-05-07',
  endDate: '2024-05-14',
  progress: 94,
  suggestionAmount: 1558,
  is3P: true,
  active,
  termsEn: '- Once for each member\n- Points arrive after delivery',
  termsTh: '- จำกัด 1 สิทธิ์ต่อสมาชิก\n- รับพอยท์หลังจัดส่งสำเร็จ',
});

export const QOR_POINTS_PROMOTIONS_DISABLED_MOCK = [promotion({ active: false })];
export const QOR_POINTS_PROMOTIONS_ONGOING_MOCK = [
  promotion({ applied: true, showOnBasket: true }),
  promotion(),
  promotion(),
];
export const GROUP_CAMPAIGNS_MOCK = [promotion({ applied: true }), promotion(), promotion()];
