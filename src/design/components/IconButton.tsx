import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { pressTarget } from '../accessibility';
import { sharedStyles } from '../sharedStyles';
import { colors } from '../tokens/colors';
import { ButtonSize } from '../tokens/sizes';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  icon: ReactNode;
  round?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  pressedContainerStyle?: StyleProp<ViewStyle>;
  accessibilityId?: string;
};

export function IconButton({
  icon,
  round,
  containerStyle,
  pressedContainerStyle,
  accessibilityId,
  ...pressable
}: Props) {
  return (
    <Pressable
      role="button"
      hitSlop={20}
      {...pressTarget(accessibilityId || 'icon_button')}
      {...pressable}
      style={({ pressed }) => [
        styles.centred,
        round && [styles.disc, sharedStyles.shadow],
        containerStyle,
        pressed && [styles.pressed, pressedContainerStyle],
      ]}
    >
      {icon}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: ButtonSize.Large,
    height: ButtonSize.Large,
    borderRadius: ButtonSize.Large,
    backgroundColor: colors.tds_global_color_white,
  },
  pressed: { opacity: 0.5 },
});
