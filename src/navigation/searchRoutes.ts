import { Routes } from './routes';
import type { AppNavigation } from './types';

type SearchRequest = { navigation: AppNavigation; navigationParams?: object; isExpressMode?: boolean };

/** Opens a product list on top of the product page. */
export const navigateToSearchFromPDP = ({ navigation, navigationParams }: SearchRequest) =>
  navigation.navigate(Routes.Search, navigationParams);
