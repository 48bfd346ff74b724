import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GradientContainer } from '@/design/atoms/GradientContainer';
import { Text } from '@/design/atoms/Text';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { ChevronRightSmIcon, ChevronRightThinIcon } from '@/icons';

const PILL_GRADIENT = [colors.tds_global_color_light_pink_5, colors.tds_global_color_light_pink_10] as const;

type LinkProps = { onPress: () => void; containerStyle?: StyleProp<ViewStyle> };

export function InstallmentPlanTooltip({
  leftIcon,
  title,
  onPress,
  containerStyle,
}: LinkProps & { leftIcon?: ReactNode; title: string }) {
  return (
    <Pressable role="button" onPress={onPress} style={containerStyle}>
      <GradientContainer colors={PILL_GRADIENT} style={[styles.row, styles.pill]}>
        {leftIcon}
        <Text style={styles.pillTitle}>{title}</Text>
        <ChevronRightSmIcon color={styles.pillTitle.color} />
      </GradientContainer>
    </Pressable>
  );
}

export function SeeInstallmentPlansSection({ onPress, containerStyle }: LinkProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={[styles.row, styles.section, sharedStyles.dividerTop, containerStyle]}
    >
      <Image source={imageAssets.installmentLogos} alt="" contentFit="contain" style={styles.logos} />
      <View style={sharedStyles.flex1}>
        <Text style={styles.title}>{t('product.label.seeInstallmentPlans')}</Text>
        <Text style={styles.note}>{t('product.message.installmentAvailable')}</Text>
      </View>
      <ChevronRightThinIcon />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_8 },
  pill: {
    minHeight: 40,
    paddingHorizontal: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_20,
  },
  pillTitle: { ...fonts.style.tds_ui_font_medium_semi, flex: 1, color: colors.tds_global_color_purple },
  section: { paddingVertical: spaces.tds_global_space_12 },
  logos: { width: 80, height: 32 },
  title: { ...fonts.style.tds_ui_font_medium_semi, color: colors.tds_global_color_black },
  note: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_50 },
});
