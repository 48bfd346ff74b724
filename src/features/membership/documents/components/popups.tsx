import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { InfoSmIcon } from '@/icons';
import { TMIDCustomerType } from '../../types';
import { PictureSheet, type PopupProps } from './PictureSheet';

export const ActivatedTovakQorMembershipPopup = (props: PopupProps) => (
  <PictureSheet
    {...props}
    share={0.65}
    picture="tovakPointsQorCardLogo"
    title="TMIDGeneration.activatedTovakQorMembershipPopup.title"
    subtitle="TMIDGeneration.activatedTovakQorMembershipPopup.subtitle"
    confirmTitle="TMIDGeneration.button.manageMyDocuments"
    rejectTitle="TMIDGeneration.button.later"
  />
);

/**
 * Asks the customer to confirm that a document is deleted (with `variant`) or that they give up the alcohol licence (without
 * `variant`).
 */
export const DeleteFilePopup = ({
  variant,
  ...props
}: PopupProps & { variant?: boolean; onReject?: () => void }) => (
  <PictureSheet
    {...props}
    share={variant ? 0.5 : 0.6}
    picture="warningBell"
    title={variant ? 'TMIDGeneration.message.deleteThisDocument' : 'TMIDGeneration.deleteFilePopup.title'}
    subtitle={variant ? undefined : 'TMIDGeneration.deleteFilePopup.subtitle'}
    confirmTitle="TMIDGeneration.button.delete"
    rejectTitle="TMIDGeneration.button.keep"
  />
);

export const SwitchBusinessOperatorPopup = (props: PopupProps) => (
  <PictureSheet
    {...props}
    share={0.6}
    picture="warningBell"
    title="TMIDGeneration.switchBusinessOperatorPopup.title"
    subtitle="TMIDGeneration.switchBusinessOperatorPopup.subtitle"
    confirmTitle="TMIDGeneration.button.switch"
    rejectTitle="TMIDGeneration.button.cancel"
  />
);

export const BusinessInfoPopup = (props: PopupProps) => (
  <PictureSheet
    {...props}
    share={0.65}
    picture="smartBlueIdCard"
    title="TMIDGeneration.businessInfoPopup.title"
    subtitle="TMIDGeneration.businessInfoPopup.subtitle"
    bullets={[
      'TMIDGeneration.businessInfoPopup.bulletPoint1',
      'TMIDGeneration.businessInfoPopup.bulletPoint2',
    ]}
    confirmTitle="TMIDGeneration.button.gotIt"
  />
);

const TEXTS = 'TMIDGeneration.alcoholLicenseVerificationInfoPopup';

type VerificationProps = PopupProps & { inReviewMode?: boolean; customerType?: TMIDCustomerType };

export function AlcoholLicenseVerificationInfoPopup({
  inReviewMode,
  customerType,
  ...props
}: VerificationProps) {
  const { t } = useTranslation();
  return (
    <PictureSheet
      {...props}
      share={0.85}
      picture="licenseVerification"
      title={inReviewMode ? `${TEXTS}.popUpTitle2` : `${TEXTS}.popUpTitle`}
      subtitle={`${TEXTS}.popUpSubtitle`}
      bullets={[
        customerType === TMIDCustomerType.individual ? `${TEXTS}.idDocBullet` : `${TEXTS}.companyAffiBullet`,
        `${TEXTS}.alcoholLicenseBullet`,
        `${TEXTS}.porpor20Bullet`,
      ]}
      footnote={
        <View style={styles.footnote}>
          <InfoSmIcon size={14} color={colors.tds_global_color_grey_50} />
          <Text style={styles.footnoteText}>{t(`${TEXTS}.disclaimerText`)}</Text>
        </View>
      }
      confirmTitle="TMIDGeneration.button.gotIt"
    />
  );
}

const styles = StyleSheet.create({
  footnote: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_6,
  },
  footnoteText: {
    ...fonts.style.tds_ui_font_footnote_regular,
    flexShrink: 1,
    color: colors.tds_global_color_grey_50,
  },
});
