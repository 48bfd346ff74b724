import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { IconButton } from '@/design/components/IconButton';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ChevronLeftIcon } from '@/icons/table/arrows';
import { CrossCircleIcon } from '@/icons/table/status';

/** Enlarges the touch area on phones, but not over the content below the header, such as the basket's delivery address. */
const REACH = { top: 20, bottom: 6, left: 20, right: 20 };

type LeftProps = { onPress?: () => void; disabled?: boolean; label?: string };

export function HeaderLeftButton({ onPress, disabled, label }: LeftProps) {
  const { t } = useTranslation();
  if (disabled || !onPress) return null;
  if (label)
    return (
      <Pressable role="button" hitSlop={REACH} style={styles.side} onPress={() => onPress()}>
        <Text style={fonts.style.tds_ui_font_body_regular}>{label}</Text>
      </Pressable>
    );
  return (
    <IconButton
      aria-label={t('global.back')}
      hitSlop={REACH}
      icon={<ChevronLeftIcon />}
      containerStyle={styles.side}
      onPress={() => onPress()}
    />
  );
}

type RightProps = LeftProps & { disabledButton?: boolean; loading?: boolean; icon?: ReactNode };

export function HeaderRightButton({ onPress, disabled, disabledButton, label, loading, icon }: RightProps) {
  const { t } = useTranslation();
  if (disabled || !onPress) return null;
  const press = () => onPress();
  if (label)
    return (
      <Button
        small
        title={label}
        disabled={disabledButton}
        loader={loading}
        style={styles.button}
        onPress={press}
      />
    );
  if (icon)
    return (
      <Pressable style={styles.side} onPress={press}>
        {icon}
      </Pressable>
    );
  return (
    <IconButton
      aria-label={t('screens.close')}
      hitSlop={REACH}
      icon={<CrossCircleIcon />}
      containerStyle={styles.side}
      onPress={press}
    />
  );
}

const styles = StyleSheet.create({
  side: { paddingHorizontal: spaces.tds_global_space_16, paddingVertical: spaces.tds_global_space_10 },
  button: { marginRight: spaces.tds_global_space_16 },
});
