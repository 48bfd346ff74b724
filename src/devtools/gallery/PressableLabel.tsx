import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';

type Props = { title: string; onPress?: () => void; styles?: StyleProp<ViewStyle> };

/** A red text link. */
export function PressableLabel({ title, onPress, styles: containerStyle }: Props) {
  return (
    <Pressable role="button" onPress={onPress} style={[styles.container, containerStyle]}>
      {({ pressed }) => <Text style={[styles.title, pressed && styles.pressedTitle]}>{title}</Text>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', padding: spaces.tds_global_space_4 },
  title: { ...fonts.style.tds_ui_font_body_semi, lineHeight: 24, color: colors.tds_global_color_red },
  pressedTitle: { color: colors.tds_global_color_red_20 },
});
