import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PELVAR_PLUS_MONTHLY_CAMPAIGN_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { Text } from '@/design/atoms/Text';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { AchievementCampaingsNames } from '../../loyaltyEnums';
import { presentCampaign } from '../presentCampaign';
import type { CampaignProgress } from '../progressProps';
import {
  CampaignAchievementBox,
  CampaignNameBadge,
  CampaignTierButton,
  ExclusiveCampaignEligiblityBanner,
} from './achievementWidgets';
import { CampaignTierProgressBar, SalesRow } from './CampaignTierProgressBar';

type Props = CampaignProgress & {
  onPress: () => void;
  showTax: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

export function CampaignAchievementProgressSection({ tier, ...section }: Props) {
  const { t } = useTranslation();
  const hasPlus = useFeatureToggle(PELVAR_PLUS_MONTHLY_CAMPAIGN_ENABLED);
  const isPlus = hasPlus && section.campaignName === AchievementCampaingsNames.PELVAR_PLUS_MONTHLY_2024;

  return (
    <View testID={`campaign_${section.campaignName}`} style={[styles.section, section.containerStyle]}>
      <View style={styles.header}>
        <View style={styles.names}>
          <Text role="heading" style={fonts.style.tds_ui_font_body_bold}>
            {section.title}
          </Text>
          {isPlus && (
            <CampaignNameBadge
              title={t('loyalty.tiers.pelvarPlus')}
              logo={imageAssets.pelvarPlusLogo}
              backgroundColor={colors.tds_global_color_red_70}
            />
          )}
        </View>
        <CampaignTierButton Icon={tier?.Icon} name={tier?.name(t)} onPress={section.onPress} />
      </View>
      <SalesRow
        label={`${section.month} ${section.year}`}
        sales={section.sales}
        target={section.targetSales}
      />
      <CampaignTierProgressBar
        progress={section.progress}
        color={tier?.color}
        ProgressIcon={tier?.showProgressIcon ? tier.Icon : undefined}
        TargetIcon={tier?.TargetIcon}
      />
      {hasPlus && section.eligibleForNextLevel && (
        <NextLevelBanner campaignName={section.nextLevelCampaign?.name} />
      )}
      <CampaignAchievementBox>{section.campaignAchievement}</CampaignAchievementBox>
      {section.showTax && <Text style={styles.tax}>{t('loyalty.achievementSlider.tax')}</Text>}
    </View>
  );
}

function NextLevelBanner({ campaignName }: { campaignName?: string }) {
  const { t } = useTranslation();
  const campaignContent = presentCampaign(campaignName, t);
  if (!campaignContent) return null;

  const { logo, title, description } = campaignContent;
  const open = () =>
    navigate(Routes.Loyalty, { screen: Routes.LoyaltyCampaignDetail, params: { campaignContent } });
  return (
    <ExclusiveCampaignEligiblityBanner
      {...{ logo, title, description }}
      handleCTA={open}
      containerStyle={styles.nextLevel}
    />
  );
}

const styles = StyleSheet.create({
  section: {
    marginHorizontal: spaces.tds_global_space_16,
    marginTop: spaces.tds_global_space_20,
    marginBottom: spaces.tds_global_space_16,
  },
  names: { flexShrink: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spaces.tds_global_space_12,
  },
  nextLevel: { marginBottom: spaces.tds_global_space_16 },
  tax: { ...fonts.style.tds_ui_font_footnote_regular, marginTop: spaces.tds_global_space_8 },
});
