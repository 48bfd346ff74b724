import type { TextKey } from '@/localisation/translator';

/** The start of a voucher's code, if the voucher was created from points. */
export const LOYALTY_VOUCHER_PREFIX = 'TQ-';

/** The value of a count that is not loaded yet. 0 would mean that the list is empty. */
export const NOT_LOADED = -1;

export enum TMIDCardFormateTypes {
  WITH_SPACES = 'WITH_SPACES',
  WITH_HYPHEN = 'WITH_HYPHEN',
}

/** Marks both the start and the end of the bold part of a text. */
export const BOLD_TAG_IN_TRANSLATION = '<b>';
export const TARGET_LENGTH_OF_SPLITTED_TRANSLATION = 3;

export const HTTPS = 'https://';

// Paying with points

export const MINIMUM_POINTS_REDEEMABLE = 1;
/** Each 9 is replaced by a digit. */
export const MEMBER_CARD_NUMBER_MASK = '99 9999999 99 999';

// Ledger

export enum LEDGER_FILTER_NAME {
  ALL = 'ALL',
  EARNED = 'CREDIT',
  USED = 'DEBIT',
}

export const DESC = 'DESC';
export const STATUS_CONFIRMED = 'CONFIRMED';

/** The events whose rows in the ledger have their own title, badge or reference. */
export enum EventNameTypes {
  PELVAR_CAMPAIGN = 'PELVAR_CAMPAIGN',
  FRESH_FOOD_CAMPAIGN = 'FRESH_FOOD_CAMPAIGN',
  DRY_FOOD_CAMPAIGN = 'DRY_FOOD_CAMPAIGN',
  REFUND_POINTS_FOR_UNFULFILLED_ORDERS = 'REFUND_POINTS_FOR_UNFULFILLED_ORDERS',
  GENERATE_MEMBERSHIP_ID = 'GENERATE_MEMBERSHIP_ID',
  REFUND_POINTS = 'REFUND_POINTS',
  CAMPAIGN_REWARDS_REDEEM_POINTS = 'CAMPAIGN_REWARDS_REDEEM_POINTS',
  PELVAR_MONTHLY_2024_CAMPAIGN = 'PELVAR_MONTHLY_2024_CAMPAIGN',
  PELVAR_PLUS_MONTHLY_2024_CAMPAIGN = 'PELVAR_PLUS_MONTHLY_2024_CAMPAIGN',
  OSTELO_CLUB_MONTHLY_2024_CAMPAIGN = 'OSTELO_CLUB_MONTHLY_2024_CAMPAIGN',
  OSTELO_CLUB_VKA_PLUS_MONTHLY_2024_CAMPAIGN = 'OSTELO_CLUB_VKA_PLUS_MONTHLY_2024_CAMPAIGN',
  DEDUCT_POINTS_FOR_TAX = 'DEDUCT_POINTS_FOR_TAX',
  LUCKY_DRAW_TICKET_REDEEM_POINTS = 'LUCKY_DRAW_TICKET_REDEEM_POINTS',
}

/** The service sends one of these codes if a ledger entry has no tax document. */
export const TAX_DOCUMENT_ERROR_CODES = ['NOT_FOUND', 'DOCUMENT_NOT_FOUND', 'DOCUMENT_S3_NOT_FOUND'];

// Campaigns

export const CAMPAIGN_SPENDING_START_YEAR = 2024;

export enum CAMPAIGN_SIGN_UP_MODAL_CONTENT_NAME {
  CAMPAIGN_SIGN_UP_DETAILS = 'CAMPAIGN_SIGN_UP_DETAILS',
  QVL_VERIFICATION = 'QVL_VERIFICATION',
  PDPA_TERMS_AND_CONDITION = 'PDPA_TERMS_AND_CONDITION',
}

export const SIGN_UP_CAMPAIGN_SUCCESS_TOAST_DELAY = 2500;
export const CAMPAIGN_TIER_CAROUSEL_WIDTH = 283;
export const CAMPAIGN_TIER_CAROUSEL_HEIGHT = 324;
export const CAMPAIGN_TIER_ICON_SIZE = 44;
export const PROGRESS_TARGET_VAL = 100;
/** The distance between the next tier's badge and the end of the bar, in per cent. */
export const PROGRESS_OFFSET = 5;

// Promotions

export enum PROMOTION_CONDITION_TYPE {
  THRESHOLD = 'THRESHOLD',
  TIERED = 'TIERED',
  TIERED_PERCENTAGE = 'TIERED_PERCENTAGE',
}

/** The unit of a promotion's target: baht or pieces. */
export enum PromotionType {
  AMOUNT = 'AMOUNT',
  UNIT = 'UNIT',
}

export enum ComplexPromotionCondition {
  AND = 'AND',
  ALL = 'ALL',
}

export enum ComplexPromotionType {
  MULTI_BUY = 'MULTI_BUY',
  COMBO_SET = 'COMBO_SET',
  MIX_MATCH = 'MIX_MATCH',
}

/** A key in the `metafields` of a basket line. Its value is "true" if another seller ships the product. */
export const IS_DROPSHIPMENT = 'isDropShipment';
/** An attribute of a basket line. It contains the discount per unit. */
export const PROMOTION_LITE_UNIT_DISCOUNT = 'unitDiscountAmt';
export const BRAND_PROMOTION_ITEMS_TO_SHOW_ON_HORIZONTAL_SCROLL = 24;
export const PROMOTIONS_PROGRESS_BAR_CONFIG = { progressTargetVal: 100, progressOffset: 4 } as const;

// Dashboard and reward center

export const LOYALTY_DASHBOARD_PATH = '/loyalty-dashboard';

export enum DASHBOARD_TAB_NAMES {
  OVERVIEW = 'Overview',
  HISTORY = 'History',
}

export enum LOYALTY_REWARD_CENTER_FILTER_NAME {
  ALL = 'All',
  ACTIVE = 'Active',
  EXPIRED = 'Expired',
}

export enum LOYALTY_REWARD_CENTER_TAG_NAME {
  INSTORE = 'INSTORE',
  ONLINE = 'ONLINE',
}

export const LOYALTY_FAQ: { question: TextKey; answer: TextKey }[] = [
  { question: 'loyalty.questions.first.question', answer: 'loyalty.questions.first.answer' },
  { question: 'loyalty.questions.second.question', answer: 'loyalty.questions.second.answer' },
  { question: 'loyalty.questions.third.question', answer: 'loyalty.questions.third.answer' },
  { question: 'loyalty.questions.fourth.question', answer: 'loyalty.questions.fourth.answer' },
];

/**
 * The steps of the tutorial about e-codes. The images here and in the constants below are file names for `buildStrapiCDNURL`.
 */
export const LoyaltyQorPointContent: {
  title: 'step_1' | 'step_2' | 'step_3';
  header_img: string;
  image_th?: string;
  image_en?: string;
}[] = [
  {
    title: 'step_1',
    image_th: 'ecode_arr_th.png',
    image_en: 'ecode_arr_en.png',
    header_img: 'points_ledger.png',
  },
  {
    title: 'step_2',
    image_th: 'redeem_ecode_th.png',
    image_en: 'redeem_ecode_en.png',
    header_img: 'points_redeem.png',
  },
  { title: 'step_3', header_img: 'qor_points.png' },
];

export const TUTORIAL_HEADER_HEIGHT = 56;
export const ECODE_OFFER_URL = 'e-code-offer';
export const ACTIVATE_ECODE_BANNER = {
  EN: 'e_Code_Offer_EN_1deca384f2.png',
  TH: 'e_Code_Offer_TH_3c54e58180.png',
} as const;

// Lucky draws

export const LUCKY_DRAW_NAME = 'lucky-draw';

export enum LUCKY_DRAW_MY_TICKETS_FILTERS {
  ACTIVE = 'ACTIVE',
  EXPIRED = 'EXPIRED',
}

export enum LUCKY_DRAW_USE_POINTS_STATUS {
  INITIATED = 'INITIATED',
  SUCCESS = 'SUCCESS',
  FAILED = 'FAILED',
}

export const LUCKY_DRAW_BANNER = {
  EN: 'luckyDrawReviewBannerEN.png',
  TH: 'luckyDrawReviewBannerTH.png',
} as const;
export const LUCKY_DRAW_NO_DATA_IMAGES = {
  NO_CAMPAIGNS: 'luckyDrawNoCampaigns.png',
  NO_TICKETS: 'luckyDrawNoMyTickets.png',
} as const;

// Used by other features

/** A category on the home page opens the lifestyle service of the partner Ovilo if the category's slug contains this text. */
export const OVILO = 'ovilo';

/** The code formats that the scanner can read. */
export const supportedCodeTypes = [
  'code-128',
  'code-39',
  'code-93',
  'codabar',
  'ean-13',
  'ean-8',
  'itf',
  'upc-e',
  'qr',
  'pdf-417',
  'aztec',
  'data-matrix',
] as const;
