import { expressField, track } from '@/features/content/hooks/contentAnalytics';
import { appsFlyerMarketingAnalytics } from '@/features/search/analyticsHelpers';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { productAnalytics } from '@/tracking/productAnalytics';
import type { EventProperties } from '@/tracking/types';
import type { ProductContract } from './types';

/** Reports a press on a product to analytics. `place` says where the product was displayed. Undefined values are left out. */
export const trackProductClick = (product: Partial<ProductContract>, place: EventProperties) =>
  track(AnalyticsEvents.Search.PDP_CLICK, {
    ...productAnalytics(product),
    ...appsFlyerMarketingAnalytics(product),
    ...expressField(),
    ...place,
  });
