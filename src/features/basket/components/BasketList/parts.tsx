import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { optionalAccessibility } from '@/design/accessibility';
import { CentredText } from '@/design/atoms/CentredText';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { ChevronRightSmIcon } from '@/icons';
import { texts } from '../textStyles';

/** A white row in the header of a section. */
export const HeaderRow = ({ children }: PropsWithChildren) => (
  <View style={[styles.row, sharedStyles.divider]}>{children}</View>
);

type BandProps = { background: string; color?: string; isStrong?: boolean; minHeight?: number };

/** Centred text on a coloured background. */
export const Band = ({
  background,
  color,
  isStrong,
  minHeight = 32,
  children,
}: PropsWithChildren<BandProps>) => (
  <View style={[styles.band, { backgroundColor: background, minHeight }]}>
    <CentredText style={[isStrong ? texts.smallSemi : texts.small, !!color && { color }]}>
      {children}
    </CentredText>
  </View>
);

type LinkProps = { lead?: string; text: string; chevronId?: string; onPress?: () => void };

/** A red text with a chevron. A press opens an explanation. */
export const LinkLabel = ({ lead, text, chevronId, onPress }: LinkProps) => (
  <Pressable
    role="button"
    hitSlop={spaces.tds_global_space_8}
    onPress={() => onPress?.()}
    style={styles.link}
  >
    <Text style={[texts.small, texts.shrinking]}>
      {lead && `${lead} `}
      <Text style={texts.red}>{text}</Text>
    </Text>
    <View {...optionalAccessibility(chevronId)}>
      <ChevronRightSmIcon size={12} color={colors.tds_global_color_red_90} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_10,
  },
  band: {
    justifyContent: 'center',
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_4,
  },
  link: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_2 },
});
