import { Image, StyleSheet } from 'react-native';
import { ownValue } from '@/core/ownValue';
import { type ImageKey, imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { DryFood } from '@/icons';
import type { TextKey } from '@/localisation/textKey';
import type { AchievementCampaingsNames } from '../loyaltyEnums';
import type { Translate } from '../monthNames';

type CampaignLook = {
  title?: TextKey;
  modalTitle?: TextKey;
  emblem?: ImageKey;
  banner?: ImageKey;
  accent?: [color: string, shadow: string];
};

const PURPLE: CampaignLook = {
  emblem: 'pelvarLogoNew',
  accent: [colors.tds_global_color_purple, colors.tds_global_color_purple_light],
};

export const LOOKS: Partial<Record<AchievementCampaingsNames, CampaignLook>> = {
  FRESH_FOOD: {
    title: 'loyalty.achievementSlider.freshFoodTitle',
    modalTitle: 'loyalty.achievementSlider.modal.titleFF',
    emblem: 'rusmelIcon',
    accent: [colors.tds_global_color_green, colors.tds_global_color_green_20],
  },
  DRY_FOOD: { accent: [colors.tds_global_color_blue, colors.tds_global_color_blue_20] },
  PELVAR_MONTHLY: {
    ...PURPLE,
    title: 'loyalty.achievementSlider.pelvarTitle',
    modalTitle: 'loyalty.achievementSlider.modal.titlePV',
  },
  PELVAR_QUARTERLY: {
    ...PURPLE,
    title: 'loyalty.achievementSlider.pelvarTitleQuarterly',
    modalTitle: 'loyalty.achievementSlider.modal.titlePVQuarterly',
  },
  PELVAR_REJOIN: { emblem: 'pelvarLogoNew' },
  PELVAR_MONTHLY_2024: { title: 'loyalty.challenges.pelvar', banner: 'loyaltyPelvarSignUpBannerV2' },
  PELVAR_PLUS_MONTHLY_2024: { title: 'loyalty.challenges.pelvar' },
  OSTELO_CLUB_MONTHLY_2024: { title: 'loyalty.challenges.ostelo', banner: 'loyaltyOsteloSignUpBanner' },
};

export const BANNER_HEIGHT = 190;

export const titleByCampaignName = (campaignName: string, t: Translate) =>
  t(ownValue(LOOKS, campaignName)?.title ?? 'loyalty.achievementSlider.dryFoodTitle');

export function iconByCampaingName(campaignName: string) {
  const { banner, emblem } = ownValue(LOOKS, campaignName) ?? {};
  if (banner) return <Image source={imageAssets[banner]} resizeMode="cover" style={styles.banner} />;
  return emblem ? (
    <Image source={imageAssets[emblem]} resizeMode="contain" style={styles.emblem} />
  ) : (
    <DryFood />
  );
}

const styles = StyleSheet.create({
  banner: {
    width: '100%',
    height: BANNER_HEIGHT,
    borderTopLeftRadius: radius.tds_global_radius_4,
    borderTopRightRadius: radius.tds_global_radius_4,
  },
  emblem: { width: 60, height: 60 },
});
