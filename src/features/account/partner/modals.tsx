import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { IS_NARROW_SCREEN } from '@/configuration/constants/layout';
import { buildStrapiCDNURL } from '@/core/urls';
import { Image } from '@/design/atoms/Image';
import { Text } from '@/design/atoms/Text';
import { Modal } from '@/design/components/Modal';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ICONS_FILE_NAME } from '@/features/product/constants';

type Props = {
  texts: 'oviloMemberCardRequiredPopup' | 'oviloNoThaiIdAssociatedPopup';
  /** Separates the three texts of the description. */
  separator: string;
  visible: boolean;
  onConfirm: () => void;
  onClose: () => void;
};

function PartnerModal({ texts, separator, visible, onConfirm, onClose }: Props) {
  const { t } = useTranslation();
  const lines = ([1, 2, 3] as const).map((line) => t(`TMIDGeneration.${texts}.bulletPoint${line}`));
  const description = lines.join(separator);
  return (
    <Modal
      visible={visible}
      testID={texts}
      customHeader={
        <Pressable
          role="button"
          aria-label={t('screens.close')}
          hitSlop={spaces.tds_global_space_16}
          style={styles.close}
          onPress={onClose}
        >
          <Text style={styles.closeMark}>✖</Text>
        </Pressable>
      }
      icon={
        <Image
          source={{ uri: buildStrapiCDNURL(ICONS_FILE_NAME.OVILO_ICON) }}
          contentFit="contain"
          style={styles.card}
        />
      }
      title={t(`TMIDGeneration.${texts}.title`)}
      titleStyle={styles.title}
      description={IS_NARROW_SCREEN ? description.replace(/\s*\n/g, ' ') : description}
      descriptionStyle={styles.description}
      confirmButtonTitle={t(`TMIDGeneration.${texts}.bulletPoint4`)}
      onConfirm={onConfirm}
    />
  );
}

export const OviloNonMemberModal = (props: {
  isBottomSheetVisible: boolean;
  setIsBottomSheetVisible: (isVisible: boolean) => void;
  handlePressForOvilo: () => void;
}) => (
  <PartnerModal
    texts="oviloMemberCardRequiredPopup"
    separator=""
    visible={props.isBottomSheetVisible}
    onConfirm={props.handlePressForOvilo}
    onClose={() => props.setIsBottomSheetVisible(false)}
  />
);

export function OviloNonThaiIdUserModal(props: {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
}) {
  const hide = () => props.setIsVisible(false);
  return (
    <PartnerModal
      texts="oviloNoThaiIdAssociatedPopup"
      separator={'\n'}
      visible={props.isVisible}
      onConfirm={hide}
      onClose={hide}
    />
  );
}

const styles = StyleSheet.create({
  close: {
    alignSelf: 'flex-end',
    marginTop: -spaces.tds_global_space_12,
    padding: spaces.tds_global_space_4,
  },
  closeMark: { ...fonts.style.tds_ui_font_body_regular, color: colors.tds_global_color_grey_50 },
  card: { width: '100%', height: 190 },
  title: {
    ...fonts.style.tds_ui_font_body_semi,
    marginTop: spaces.tds_global_space_16,
    marginBottom: spaces.tds_global_space_8,
  },
  // A small font, because the texts have fixed line breaks and each line must fit on the screen.
  description: { ...fonts.style.tds_ui_font_footnote_regular, marginHorizontal: -spaces.tds_global_space_8 },
});
