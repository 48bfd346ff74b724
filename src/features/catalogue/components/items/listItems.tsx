import { StyleSheet, View } from 'react-native';
import { type CategoriesContract, MenuGroup } from '@/clients/library/pageStructure/contracts';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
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

type Props = { category: Pick<CategoriesContract, 'title' | 'imageUrl' | 'menuGroup'>; onPress: () => void };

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

const PictureOrGlyph = ({ uri, size }: { uri?: string | null; size: number }) =>
  uri ? (
    <CategoryPicture uri={uri} width={size} />
  ) : (
    <ProductPlaceholderSm size={size} color={colors.tds_global_color_grey_30} />
  );

/** A row of the sub-category screen. */
export const SubCategoryListItem = ({ category, onPress }: Props) => (
  <PressableCustom role="button" onPress={onPress} style={[styles.row, sharedStyles.divider]}>
    <PictureOrGlyph uri={category.imageUrl} size={48} />
    <Text style={styles.rowTitle}>{category.title}</Text>
    <ChevronRightSmIcon />
  </PressableCustom>
);

/** A category as a high row, or as one of three cards in a row. */
export function CategoryListItem({
  category,
  onPress,
  isRenderGridLayout,
}: Props & { isRenderGridLayout?: boolean }) {
  if (!isRenderGridLayout)
    return (
      <PressableCustom role="button" onPress={onPress} style={[styles.row, styles.highRow]}>
        <Text style={styles.rowTitle}>{category.title}</Text>
        <PictureOrGlyph uri={category.imageUrl} size={category.imageUrl ? 90 : 64} />
      </PressableCustom>
    );
  return (
    <View style={[styles.card, sharedStyles.shadow]}>
      <PressableCustom role="button" onPress={onPress} style={styles.cardFace}>
        <PictureOrGlyph uri={category.imageUrl} size={76} />
        <CategoryTitle>{category.title}</CategoryTitle>
      </PressableCustom>
    </View>
  );
}

const borderRadius = radius.tds_global_radius_8;
const styles = StyleSheet.create({
  tile: { minWidth: IMAGE_SIZE, alignItems: 'center', borderRadius },
  tileTitle: { width: TEXT_WIDTH, marginTop: spaces.tds_global_space_4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  highRow: { height: 100, paddingVertical: 0 },
  rowTitle: { ...fonts.style.tds_ui_font_heading_regular, flex: 1 },
  card: { width: (SCREEN_WIDTH - 43) / 3, marginRight: spaces.tds_global_space_12, borderRadius },
  cardFace: { alignItems: 'center', padding: spaces.tds_global_space_8, borderRadius },
});
