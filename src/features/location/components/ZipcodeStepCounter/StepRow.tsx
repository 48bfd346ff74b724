import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { LocationCircleIcon, LocationCircleIconV2 } from '@/icons';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { STEP_LABELS } from '../../steps';
import { type LocationStep, Step } from '../../types';
import { StepDoneIcon } from './StepDoneIcon';

const ICON_SIZE = 20;

type Props = { step: LocationStep; isCurrent: boolean; onPress: () => void };

export function StepRow({ step, isCurrent, onPress }: Props) {
  const { t } = useTranslation();
  const name = useLanguage() === LOCALE.EN ? step.subtitleEn : step.subtitleTh;
  const Pin = isCurrent ? LocationCircleIconV2 : LocationCircleIcon;
  const pendingLook = isCurrent ? styles.current : styles.ahead;

  return (
    <>
      {step.id !== Step.province && <View style={styles.connector} />}
      <Pressable
        role="button"
        testID={`location_step_${step.id}`}
        hitSlop={spaces.tds_global_space_8}
        onPress={onPress}
        style={styles.row}
      >
        {step.isActive ? (
          <StepDoneIcon size={ICON_SIZE} color={colors.tds_global_color_green} />
        ) : (
          <Pin size={ICON_SIZE} />
        )}
        {/* Translates the label here, because `step.title` may have been stored in the other language. */}
        <Text style={[styles.label, !step.isActive && pendingLook]}>{t(STEP_LABELS[step.id])}</Text>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  connector: {
    width: 0.5,
    height: spaces.tds_global_space_16,
    marginLeft: ICON_SIZE / 2,
    backgroundColor: colors.tds_global_color_grey_40,
  },
  row: {
    minHeight: spaces.tds_global_space_24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
  },
  label: { ...fonts.style.tds_ui_font_subText_regular, minWidth: spaces.tds_global_space_80 },
  current: { ...fonts.style.tds_ui_font_subText_semi, color: colors.tds_global_color_red },
  ahead: { color: colors.tds_global_color_grey_50 },
  name: { ...fonts.style.tds_ui_font_subText_semi, flex: 1 },
});
