import { useTranslation } from 'react-i18next';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SHOPPING_PDP_REVAMP_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { pressTarget } from '@/design/accessibility';
import { GradientContainer } from '@/design/atoms/GradientContainer';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ChevronRightSmIcon, WeightedFresh } from '@/icons';
import { WEIGHTED_FRESH } from '../../constants';

const INK = colors.tds_global_color_green_95;

type Props = { style?: StyleProp<ViewStyle>; onLearnMorePressed: () => void };

export function WeightedFreshBanner({ style, onLearnMorePressed }: Props) {
  const { t } = useTranslation();
  const isRevamp = useFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED);
  const chevron = <ChevronRightSmIcon size={12} color={INK} />;

  if (isRevamp)
    return (
      <Pressable role="button" onPress={onLearnMorePressed} style={[styles.banner, styles.flat, style]}>
        <View style={styles.row}>
          <WeightedFresh />
          {chevron}
        </View>
        <Text style={styles.info}>{t('weightedFresh.bannerInfoShort')}</Text>
      </Pressable>
    );

  return (
    <GradientContainer
      colors={colors.tds_green_lightgreen_to_green}
      style={[styles.banner, styles.tall, style]}
    >
      <View style={[styles.row, styles.spread]}>
        <WeightedFresh />
        <Pressable
          {...pressTarget('Learn_More_btn')}
          role="button"
          hitSlop={12}
          onPress={onLearnMorePressed}
          style={styles.row}
        >
          <Text style={styles.link}>{t('weightedFresh.label.learnMore')}</Text>
          {chevron}
        </Pressable>
      </View>
      <Text style={styles.info}>{t('weightedFresh.bannerInfo')}</Text>
    </GradientContainer>
  );
}

const styles = StyleSheet.create({
  banner: {
    justifyContent: 'center',
    gap: spaces.tds_global_space_6,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  flat: {
    height: WEIGHTED_FRESH.BANNER_HEIGHT_PDP_REVAMP,
    borderWidth: 1,
    borderColor: colors.tds_global_color_white,
    backgroundColor: colors.tds_global_color_green_25,
  },
  tall: { height: WEIGHTED_FRESH.BANNER_HEIGHT, width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_4 },
  spread: { justifyContent: 'space-between' },
  link: { ...fonts.style.tds_ui_font_footnote_bold, color: INK },
  info: { ...fonts.style.tds_ui_font_subText_regular, lineHeight: 20, color: INK },
});
