import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ownValue } from '@/core/ownValue';
import { CentredText } from '@/design/atoms/CentredText';
import { Button } from '@/design/components/Button';
import type { ImageKey } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { OneStretchText } from '../../components/OneStretchText';
import { UploadedImage } from '../../components/UploadedImage';
import type { CampaignRegistration } from '../../types';
import { BANNER_HEIGHT, iconByCampaingName } from '../campaignLooks';
import { PROGRAMMES } from '../programmes';
import { signUpInfoOf } from '../signUpDetails';
import { CampaignSignUpModalV2, CampaignSignUpModalV3 } from './CampaignSignUpModal';

type Offer = {
  onConfirm: () => void;
  /** Whether the sign-up sheet is open at the first render. Later changes have no effect. */
  defaultVisible?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
};

type CardProps = Omit<Offer, 'onConfirm'> & {
  testID: string;
  picture: ReactNode;
  heading: string;
  body: ReactNode;
  buttonTitle: string;
  footerNote?: string;
  renderModal: (visibility: { isVisible: boolean; onClose: () => void }) => ReactNode;
};

function OfferCard({ defaultVisible, renderModal, ...card }: CardProps) {
  const [isVisible, setVisible] = useState(Boolean(defaultVisible));
  return (
    <View testID={card.testID} style={[styles.card, sharedStyles.shadow]}>
      <View style={styles.picture}>{card.picture}</View>
      <View style={styles.words}>
        <CentredText style={styles.heading}>{card.heading}</CentredText>
        {card.body}
        <Button
          small
          title={card.buttonTitle}
          style={[styles.button, card.buttonStyle]}
          textStyle={[styles.buttonTitle, card.buttonTextStyle]}
          onPress={() => setVisible(true)}
        />
        {card.footerNote ? <CentredText style={styles.footnote}>{card.footerNote}</CentredText> : null}
      </View>
      {renderModal({ isVisible, onClose: () => setVisible(false) })}
    </View>
  );
}

type BannerProps = Offer & {
  campaignName: string;
  signUpModalBannerImg: ImageKey;
  buttonTitle?: string;
  footerNote?: string;
};

export function LoyaltyDashboardCampaignSignUpBanner({
  campaignName,
  signUpModalBannerImg,
  buttonTitle,
  onConfirm,
  ...card
}: BannerProps) {
  const { t } = useTranslation();
  const texts = ownValue(PROGRAMMES, campaignName);
  return (
    <OfferCard
      {...card}
      testID={`offer_${campaignName}`}
      picture={iconByCampaingName(campaignName)}
      heading={t(texts?.heading ?? 'loyalty.signUpCampaign.newWayEarnPoints')}
      body={
        <CentredText style={styles.body}>
          <OneStretchText>{t((texts ?? PROGRAMMES.PELVAR_MONTHLY_2024).body)}</OneStretchText>
        </CentredText>
      }
      buttonTitle={buttonTitle || t('loyalty.signUpCampaign.joinProgram')}
      renderModal={(visibility) => (
        <CampaignSignUpModalV2
          {...visibility}
          onConfirm={onConfirm}
          modalBannerImg={signUpModalBannerImg}
          signUpInfo={signUpInfoOf(campaignName)}
        />
      )}
    />
  );
}

export const LoyaltyDashboardCampaignSignUpCard = ({
  campaignDetails,
  onConfirm,
  ...card
}: Offer & { campaignDetails: CampaignRegistration }) => (
  <OfferCard
    {...card}
    testID={`offer_${campaignDetails.campaignCode}`}
    picture={
      <UploadedImage
        name={campaignDetails.registration?.bannerURL}
        height={BANNER_HEIGHT}
        resizeMode="cover"
      />
    }
    heading={campaignDetails.title}
    body={<CentredText style={styles.body}>{campaignDetails.bannerDesc}</CentredText>}
    buttonTitle={campaignDetails.rejoinText}
    footerNote={campaignDetails.rejoinText}
    renderModal={(visibility) => (
      <CampaignSignUpModalV3 {...visibility} onConfirm={onConfirm} campaignDetails={campaignDetails} />
    )}
  />
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: spaces.tds_global_space_16,
    marginVertical: spaces.tds_global_space_8,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    borderRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_white,
  },
  picture: {
    alignItems: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: radius.tds_global_radius_4,
    borderTopRightRadius: radius.tds_global_radius_4,
  },
  words: { gap: spaces.tds_global_space_8, padding: spaces.tds_global_space_16 },
  heading: fonts.style.tds_ui_font_body_semi,
  body: fonts.style.tds_ui_font_body_regular,
  button: { marginTop: spaces.tds_global_space_8 },
  buttonTitle: { ...fonts.style.tds_ui_font_medium_bold, color: colors.tds_global_color_white },
  footnote: fonts.style.tds_ui_font_footnote_regular,
});
