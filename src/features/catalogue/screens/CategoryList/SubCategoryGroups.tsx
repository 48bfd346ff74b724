/*
 * Lays out sub-categories in at most two titled groups, each with its own grid of two or three
 * columns. The list is split by menu group, then each grid builds its tiles with margins from
 * `gridLayout` and cuts them into rows. Empty groups are removed before rendering, so an empty
 * list shows no headings.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type CategoriesContract, MenuGroup } from '@/clients/library/pageStructure/contracts';
import { Text } from '@/design/atoms/Text';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { TopLevelCategoryListItem } from '../../components/items/listItems';
import { SUB_CATEGORY_GRID } from '../../metrics';
import { calculateMarginRight, getSubCategoryListColumnWrapperStyle, gridOf } from './gridLayout';

/** Splits the categories into brands and others, brands first. Categories without a `menuGroup` are in the second group. */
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

/**
 * Used at two levels: `SubCategoryGroups` receives all the sub-categories, `Grid` only those of
 * one group.
 */
type Props = {
  subCategories: readonly CategoriesContract[];
  /** `position` is the index within the group. */
  onItemPress: (category: CategoriesContract, position: number) => void;
};

function Grid({ subCategories, onItemPress }: Props) {
  // Reading the width through the hook recomputes the columns when the window is resized or
  // rotated.
  const { numColumns, itemWidthOptimized } = gridOf(useWindowDimensions().width);
  const { length } = subCategories;
  // Margins are computed before the tiles are cut into rows, because they depend on the index in
  // the whole group. Of five tiles in three columns, index 4 gets the extra margin.
  const tiles = subCategories.map((category, position) => (
    <View
      key={category.categoryId}
      style={{ marginRight: calculateMarginRight(position, itemWidthOptimized, length) }}
    >
      <TopLevelCategoryListItem category={category} onPress={() => onItemPress(category, position)} />
    </View>
  ));
  // Five tiles in three columns give two rows, 0 to 2 and 3 to 4. With two columns, the blank is
  // added only if the last row starts at the last tile: for five tiles, row 2 starts at index 4,
  // so it gets one, while four tiles need none.
  return (
    <View style={styles.grid}>
      {Array.from({ length: Math.ceil(length / numColumns) }, (_, row) => (
        <View key={row} style={[styles.row, getSubCategoryListColumnWrapperStyle(numColumns, length)]}>
          {tiles.slice(row * numColumns, (row + 1) * numColumns)}
          {itemWidthOptimized < 0 && row * numColumns === length - 1 && <View style={styles.blank} />}
        </View>
      ))}
    </View>
  );
}

/**
 * The title can serve as the key because each group title occurs at most once.
 */
export function SubCategoryGroups({ subCategories, onItemPress }: Props) {
  return mapCategoriesToGroups(subCategories).map((group) => (
    <View key={group.title} testID={`category_group_${group.title}`}>
      <CategoryLevelTwoHeaderText menuGroup={group.title} />
      <Grid subCategories={group.subCategories} onItemPress={onItemPress} />
    </View>
  ));
}

const styles = StyleSheet.create({
  heading: { ...fonts.style.tds_ui_font_body_semi, lineHeight: 24, marginBottom: spaces.tds_global_space_12 },
  grid: { gap: spaces.tds_global_space_16 },
  row: { flexDirection: 'row' },
  // An empty tile that completes the last row of a grid with two columns, so that a single last tile is not centred.
  blank: { width: SUB_CATEGORY_GRID.IMAGE_SIZE },
});
