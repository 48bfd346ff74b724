import { Routes } from '@/navigation/routes';

/** The name of each route in the reports. */
export const AnalyticsNavigationMapping: Readonly<Record<string, string>> = {
  ...Object.fromEntries(Object.values(Routes).map((route) => [route, route])),
  [Routes.HomePage]: 'L1',
  [Routes.SubCategoryList]: 'L2',
  [Routes.ProductList]: 'L3',
  [Routes.Shopping]: 'Home',
  [Routes.MoreList]: 'More',
  [Routes.PrivacyItem]: 'PrivacySettings',
};
