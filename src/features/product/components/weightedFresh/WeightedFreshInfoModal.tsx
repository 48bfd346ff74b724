import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { spokenName } from '@/design/accessibility';
import { GradientContainer } from '@/design/atoms/GradientContainer';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { IconButton } from '@/design/components/IconButton';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { CloseIcon, WeightFilledIcon } from '@/icons';
import { ENABLE_DRAG_FROM_TOP, WEIGHTED_FRESH } from '../../constants';

const POINTS = [
  'point1',
  'point2',
  'point3',
  'subPoint1',
  'subPoint2',
  'subPoint3',
  'subPoint4',
  'point4',
  'point5',
] as const;

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** Whether the modal opens on top of the product sheet. If so, the background is darker. */
  isPopup?: boolean;
};

export function WeightedFreshInfoModal({ isVisible, onClose, isPopup }: Props) {
  const { t } = useTranslation();

  return (
    <BottomSheet
      visible={isVisible}
      onClose={onClose}
      dragFromTopOnly={ENABLE_DRAG_FROM_TOP}
      backgroundOpacity={isPopup ? 0.8 : undefined}
      contentStyle={styles.sheet}
    >
      <IconButton
        icon={<CloseIcon />}
        onPress={onClose}
        accessibilityId="Close_btn"
        {...spokenName(t('screens.close'))}
        containerStyle={styles.close}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <GradientContainer colors={colors.tds_green_lightgreen_to_green} style={styles.circle}>
          <WeightFilledIcon />
        </GradientContainer>
        <Text role="heading" style={styles.title}>
          {t('weightedFresh.popUpTitle')}
        </Text>
        {POINTS.map((point) => (
          <View key={point} style={[styles.point, point.startsWith('sub') && styles.subPoint]}>
            <Text style={styles.text}>{'•  '}</Text>
            <Text style={[styles.text, styles.wrapping]}>
              {t(`weightedFresh.weightedFreshInfoPoints.${point}`)}
            </Text>
          </View>
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 0 },
  close: { alignSelf: 'flex-end', marginRight: spaces.tds_global_space_16 },
  content: { paddingHorizontal: spaces.tds_global_space_16, paddingBottom: spaces.tds_global_space_24 },
  circle: {
    width: WEIGHTED_FRESH.ROUND_ICON_CONTAINER_SIZE,
    height: WEIGHTED_FRESH.ROUND_ICON_CONTAINER_SIZE,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.tds_global_radius_50,
  },
  title: {
    ...fonts.style.tds_ui_font_heading_h2_semi,
    lineHeight: 36,
    marginVertical: spaces.tds_global_space_12,
    textAlign: 'center',
  },
  point: { flexDirection: 'row', marginTop: spaces.tds_global_space_6 },
  subPoint: { marginTop: 0, marginLeft: spaces.tds_global_space_20 },
  text: { ...fonts.style.tds_ui_font_body_regular, lineHeight: 24 },
  wrapping: { flex: 1 },
});
