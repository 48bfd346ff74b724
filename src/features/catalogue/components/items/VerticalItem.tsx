import { StyleSheet, View } from 'react-native';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { PressableCustom } from '@/design/components/PressableCustom';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { SIDE_LIST_WIDTH, TOP_LEVEL_ITEM } from '../../metrics';
import { CategoryPicture, CategoryTitle } from './parts';

type Props = {
  item: CategoriesContract;
  index: number;
  isSelected: boolean;
  onPress: (item: CategoriesContract, index: number) => void;
};

/** An entry of the list at the left of the category list screen. A title of two lines makes the entry taller. */
export const VerticalItem = ({ item, index, isSelected, onPress }: Props) => (
  <PressableCustom
    role="tab"
    aria-selected={isSelected}
    testID={`side_category_${item.slug}`}
    onPress={() => onPress(item, index)}
    style={styles.entry}
  >
    {isSelected && <View style={styles.mark} />}
    <CategoryPicture uri={item.imageUrl} width={TOP_LEVEL_ITEM.IMAGE_SIZE} />
    <CategoryTitle style={[styles.title, isSelected && styles.selectedTitle]}>{item.title}</CategoryTitle>
  </PressableCustom>
);

const styles = StyleSheet.create({
  entry: {
    width: SIDE_LIST_WIDTH,
    minHeight: TOP_LEVEL_ITEM.SINGLE_LINE_ITEM_HEIGHT,
    alignItems: 'center',
    paddingVertical: spaces.tds_global_space_8,
    paddingLeft: TOP_LEVEL_ITEM.INDICATOR_WIDTH,
  },
  mark: {
    position: 'absolute',
    left: 0,
    top: spaces.tds_global_space_2,
    bottom: spaces.tds_global_space_2,
    width: TOP_LEVEL_ITEM.INDICATOR_WIDTH,
    borderTopRightRadius: radius.tds_global_radius_4,
    borderBottomRightRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_red,
  },
  title: { width: TOP_LEVEL_ITEM.TEXT_WIDTH, marginTop: spaces.tds_global_space_4 },
  selectedTitle: { fontFamily: fonts.family.notoSans.semi, color: colors.tds_global_color_red },
});
