import type { ComponentProps } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { MAX_BADGE_VALUE } from '@/configuration/constants/values';
import { uncoveredPaddingsRefactorFlag } from '@/configuration/flags/uncoveredPaddings';
import { Text } from '../atoms/Text';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';

type Props = Omit<ViewProps, 'style' | 'children'> & {
  count: number;
  containerStyle?: StyleProp<ViewStyle>;
  reanimatedStyle?: ComponentProps<typeof Animated.View>['style'];
};

/** A small counter. Render it next to an icon: it appears at the icon's top right corner. */
export function Badge({ count, containerStyle, reanimatedStyle, ...view }: Props) {
  const style = [
    styles.pill,
    { paddingHorizontal: uncoveredPaddingsRefactorFlag() ? spaces.tds_global_space_4 : 5 },
    containerStyle,
  ];
  const label = <Text style={styles.count}>{count > MAX_BADGE_VALUE ? `${MAX_BADGE_VALUE}+` : count}</Text>;

  return reanimatedStyle ? (
    <Animated.View {...view} style={[style, reanimatedStyle]}>
      {label}
    </Animated.View>
  ) : (
    <View {...view} style={style}>
      {label}
    </View>
  );
}

const isAndroid = Platform.OS === 'android';

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    left: spaces.tds_global_space_16,
    top: isAndroid ? 0 : -3,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_red,
  },
  count: {
    ...fonts.style.tds_ui_font_caption_semi,
    top: isAndroid ? 1 : 0,
    lineHeight: 16,
    color: colors.tds_global_color_white,
    textAlign: 'center',
  },
});
