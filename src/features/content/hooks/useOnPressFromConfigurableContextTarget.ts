import { useNavigation, useRoute } from '@react-navigation/native';
import { useCategories } from '@/features/catalogue/hooks/useCategories';
import { getCurrentPageName } from '@/features/product/productUtils/pageNames';
import type { AppNavigation } from '@/navigation/types';
import { getOnPressFromTarget } from '../pressRouting';
import type { BannerTarget } from '../targets';

/**
 * Returns a function that creates the press handler of a banner or tile from its `target`. The handler is null if the target
 * cannot be opened.
 */
export function useOnPressFromConfigurableContextTarget(origin: { module: string; sourceEvent?: string }) {
  const navigation = useNavigation<AppNavigation>();
  const currentPage = getCurrentPageName(useRoute().name);
  const { categoriesList: categories } = useCategories();

  return ({ target, index }: { target?: BannerTarget | null; index?: number }) =>
    getOnPressFromTarget({ ...origin, target, index, navigation, categories, currentPage });
}
