import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { accessibility, pressTarget } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { InfoSmIcon } from '@/icons';
import { TMIDCustomerType } from '../../types';

const TYPES = [
  [TMIDCustomerType.individual, 'TMIDGeneration.customerType.individual'],
  [TMIDCustomerType.company, 'TMIDGeneration.customerType.company'],
] as const;

type ToggleProps = {
  chosenType: TMIDCustomerType;
  onSelectType: (type: TMIDCustomerType) => void;
  disabled?: boolean;
};

export function CustomerTypeToggle({ chosenType, onSelectType, disabled = false }: ToggleProps) {
  const { t } = useTranslation();
  return (
    <View role="radiogroup" style={styles.toggle}>
      {TYPES.map(([type, label]) => (
        <Pressable
          key={type}
          role="radio"
          aria-checked={type === chosenType}
          {...pressTarget('document_type_button')}
          disabled={disabled}
          onPress={() => onSelectType(type)}
          style={[styles.tile, type === chosenType && styles.chosenTile]}
        >
          <Text
            {...accessibility(t(label))}
            style={[
              fonts.style.tds_ui_font_body_semi,
              type === chosenType ? styles.red : disabled && styles.locked,
            ]}
          >
            {t(label)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

type InputButtonProps = {
  label: string;
  title?: string | null;
  onPress?: () => void;
  preInstructions?: string;
  instructionsCTA?: string;
  postInstructions?: string;
  onPressInstructionsCTA?: () => void;
};

/** Displays a value that is edited on another screen. */
export function InputButton({ label, title, onPress, preInstructions, ...instructions }: InputButtonProps) {
  const { t } = useTranslation();
  return (
    <View>
      <View style={styles.field}>
        <View style={sharedStyles.flex1}>
          <Text style={styles.caption}>{label}</Text>
          <Text style={fonts.style.tds_ui_font_body_regular}>{title || ' '}</Text>
        </View>
        {onPress && (
          <Pressable role="button" hitSlop={12} onPress={onPress}>
            <Text style={[fonts.style.tds_ui_font_medium_bold, styles.red]}>{t('global.edit')}</Text>
          </Pressable>
        )}
      </View>
      {preInstructions ? (
        <Text style={[styles.caption, styles.instructions]}>
          {preInstructions}
          <Text
            role="link"
            onPress={instructions.onPressInstructionsCTA}
            style={[styles.caption, styles.link]}
          >
            {instructions.instructionsCTA}
          </Text>
          {instructions.postInstructions}
        </Text>
      ) : null}
    </View>
  );
}

export function TooltipCTA({
  title,
  buttonLabel,
  onPress,
}: {
  title: string;
  buttonLabel: string;
  onPress?: () => void;
}) {
  return (
    <View style={styles.tooltip}>
      <InfoSmIcon color={colors.tds_global_color_blue_30} />
      <Text style={[fonts.style.tds_ui_font_medium_bold, sharedStyles.flex1]}>{title}</Text>
      {onPress && (
        <Pressable role="button" hitSlop={12} onPress={onPress}>
          <Text style={styles.tooltipAction}>{buttonLabel}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    padding: spaces.tds_global_space_4,
    borderRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  tile: {
    flex: 1,
    alignItems: 'center',
    padding: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_4,
  },
  chosenTile: {
    backgroundColor: colors.tds_global_color_white,
    boxShadow: `0 2px 6px ${colors.withOpacity(colors.tds_global_color_black, 0.08)}`,
  },
  red: { color: colors.tds_global_color_red },
  locked: { color: colors.tds_global_color_grey_40 },
  field: {
    ...sharedStyles.divider,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spaces.tds_global_space_8,
  },
  caption: { ...fonts.style.tds_ui_font_subText_regular, color: colors.tds_global_color_grey_50 },
  instructions: { marginTop: spaces.tds_global_space_6 },
  link: { color: colors.tds_global_color_red, textDecorationLine: 'underline' },
  tooltip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_light_blue,
  },
  tooltipAction: { ...fonts.style.tds_ui_font_medium_bold, color: colors.tds_global_color_blue_30 },
});
