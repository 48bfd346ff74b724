// Unused. Instead, the category list renders `TopLevelCategoryListItem`, and lists of sub-categories render
// `SubCategoryListItem`.

import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { Text } from '@/design/atoms/Text';
import { PressableCustom } from '@/design/components/PressableCustom';
import { sharedStyles } from '@/design/sharedStyles';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { PictureOrGlyph, type Props } from '@/features/catalogue/components/items/listItems';
import { CategoryTitle } from '@/features/catalogue/components/items/parts';

/** Shows a category as a tall row, or as a card that fills a third of the screen's width. */
export function CategoryListItem({
  category,
  onPress,
  isRenderGridLayout,
}: Props & { isRenderGridLayout?: boolean }) {
  if (!isRenderGridLayout)
    return (
      <PressableCustom role="button" onPress={onPress} style={styles.row}>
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
  row: {
    height: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_16,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  rowTitle: { ...fonts.style.tds_ui_font_heading_regular, flex: 1 },
  card: { width: (SCREEN_WIDTH - 43) / 3, marginRight: spaces.tds_global_space_12, borderRadius },
  cardFace: { alignItems: 'center', padding: spaces.tds_global_space_8, borderRadius },
});
