import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChevronDownIcon } from '@/icons';
import { spokenName } from '../../accessibility';
import { Text } from '../../atoms/Text';
import { sharedStyles } from '../../sharedStyles';
import { colors } from '../../tokens/colors';
import { fonts } from '../../tokens/fonts';
import { spaces } from '../../tokens/spaces';
import { IconButton } from '../IconButton';
import { SystemModal } from '../SystemModal';
import { Choices } from './Choices';
import type { ChooserProps } from './types';

/** The picker on iOS: a wheel in a sheet. */
export function WheelChooser({
  name,
  disabled,
  onOpen,
  onClose,
  onDone,
  onDownArrow,
  ...wheel
}: ChooserProps) {
  const { t } = useTranslation();
  const paddingBottom = useSafeAreaInsets().bottom;
  const [isOpen, setIsOpen] = useState(false);

  const open = () => {
    Keyboard.dismiss();
    setIsOpen(true);
    onOpen();
  };
  const close = (next?: () => void) => {
    setIsOpen(false);
    onClose();
    next?.();
  };

  return (
    <>
      <Pressable
        role="combobox"
        aria-label={name}
        aria-valuetext={wheel.choices[wheel.index]?.label}
        disabled={disabled}
        onPress={open}
        style={StyleSheet.absoluteFill}
      />
      <SystemModal transparent visible={isOpen} animationType="fade">
        <Pressable accessible={false} onPress={() => close()} style={styles.veil} />
        <View style={styles.toolbar}>
          <View style={styles.upArrow}>
            <ChevronDownIcon size={20} color={colors.tds_global_color_grey_30} />
          </View>
          <IconButton
            accessibilityId="picker_down_arrow"
            {...spokenName(t('global.next'))}
            icon={<ChevronDownIcon size={20} color={colors.tds_global_color_red} />}
            disabled={!onDownArrow}
            onPress={() => close(onDownArrow)}
          />
          <Pressable role="button" hitSlop={12} onPress={() => close(onDone)} style={styles.done}>
            <Text style={styles.doneText}>{t('global.done')}</Text>
          </Pressable>
        </View>
        <View style={[styles.wheel, { paddingBottom }]}>
          <Choices {...wheel} testID="picker_wheel" itemStyle={fonts.style.tds_ui_font_body_regular} />
        </View>
      </SystemModal>
    </>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, backgroundColor: colors.withOpacity(colors.tds_global_color_grey_30, 0.5) },
  toolbar: {
    ...sharedStyles.divider,
    height: spaces.tds_global_space_46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_20,
    paddingHorizontal: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_white,
  },
  upArrow: { transform: [{ scaleY: -1 }] },
  done: { marginLeft: 'auto' },
  doneText: { ...fonts.style.tds_ui_font_body_semi, color: colors.tds_global_color_red },
  wheel: { backgroundColor: colors.tds_global_color_white },
});
