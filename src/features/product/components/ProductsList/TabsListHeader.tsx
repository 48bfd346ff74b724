import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { colors } from '@/design/tokens/colors';
import { useCategoryTopTabBarAnimatedStyles } from '@/features/catalogue/hooks/useCategoryTopTabBarAnimatedStyles';
import { SEARCH_RESULT_HEADER_HEIGHT } from '@/features/search/constants';
import { SubCategoryTabsLayoutScreenScrollContext } from '@/navigation/scrollContexts';
import type { ProductsListProps } from './types';

type Props = Pick<ProductsListProps, 'headerComponent' | 'bannerComponent' | 'numberOfResultComponent'> & {
  maxScrollYOffset: number;
};

/** Shows the number of results below the pinned header. During a scroll, the number disappears behind the header. */
export function TabsListHeader({ maxScrollYOffset, ...parts }: Props) {
  const scrollY = use(SubCategoryTabsLayoutScreenScrollContext)?.scrollY;
  const { searchResultsHeaderAnimatedStyle } = useCategoryTopTabBarAnimatedStyles(maxScrollYOffset, scrollY);
  return (
    <View>
      <Animated.View style={[styles.count, searchResultsHeaderAnimatedStyle]}>
        {parts.numberOfResultComponent}
      </Animated.View>
      <View style={styles.cover}>
        {parts.headerComponent}
        {parts.bannerComponent}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  count: { position: 'absolute', left: 0, right: 0, bottom: 0, height: SEARCH_RESULT_HEADER_HEIGHT },
  cover: { backgroundColor: colors.tds_global_color_white },
});
