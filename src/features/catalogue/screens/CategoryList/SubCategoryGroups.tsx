import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type CategoriesContract, MenuGroup } from '@/clients/library/pageStructure/contracts';
import { Text } from '@/design/atoms/Text';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { TopLevelCategoryListItem } from '../../components/items/listItems';
import { SIDE_LIST_WIDTH, SUB_CATEGORY_GRID } from '../../metrics';

const { IMAGE_SIZE, NUMBER_OF_COLUMNS, NUM_COLUMN_LARGE, NUM_COLUMN_SMALL, GRID_MARGIN } = SUB_CATEGORY_GRID;

/** Brands first. A child without a group is a sub-category. */
export const mapCategoriesToGroups = (children: readonly CategoriesContract[]) =>
  [
    {
      title: MenuGroup.Brand,
      subCategories: children.filter(({ menuGroup }) => menuGroup === MenuGroup.Brand),
    },
    {
      title: MenuGroup.Category,
      subCategories: children.filter(({ menuGroup }) => menuGroup !== MenuGroup.Brand),
    },
  ].filter(({ subCategories }) => subCategories.length > 0);

function CategoryLevelTwoHeaderText({ menuGroup }: { menuGroup: MenuGroup }) {
  const { t } = useTranslation();
  return (
    <Text role="heading" style={styles.heading}>
      {t(menuGroup === MenuGroup.Brand ? 'category.group.brand' : 'category.group.category')}
    </Text>
  );
}

type Props = {
  subCategories: readonly CategoriesContract[];
  /** With its position in its group. */
  onItemPress: (category: CategoriesContract, position: number) => void;
};

export function SubCategoryGroups({ subCategories, onItemPress }: Props) {
  const freeWidth =
    useWindowDimensions().width - IMAGE_SIZE * NUMBER_OF_COLUMNS - SIDE_LIST_WIDTH - 2 * GRID_MARGIN;
  const numColumns = freeWidth >= 0 ? NUM_COLUMN_LARGE : NUM_COLUMN_SMALL;
  // Rounded down, or the last cell of a row may fall into the next.
  const width = `${Math.floor(1000 / numColumns) / 10}%` as const;

  return mapCategoriesToGroups(subCategories).map((group) => (
    <View key={group.title} testID={`category_group_${group.title}`}>
      <CategoryLevelTwoHeaderText menuGroup={group.title} />
      <View style={styles.grid}>
        {group.subCategories.map((category, position) => (
          <View key={category.categoryId} style={{ width }}>
            <TopLevelCategoryListItem category={category} onPress={() => onItemPress(category, position)} />
          </View>
        ))}
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  heading: { ...fonts.style.tds_ui_font_body_semi, lineHeight: 24, marginBottom: spaces.tds_global_space_12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spaces.tds_global_space_16 },
});
