import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { ChevronRightSmIcon } from '@/icons';

type Props = { icon: ReactNode; title: string; hours: string; onPress: () => void };

/** One way to reach customer service. */
export function ContactChannel({ icon, title, hours, onPress }: Props) {
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.channel, pressed && sharedStyles.pressedContainer]}
      onPress={onPress}
    >
      {icon}
      <View style={sharedStyles.flex1}>
        <Text style={fonts.style.tds_ui_font_body_semi}>{title}</Text>
        <Text style={styles.hours}>{hours}</Text>
      </View>
      <ChevronRightSmIcon />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  channel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_12,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_8,
    borderColor: colors.tds_global_color_grey_20,
  },
  hours: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_50 },
});
