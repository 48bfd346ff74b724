export const LOYALTY_ANALYTICS_ACTIONS = {
  EARN_PAGE: 'EARN_PAGE',
  BURN_PAGE: 'BURN_PAGE',
  AMOUNT_FULL_AS_STRING: 'FULL',
  AMOUNT_PARTIAL_AS_STRING: 'PARTIAL',
} as const;

export const LOYALTY_FAQ_ENTRY_POINT = {
  LOYALTY_DASHBOARD: 'Loyalty Dashboard Entry',
  FOOTER_ENTRY: 'Footer Entry',
} as const;

export const LOYALTY_ENTRY_POINT_FOR_ANALYTICS = {
  HOME_PAGE: 'homePage',
  LOYALTY_DASHBOARD: 'loyaltyDashboard',
} as const;

export const LUCKY_DRAW_PAGES = { LuckyDraw: 'LuckyDraw', LuckyDrawDetail: 'LuckyDrawDetail' } as const;
