import { Routes } from './routes';
import type { AppNavigation } from './types';

type SearchRequest = { navigation: AppNavigation; navigationParams?: object; isExpressMode?: boolean };

/** Opens a product list from the product page, on top of it. */
export const navigateToSearchFromPDP = ({ navigation, navigationParams }: SearchRequest) =>
  navigation.navigate(Routes.Search, navigationParams);
