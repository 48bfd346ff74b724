import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Button } from '@/design/components/Button';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ContactChannel } from '@/features/account/components/ContactChannel';
import { LineAppIcon, PhoneIconWithBeep } from '@/icons';

const SUPPORT_LINE = 'LINE';
const ICON_SIZE = 40;

const iconOf = (label: string) =>
  label === SUPPORT_LINE ? (
    <LineAppIcon size={ICON_SIZE} color={colors.tds_global_color_icon_line} />
  ) : (
    <PhoneIconWithBeep size={ICON_SIZE} />
  );

type Props = {
  visible: boolean;
  isBusy?: boolean;
  onSubmit: () => void;
  onPressClose: () => void;
  onLineAppPress: () => void;
  onPhonePress: () => void;
};

/** Explains how to correct a wrong or missing card: contact customer service, then refresh the cards. */
export function RefreshMemberCard({
  visible,
  isBusy,
  onSubmit,
  onPressClose,
  onLineAppPress,
  onPhonePress,
}: Props) {
  const { t } = useTranslation();
  const channels = [
    [t('accountLinkage.message.supportLine'), t('accountLinkage.message.workingHrsLine'), onLineAppPress],
    [t('accountLinkage.message.supportPhone'), t('accountLinkage.message.workingHrsPhone'), onPhonePress],
  ] as const;

  return (
    <BottomSheet
      visible={visible}
      onClose={onPressClose}
      showCloseIcon
      showDraggableIcon={false}
      closeOnDragDown={false}
      closeOnPressMask={false}
      closeOnPressBack={false}
    >
      <ScrollView {...accessibility('create_list_modal')} contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          {t('accountLinkage.message.supportTitleV2')}
        </Text>
        <Text style={styles.text}>{t('accountLinkage.message.supportDescV2')}</Text>
        <Text style={styles.step}>{t('accountLinkage.message.supportStep1')}</Text>
        <Text style={styles.text}>
          <Text style={styles.stressed}>{t('accountLinkage.message.supportStep1TitleBold')}</Text>{' '}
          {t('accountLinkage.message.supportStep1Title')}
        </Text>
        {channels.map(([label, hours, onPress]) => (
          <ContactChannel key={label} icon={iconOf(label)} title={label} hours={hours} onPress={onPress} />
        ))}
        <Text style={styles.step}>{t('accountLinkage.message.supportStep2')}</Text>
        <Text style={styles.text}>{t('accountLinkage.message.supportStep2Title')}</Text>
        <Button
          outline
          dark
          loader={isBusy}
          title={t('accountLinkage.message.refreshButton')}
          onPress={onSubmit}
          style={styles.button}
        />
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: spaces.tds_global_space_8 },
  title: { ...fonts.style.tds_ui_font_heading_h3_semi, marginRight: spaces.tds_global_space_32 },
  text: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_60 },
  stressed: { ...fonts.style.tds_ui_font_medium_bold, color: colors.tds_global_color_black },
  step: { ...fonts.style.tds_ui_font_body_bold, marginTop: spaces.tds_global_space_8 },
  button: { marginTop: spaces.tds_global_space_8 },
});
