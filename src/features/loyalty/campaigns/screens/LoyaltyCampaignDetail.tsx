import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { LoyaltyScreen } from '../../components/LoyaltyScreen';
import { CampaignHero } from '../components/CampaignHero';
import { CampaignRules } from '../components/CampaignRules';
import { CampaignTierCarouselList } from '../components/CampaignTierCarousel';
import { presentCampaign } from '../presentCampaign';

/** Describes the campaign that the member may join next (`nextLevelCampaign`). */
export function LoyaltyCampaignDetail({ route }: ScreenProps<typeof Routes.LoyaltyCampaignDetail>) {
  const { t } = useTranslation();
  // Translates the texts again, because the language may have changed since the page was opened.
  const content = presentCampaign(route.params?.campaignContent?.campaignName, t);
  if (!content) return <LoyaltyScreen />;

  return (
    <LoyaltyScreen title={content.headerText}>
      <ScrollView contentContainerStyle={styles.page}>
        <CampaignHero logo={content.logo} title={content.title} text={content.description} />
        <Text role="heading" style={[fonts.style.tds_ui_font_heading_bold, styles.inset]}>
          {content.carouselHeader}
        </Text>
        <CampaignTierCarouselList items={content.tiers} />
        <View style={styles.inset}>
          <Text role="heading" style={fonts.style.tds_ui_font_heading_bold}>
            {t('loyalty.challengeRulesHeader')}
          </Text>
          <CampaignRules html={content.terms} />
        </View>
      </ScrollView>
    </LoyaltyScreen>
  );
}

const styles = StyleSheet.create({
  page: { gap: spaces.tds_global_space_16, paddingBottom: spaces.tds_global_space_32 },
  inset: { paddingHorizontal: spaces.tds_global_space_16 },
});
