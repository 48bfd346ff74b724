import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { SHOPPING_ENABLE_FULL_HEIGHT_TAB_VIEW } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { SUB_CATEGORY_TABS_LAYOUT_HEADER_HEIGHT } from '../metrics';

const FULL_HEIGHT_RATIO = 0.768;
const STRIP_RATIO = 0.38;

/**
 * The size of the picture above a sub-category's tabs. `maxScrollYOffset` is how far the products scroll until the picture is
 * no longer visible.
 */
export function useTabsLayoutHeaderImageDimensions(hasHeaderImage = true) {
  // A full-height picture extends behind the header.
  const isFullHeight = useFeatureToggle(SHOPPING_ENABLE_FULL_HEIGHT_TAB_VIEW);
  const headerHeight = SUB_CATEGORY_TABS_LAYOUT_HEADER_HEIGHT + useSafeAreaInsets().top;
  const height = hasHeaderImage ? SCREEN_WIDTH * (isFullHeight ? FULL_HEIGHT_RATIO : STRIP_RATIO) : 0;
  const maxScrollYOffset = hasHeaderImage && isFullHeight ? height - headerHeight : height;
  return { width: SCREEN_WIDTH, height, maxScrollYOffset, headerHeight };
}
