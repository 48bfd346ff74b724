// Unused. Instead, `DiscountPrice` shows the discount.
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { getDiscountPercentage } from '@/features/product/productUtils/prices';

/**
 * Also serves as the radius of both lower corners, so changing it alters the curve as well as the
 * width.
 */
const TAB_WIDTH = 48;

/** A red label that hangs from the top edge of its parent. */
export function DiscountPercentage({
  originPrice,
  displayPrice,
}: {
  originPrice?: number;
  displayPrice?: number;
}) {
  // The helper takes the displayed price first, the reverse of the order of the props here.
  const percent = getDiscountPercentage(displayPrice, originPrice);
  // Covers a percentage of 0 as well as a missing one, so the label never reads -0%.
  if (!percent) return null;

  return (
    <View style={styles.tab}>
      <Text style={styles.percent}>
        -{percent}
        <Text style={styles.sign}>%</Text>
      </Text>
    </View>
  );
}

/**
 * The tab is positioned absolutely and takes no room in its parent's layout, while `zIndex` lifts
 * it above its siblings. The bottom padding moves the text up a little, away from the rounded
 * edge.
 */
const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    right: spaces.tds_global_space_16,
    zIndex: 1,
    width: TAB_WIDTH,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: spaces.tds_global_space_4,
    borderBottomLeftRadius: TAB_WIDTH,
    borderBottomRightRadius: TAB_WIDTH,
    backgroundColor: colors.tds_global_color_red,
  },
  percent: { ...fonts.style.tds_ui_font_body_semi, lineHeight: 24, color: colors.tds_global_color_white },
  sign: { fontSize: 12 },
});
