import { useState } from 'react';
import type { Control } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { accessibility, pressTarget } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { ScrollSheet } from '@/design/components/ScrollSheet';
import { FieldError, useField } from '@/design/form/fields';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { SearchSortListItem } from '@/features/search/filters/components/sheetParts';
import { ChevronDownIcon } from '@/icons';
import { botCodesList, shownBankName } from '../banks';
import type { BankValues } from '../rules';

type Props = { control: Control<BankValues>; showsError?: boolean; onChange?: () => void };

export function BankSelector({ control, showsError, onChange }: Props) {
  const { t } = useTranslation();
  const { value, change, touch, error } = useField({ control, name: 'bankName' });
  const [isOpen, setOpen] = useState(false);
  const chosen = shownBankName(t, String(value));
  const names = botCodesList.map((code) => shownBankName(t, code));
  const fault = showsError && !isOpen ? error : undefined;

  function open() {
    Keyboard.dismiss();
    touch();
    setOpen(true);
  }

  function pick(name: string) {
    change(name);
    onChange?.();
    setOpen(false);
  }

  const header = (
    <Text role="heading" style={styles.title}>
      {t('bankInfo.label.selectBank')}
    </Text>
  );

  return (
    <View>
      <Pressable
        role="button"
        {...pressTarget('bank-selector')}
        onPress={open}
        style={[styles.field, !!fault && styles.faulty]}
      >
        <Text
          {...accessibility('bank-selector-name')}
          numberOfLines={1}
          style={[styles.name, !chosen && styles.hint]}
        >
          {chosen || t('bankInfo.label.selectBank')}
        </Text>
        <ChevronDownIcon size={16} />
      </Pressable>
      {fault ? (
        <View {...accessibility('bankName-error-message')}>
          <FieldError message={fault} />
        </View>
      ) : null}
      <ScrollSheet visible={isOpen} onClose={() => setOpen(false)} share={0.5} header={header}>
        {names.map((name, index) => (
          <SearchSortListItem
            key={name}
            label={name}
            index={index}
            selected={name === chosen}
            onPressSortOption={() => pick(name)}
          />
        ))}
      </ScrollSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: spaces.tds_global_space_50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    marginVertical: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_4,
    borderColor: colors.tds_global_color_grey_30,
  },
  faulty: { marginBottom: 0, borderColor: colors.tds_global_color_red_100 },
  name: { ...fonts.style.tds_ui_font_body_regular, flex: 1 },
  hint: { color: colors.tds_global_color_grey_50 },
  title: { ...fonts.style.tds_ui_font_heading_h3_semi, marginBottom: spaces.tds_global_space_8 },
});
