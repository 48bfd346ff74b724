import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { Switcher, SwitcherState } from '@/design/components/Switcher';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';

type Props = {
  onDone: () => void;
  /** The switch is rendered only if `switcherLabel`, `onToggle` and `isChecked` are all set. */
  switcherLabel?: string;
  onToggle?: () => void;
  isChecked?: boolean;
  disableButton?: boolean;
  isSaving?: boolean;
  confirmButtonTitle?: string;
  style?: StyleProp<ViewStyle>;
};

export function PrivacyFooter({ switcherLabel, onToggle, isChecked, ...props }: Props) {
  const { t } = useTranslation();
  const state = isChecked ? SwitcherState.ON : SwitcherState.OFF;

  return (
    <View style={[styles.bar, sharedStyles.dividerTop, props.style]}>
      {switcherLabel && onToggle && isChecked !== undefined ? (
        <View style={styles.row}>
          <View {...accessibility(`privacy_item_screen_switcher_in_${state}_state`)}>
            <Switcher label={switcherLabel} isChecked={isChecked} onToggle={() => onToggle()} />
          </View>
          <Text style={styles.label}>{switcherLabel}</Text>
        </View>
      ) : null}
      <Button
        title={props.confirmButtonTitle ?? t('global.confirm')}
        disabled={props.disableButton}
        loader={props.isSaving}
        onPress={() => props.onDone()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: '100%',
    gap: spaces.tds_global_space_16,
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_12 },
  label: { ...fonts.style.tds_ui_font_medium_regular, flex: 1 },
});
