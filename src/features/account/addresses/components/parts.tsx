import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/design/atoms/Text';
import { Button, type ButtonProps } from '@/design/components/Button';
import { IconButton } from '@/design/components/IconButton';
import { Modal } from '@/design/components/Modal';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { ChevronLeftIcon, CloseIcon, WarningIcon } from '@/icons';

/**
 * A button in a bar at the bottom of a screen. `inSheet` removes the margin for the safe area, because a sheet already has this
 * margin.
 */
export function FooterButton({
  above,
  inSheet,
  ...button
}: ButtonProps & { above?: ReactNode; inSheet?: boolean }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.footer, !inSheet && { marginBottom: bottom }]}>
      {above}
      <Button {...button} />
    </View>
  );
}

/** A floating back or close button, for a screen without a header. */
export function FloatingButton({ kind, onPress }: { kind: 'back' | 'close'; onPress: () => void }) {
  const { t } = useTranslation();
  const top = useSafeAreaInsets().top + spaces.tds_global_space_16;
  return (
    <IconButton
      accessibilityId={`address_${kind}_button`}
      aria-label={t(kind === 'back' ? 'global.back' : 'screens.close')}
      icon={kind === 'back' ? <ChevronLeftIcon /> : <CloseIcon />}
      onPress={() => onPress()}
      containerStyle={[styles.floating, styles[kind], { top }]}
    />
  );
}

export const Note = ({ text, icon }: { text: string; icon?: ReactNode }) => (
  <View style={styles.note}>
    {icon}
    <Text style={styles.noteText}>{text}</Text>
  </View>
);

/** Replaces the map on devices where no map is available. */
export function NoMap() {
  const { t } = useTranslation();
  return (
    <View style={styles.noMap}>
      <Text style={styles.noteText}>{t('address.message.noMap')}</Text>
    </View>
  );
}

type Question = { visible: boolean; onConfirm: () => void; onCancel: () => void };

export function DeleteAddressModal(question: Question) {
  const { t } = useTranslation();
  return (
    <Modal
      {...question}
      icon={<WarningIcon size={32} />}
      title={t('account.message.deleteModalDescription')}
      confirmButtonTitle={t('global.delete')}
      cancelButtonTitle={t('global.cancel')}
    />
  );
}

export function DiscardModal(question: Question) {
  const { t } = useTranslation();
  return (
    <Modal
      {...question}
      icon={<WarningIcon size={32} />}
      title={t('account.message.cancelModalTitle')}
      description={t('account.message.cancelModalDescription')}
      confirmButtonTitle={t('global.yesAndConfirm')}
      cancelButtonTitle={t('global.noAndGoBack')}
    />
  );
}

const styles = StyleSheet.create({
  footer: {
    ...sharedStyles.dividerTop,
    gap: spaces.tds_global_space_12,
    paddingVertical: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_20,
    backgroundColor: colors.tds_global_color_white,
  },
  floating: {
    ...sharedStyles.shadowTabBar,
    position: 'absolute',
    width: 40,
    height: 40,
    elevation: 4,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_white,
  },
  back: { left: '5%' },
  close: { right: '5%' },
  noMap: {
    flex: 1,
    justifyContent: 'center',
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_blue_20,
  },
  noteText: { ...fonts.style.tds_ui_font_subText_regular, flex: 1 },
});
