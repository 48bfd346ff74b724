import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { sharedStyles } from '@/design/sharedStyles';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ChevronLeftIcon, CloseIcon } from '@/icons';
import { isTextKey } from '@/localisation/translator';

const HEIGHT = 44;

type ButtonProps = { icon: ReactNode; label: string; onPress?: () => void };

/** Without `onPress`, renders an empty box of the same size, so that the title stays in the middle. */
function HeaderButton({ icon, label, onPress }: ButtonProps) {
  if (!onPress) return <View style={styles.button} />;
  return (
    <IconButton
      icon={icon}
      aria-label={label}
      accessibilityId="webview_close_icon"
      containerStyle={styles.button}
      onPress={() => onPress()}
    />
  );
}

/** Shows each button only if its handler is given. If `title` is a translation key, it is translated. */
export function PageHeader({
  title = '',
  onBack,
  onClose,
}: {
  title?: string;
  onBack?: () => void;
  onClose?: () => void;
}) {
  const { t } = useTranslation();
  return (
    <View style={[styles.header, sharedStyles.divider]} {...accessibility('webview_header_wrapper')}>
      <HeaderButton icon={<ChevronLeftIcon />} label={t('global.back')} onPress={onBack} />
      <Text role="heading" numberOfLines={1} style={styles.title} {...accessibility('webview_heading')}>
        {isTextKey(title) ? t(title) : title}
      </Text>
      <HeaderButton icon={<CloseIcon />} label={t('global.dismiss')} onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spaces.tds_global_space_6,
  },
  button: { width: HEIGHT, height: HEIGHT },
  title: { ...fonts.style.tds_ui_font_heading_h3_semi, flex: 1, textAlign: 'center' },
});
