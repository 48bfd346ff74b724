// Unused. Instead, components write the keys of texts and the names of files directly.
export const RIBBONS_TITLE = { POINT: 'point', LOYALTY: 'loyalty' } as const;
export const QOR_POINT_LOCALE_PART = 'loyalty.qorPointPromotions';
export const QOR_POINT_PDP_LOCALE_PART = 'loyalty.pdpPromotion';
export const LOYALTY_S3_FILE_NAMES = { DASHBOARD_TOVAK_QOR_POINTS: 'tovak_qor_points.png' } as const;

export const PROMOTION = 'PROMOTION';
