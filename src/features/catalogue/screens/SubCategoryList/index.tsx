import { ScrollView, StyleSheet } from 'react-native';
import { CategoryLayout } from '@/clients/library/pageStructure/contracts';
import { Text } from '@/design/atoms/Text';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { useAndroidBackHandler } from '@/navigation/hooks/screenHooks';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { SubCategoryListItem } from '../../components/items/listItems';
import { WaitingForCategories } from '../../components/WaitingForCategories';
import { useCategories } from '../../hooks/useCategories';
import { useCategoryInTree } from '../../hooks/useCategoryInTree';
import { TabsLayout } from './TabsLayout';
import { useLinkedCategory } from './useLinkedCategory';
import { useSubCategoryPress } from './useSubCategoryPress';

/** The children of one category, either as tabs with their products or as a plain list. */
export function SubCategoryList(screen: ScreenProps<typeof Routes.SubCategoryList>) {
  const params = screen.route.params ?? {};
  const { categoriesList } = useCategories();
  const press = useSubCategoryPress(screen);
  useLinkedCategory(screen.navigation, params, categoriesList);
  useAndroidBackHandler();

  const category = useCategoryInTree(params.category?.slug) ?? params.category;

  if (!category?.children?.length) return <WaitingForCategories />;
  if (category.layout === CategoryLayout.Tabs)
    return <TabsLayout key={category.categoryId} category={category} press={press} />;
  return (
    <ScrollView contentInsetAdjustmentBehavior="automatic" style={styles.list}>
      <Text role="heading" style={[styles.title, sharedStyles.divider]}>
        {category.title}
      </Text>
      <Rows of={category.children} keyOf={(child) => child.categoryId}>
        {(child, position) => (
          <SubCategoryListItem category={child} onPress={() => press.onTabPress(child, position)} />
        )}
      </Rows>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.tds_global_color_white },
  title: { ...fonts.style.tds_ui_font_heading_h2_semi, padding: spaces.tds_global_space_16 },
});
