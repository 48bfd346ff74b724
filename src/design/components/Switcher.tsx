import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { accessibility } from '../accessibility';
import { colors } from '../tokens/colors';

export const SwitcherState = { ON: 'on', OFF: 'off' } as const;

const DIMENSIONS = {
  small: { width: 40, height: 22, thumb: 16 },
  medium: { width: 50, height: 30, thumb: 22 },
  large: { width: 65, height: 30, thumb: 28 },
};
const OFF_COLOR = colors.withOpacity(colors.tds_global_color_grey_50, 0.3);
const TRANSITION = { transitionDuration: 200, transitionProperty: 'all' } as const;

type Props = {
  isChecked: boolean;
  /** Called with the new value when the customer presses the switch. */
  onToggle?: (isChecked: boolean) => void;
  size?: keyof typeof DIMENSIONS;
  disabled?: boolean;
  /** The name that a screen reader reads out. */
  label?: string;
};

export function Switcher({ isChecked, onToggle, size = 'medium', disabled = false, label }: Props) {
  const { width, height, thumb } = DIMENSIONS[size];
  const backgroundColor = disabled
    ? colors.tds_global_color_grey_30
    : isChecked
      ? colors.tds_global_color_green_90
      : OFF_COLOR;
  const track = { width, height, borderRadius: height / 2, padding: (height - thumb) / 2, backgroundColor };
  const transform = [{ translateX: isChecked ? width - height : 0 }];

  return (
    <View {...accessibility(`switcher_in_${isChecked ? SwitcherState.ON : SwitcherState.OFF}_state`)}>
      <Pressable
        role="switch"
        aria-label={label}
        aria-checked={isChecked}
        hitSlop={8}
        disabled={disabled}
        onPress={() => onToggle?.(!isChecked)}
        style={{ width, borderRadius: track.borderRadius }}
      >
        <Animated.View style={[track, TRANSITION]}>
          <Animated.View
            style={[
              styles.thumb,
              { width: thumb, height: thumb, borderRadius: thumb / 2, transform },
              TRANSITION,
            ]}
          />
        </Animated.View>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  thumb: {
    backgroundColor: colors.tds_global_color_white,
    boxShadow: `0 1px 3px ${colors.withOpacity(colors.tds_global_color_black, 0.2)}`,
  },
});
