import type { ReactNode } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fontSizeGlobal, fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

type Props = {
  title: string;
  icon: ReactNode;
  beforeTitleElement?: ReactNode;
  testID?: string;
  onPress: (event: GestureResponderEvent) => void;
};

export const AccountInfoField = ({
  title,
  icon,
  beforeTitleElement,
  withoutSeparator,
  ...pressable
}: Props & { withoutSeparator?: boolean }) => (
  <Pressable
    role="button"
    {...pressable}
    style={({ pressed }) => [
      styles.row,
      !withoutSeparator && sharedStyles.divider,
      pressed && sharedStyles.pressedContainer,
    ]}
  >
    {beforeTitleElement}
    <Text style={styles.title}>{title}</Text>
    {icon}
  </Pressable>
);

export const AccountInfoFieldV2 = ({ title, icon, beforeTitleElement, ...pressable }: Props) => (
  <Pressable
    role="button"
    {...pressable}
    style={({ pressed }) => [styles.row, styles.card, pressed && sharedStyles.pressedContainer]}
  >
    {icon}
    {beforeTitleElement}
    <Text style={[styles.title, styles.cardTitle]}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_16,
  },
  card: {
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_8,
    borderColor: colors.tds_global_color_grey_20,
  },
  title: { ...fonts.style.tds_ui_font_heading_semi, flex: 1 },
  cardTitle: { fontSize: fontSizeGlobal.tds_global_font_size_14 },
});
