import { StyleSheet } from 'react-native';
import { pressTarget } from '@/design/accessibility';
import { PressableCustom } from '@/design/components/PressableCustom';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { SUB_CATEGORY_GRID } from '../../metrics';
import { CategoryPicture, CategoryTitle } from './parts';

/** The width of a chip, including its border. */
export const CHIP_WIDTH = 74;
/** The first chip is wider, because its title begins with "See all in". */
export const FIRST_CHIP_WIDTH = 110;

type Props = {
  imageUrl?: string | null;
  title: string;
  onCategoryPress: () => void;
  isSelected?: boolean;
  isFirstItem?: boolean;
};

export const ThirdLevelCategoryItem = ({
  imageUrl,
  title,
  onCategoryPress,
  isSelected,
  isFirstItem,
}: Props) => (
  <PressableCustom
    role="tab"
    aria-selected={!!isSelected}
    {...pressTarget(`sub-category-menu-item-${title}`)}
    onPress={onCategoryPress}
    style={[styles.chip, isSelected && styles.selected, isFirstItem && styles.first]}
  >
    <CategoryPicture uri={imageUrl} width={36} priority="high" style={styles.picture} />
    <CategoryTitle style={isSelected && styles.selectedTitle}>{title}</CategoryTitle>
  </PressableCustom>
);

const styles = StyleSheet.create({
  chip: {
    width: CHIP_WIDTH,
    height: 82,
    alignItems: 'center',
    paddingTop: spaces.tds_global_space_4,
    paddingHorizontal: spaces.tds_global_space_2,
    borderWidth: 1,
    borderColor: colors.tds_global_color_white,
    borderRadius: radius.tds_global_radius_8,
  },
  selected: { borderColor: colors.tds_global_color_red },
  first: { width: FIRST_CHIP_WIDTH, marginLeft: spaces.tds_global_space_16 },
  picture: { marginBottom: spaces.tds_global_space_2, borderRadius: SUB_CATEGORY_GRID.IMAGE_RADIUS },
  selectedTitle: { color: colors.tds_global_color_red },
});
