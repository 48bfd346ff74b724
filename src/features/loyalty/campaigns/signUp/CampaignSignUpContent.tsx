import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { HTMLRenderer } from '@/design/components/HTMLRenderer';
import { type ImageKey, imageAssets } from '@/design/images/imageAssets';
import { colors, loyaltyColors } from '@/design/tokens/colors';
import { fontSizeGlobal, fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { TierBronze, TierSilver } from '@/icons';
import { BANNER_HEIGHT } from '../campaignLooks';
import { CampaignTierCarouselList } from '../components/CampaignTierCarousel';
import { CampaignTierProgressBar, SalesRow } from '../components/CampaignTierProgressBar';
import type { SignUpInfo } from '../signUpDetails';
import { DetailsPage } from './DetailsPage';

const MAX_HIGHLIGHTS = 4;
const CAROUSEL_POSITION = 2;
const SAMPLE_BADGES = { TierBronze, TierSilver };
const HIGHLIGHT = {
  fontFamily: fonts.family.notoSans.bold,
  fontSize: fontSizeGlobal.tds_global_font_size_14,
  textAlign: 'center',
} as const;

type Props = {
  modalBannerImg: ImageKey;
  signUpInfo: SignUpInfo;
  confirmButtonTitle: string;
  onConfirm: () => void;
};

export function CampaignSignUpContent({ modalBannerImg, signUpInfo, confirmButtonTitle, onConfirm }: Props) {
  const { t } = useTranslation();
  const { features, tiers, progressImageIndex, staticProgressBar } = signUpInfo;

  return (
    <DetailsPage
      banner={<Image source={imageAssets[modalBannerImg]} resizeMode="cover" style={styles.banner} />}
      title={t(signUpInfo.title)}
      description={t(signUpInfo.description)}
      highlightsTitle={t(features.title)}
      rules={t(signUpInfo.terms)}
      buttonTitle={confirmButtonTitle}
      onConfirm={onConfirm}
    >
      {features.data.slice(0, MAX_HIGHLIGHTS).map(({ text }, index) => {
        const position = index + 1;
        return (
          <Fragment key={text}>
            <View style={styles.highlight}>
              <Text style={[styles.number, { color: signUpInfo.theme.colors.bg_color }]}>{position}</Text>
              <HTMLRenderer source={{ html: t(text) }} baseStyle={HIGHLIGHT} />
            </View>
            {position === CAROUSEL_POSITION && <CampaignTierCarouselList items={tiers} />}
            {position > CAROUSEL_POSITION && position === progressImageIndex && (
              <SampleMonth sample={staticProgressBar} />
            )}
          </Fragment>
        );
      })}
    </DetailsPage>
  );
}

/** Shows an example month, not the member's own spending. */
function SampleMonth({ sample }: { sample: SignUpInfo['staticProgressBar'] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.sample}>
      <SalesRow
        label={`${t(sample.month)} ${t(sample.year)} ${t(sample.prefixText)}`}
        sales={sample.currentSales}
        target={sample.totalSales}
      />
      <CampaignTierProgressBar
        progress={sample.progress}
        color={loyaltyColors[sample.colors]}
        ProgressIcon={SAMPLE_BADGES[sample.progressIcon]}
        TargetIcon={SAMPLE_BADGES[sample.targetIcon]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', height: BANNER_HEIGHT },
  highlight: {
    marginHorizontal: spaces.tds_global_space_16,
    padding: spaces.tds_global_space_16,
    paddingTop: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_12,
    backgroundColor: colors.tds_global_color_orange_80,
  },
  number: { ...fonts.style.tds_ui_font_heading_h2_bold, textAlign: 'center' },
  sample: {
    paddingHorizontal: spaces.tds_global_space_16,
    paddingTop: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_grey_10,
  },
});
