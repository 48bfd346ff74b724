import { useTranslation } from 'react-i18next';
import { type ImageRequireSource, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { LoyaltyScreen } from '../../components/LoyaltyScreen';
import { CampaignHero } from '../components/CampaignHero';
import { CampaignRules } from '../components/CampaignRules';
import { CampaignTierCarouselList } from '../components/CampaignTierCarousel';
import type { TierRow } from '../signUpDetails';

/** Its texts are ready to show; `terms` is HTML. */
export type CampaignPresentation = Record<'title' | 'description' | 'terms', string> & {
  logo: ImageRequireSource;
  headerText?: string;
  carouselHeader?: string;
  tiers: TierRow[];
};

/** Presents the campaign of the next level. */
export function LoyaltyCampaignDetail({ route }: ScreenProps<typeof Routes.LoyaltyCampaignDetail>) {
  const { t } = useTranslation();
  const content = route.params?.campaignContent;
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
