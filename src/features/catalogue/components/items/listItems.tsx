import { StyleSheet } from 'react-native';
import { type CategoriesContract, MenuGroup } from '@/clients/library/pageStructure/contracts';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { PressableCustom } from '@/design/components/PressableCustom';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { ChevronRightSmIcon, ProductPlaceholderSm } from '@/icons';
import { SUB_CATEGORY_GRID } from '../../metrics';
import { CategoryPicture, CategoryTitle } from './parts';

const { IMAGE_SIZE, TEXT_WIDTH, BRAND_IMAGE_PROPERTIES } = SUB_CATEGORY_GRID;

export type Props = {
  category: Pick<CategoriesContract, 'title' | 'imageUrl' | 'menuGroup'>;
  onPress: () => void;
};

/** A tile of the category list screen. */
export function TopLevelCategoryListItem({ category, onPress }: Props) {
  const height = category.menuGroup === MenuGroup.Brand ? BRAND_IMAGE_PROPERTIES.HEIGHT : IMAGE_SIZE;
  return (
    <PressableCustom role="button" onPress={onPress} style={styles.tile}>
      <CategoryPicture
        uri={category.imageUrl}
        width={IMAGE_SIZE}
        height={height}
        contentFit={height > IMAGE_SIZE ? 'contain' : 'cover'}
      />
      <CategoryTitle {...accessibility('top_level_category_list')} style={styles.tileTitle}>
        {category.title}
      </CategoryTitle>
    </PressableCustom>
  );
}

export const PictureOrGlyph = ({ uri, size }: { uri?: string | null; size: number }) =>
  uri ? (
    <CategoryPicture uri={uri} width={size} />
  ) : (
    <ProductPlaceholderSm size={size} color={colors.tds_global_color_grey_30} />
  );

/** A row of the sub-category screen, for categories without tabs. */
export const SubCategoryListItem = ({ category, onPress }: Props) => (
  <PressableCustom role="button" onPress={onPress} style={[styles.row, sharedStyles.divider]}>
    <PictureOrGlyph uri={category.imageUrl} size={48} />
    <Text style={styles.rowTitle}>{category.title}</Text>
    <ChevronRightSmIcon />
  </PressableCustom>
);

const styles = StyleSheet.create({
  tile: { minWidth: IMAGE_SIZE, alignItems: 'center', borderRadius: radius.tds_global_radius_8 },
  tileTitle: { width: TEXT_WIDTH, marginTop: spaces.tds_global_space_4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  rowTitle: { ...fonts.style.tds_ui_font_heading_regular, flex: 1 },
});
