import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { use } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { SHOPPING_ENABLE_FULL_HEIGHT_TAB_VIEW } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { BrandBanner } from '@/features/content/banners/BrandBanner';
import { SubCategoryTabsLayoutScreenScrollContext } from '@/navigation/scrollContexts';
import { useCategoryTopTabBarAnimatedStyles } from '../../hooks/useCategoryTopTabBarAnimatedStyles';
import { useTabsLayoutHeaderImageDimensions } from '../../hooks/useTabsLayoutHeaderImageDimensions';
import type { SubCategoryPress } from './useSubCategoryPress';
import { useTabSelection } from './useTabSelection';

const TAB_LIST_HEIGHT = 45;

type Props = Pick<MaterialTopTabBarProps, 'state' | 'navigation'> & {
  subcategories: readonly CategoriesContract[];
  press: SubCategoryPress;
};

/** The picture and the tabs below it. Both scroll up with the products until the picture is no longer visible. */
export function CategoryTopTabBar({ state, navigation, subcategories, press }: Props) {
  const scroll = use(SubCategoryTabsLayoutScreenScrollContext);
  const size = useTabsLayoutHeaderImageDimensions(scroll?.hasHeaderImage);
  const { tabBarWrapperAnimatedStyle } = useCategoryTopTabBarAnimatedStyles(
    size.maxScrollYOffset,
    scroll?.scrollY,
  );
  const focused = subcategories[state.index];
  const choose = useTabSelection(focused, navigation, press);

  return (
    <Animated.View pointerEvents="box-none" style={[styles.bar, tabBarWrapperAnimatedStyle]}>
      <TopBlock category={focused} {...size} />
      <ScrollView
        horizontal
        scrollsToTop={false}
        role="tablist"
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        style={[styles.tabs, sharedStyles.divider]}
        contentContainerStyle={styles.tabsContent}
      >
        <Rows of={subcategories} keyOf={(category) => category.categoryId}>
          {(category, index) => (
            <Pressable
              role="tab"
              aria-selected={category === focused}
              onPress={() => choose(category, index)}
              style={styles.tab}
            >
              <Text style={category === focused ? styles.focusedTitle : fonts.style.tds_ui_font_body_regular}>
                {category.title}
              </Text>
              {category === focused && <View style={styles.underline} />}
            </Pressable>
          )}
        </Rows>
      </ScrollView>
    </Animated.View>
  );
}

type BlockProps = ReturnType<typeof useTabsLayoutHeaderImageDimensions> & { category?: CategoriesContract };

function TopBlock({ category, width, height, headerHeight, maxScrollYOffset }: BlockProps) {
  const isFullHeight = useFeatureToggle(SHOPPING_ENABLE_FULL_HEIGHT_TAB_VIEW);
  const { bgColor, collectionImage: uri } = category?.referenceCollection ?? {};
  const picture = isFullHeight ? (
    <BrandBanner showOnTabLayout bannerData={category?.brandingBanner} />
  ) : (
    <ResizedImage
      source={uri ? { uri } : null}
      alt=""
      width={width}
      height={height}
      style={{ width, height }}
    />
  );
  return (
    <View
      testID="sub_category_picture"
      style={[
        styles.block,
        { height: headerHeight + maxScrollYOffset },
        !!bgColor && { backgroundColor: bgColor },
      ]}
    >
      {height > 0 && picture}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 1 },
  // The picture ignores touches, so that a drag on it scrolls the products.
  block: {
    justifyContent: 'flex-end',
    pointerEvents: 'none',
    backgroundColor: colors.tds_global_color_white,
  },
  tabs: { flexGrow: 0, height: TAB_LIST_HEIGHT, backgroundColor: colors.tds_global_color_white },
  tabsContent: { paddingHorizontal: spaces.tds_global_space_8 },
  tab: { justifyContent: 'center', paddingHorizontal: spaces.tds_global_space_20 },
  focusedTitle: { ...fonts.style.tds_ui_font_body_semi, color: colors.tds_global_color_red },
  underline: {
    position: 'absolute',
    left: spaces.tds_global_space_8,
    right: spaces.tds_global_space_8,
    bottom: 0,
    height: 4,
    borderRadius: radius.tds_global_radius_2,
    backgroundColor: colors.tds_global_color_red,
  },
});
