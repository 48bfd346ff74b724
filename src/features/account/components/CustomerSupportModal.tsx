import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CentredText } from '@/design/atoms/CentredText';
import { BottomSheet } from '@/design/components/BottomSheet';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { openLineAppAction, openSupportPhoneAction } from '@/features/app/actions';
import { LineAppIcon, PhoneIconWithBeep } from '@/icons';
import { ContactChannel } from './ContactChannel';

const SUPPORT_ITEMS = [
  {
    label: 'chat',
    icon: <LineAppIcon size={28} color={colors.tds_global_color_icon_line} />,
    title: 'more.label.line',
    subTitle: 'more.label.timeFrom7',
    action: openLineAppAction,
  },
  {
    label: 'call',
    icon: <PhoneIconWithBeep size={28} />,
    title: 'more.label.call',
    subTitle: 'more.label.timeFrom9',
    action: openSupportPhoneAction,
  },
] as const;

export function CustomerSupportModal({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();

  return (
    <BottomSheet visible={open} onClose={onClose} showCloseIcon dragFromTopOnly>
      <View style={styles.sheet}>
        <Image source={imageAssets.supportImage} resizeMode="contain" style={styles.picture} />
        <View>
          <CentredText style={styles.title}>{t('more.message.getSupport')}</CentredText>
          <CentredText style={styles.note}>{t('more.message.askForContact')}</CentredText>
        </View>
        {SUPPORT_ITEMS.map(({ label, icon, title, subTitle, action }) => (
          <ContactChannel
            key={label}
            icon={icon}
            title={t(title)}
            hours={t(subTitle)}
            onPress={() => dispatch(action())}
          />
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: spaces.tds_global_space_12, padding: spaces.tds_global_space_16 },
  picture: { width: 220, height: 148, alignSelf: 'center' },
  title: fonts.style.tds_ui_font_heading_h3_semi,
  note: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_50 },
});
