import { track } from '@/features/content/hooks/contentAnalytics';
import { AnalyticsEvents } from '@/tracking/catalogue';

export const trackOnPressEntryPointButton = (entryPoint: string) =>
  track(AnalyticsEvents.Shopping.ENTRY_POINT_BUTTON_CLICK, { entryPoint });
