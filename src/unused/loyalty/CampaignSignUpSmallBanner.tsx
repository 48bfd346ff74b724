// Unused. Instead, `CampaignSignUpSmallBannerV3` and `CampaignSignUpCard` invite customers to a campaign.
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { type Described, Panel } from '@/features/loyalty/campaigns/signUp/smallBanners';
import { LoyaltyPointsIcon } from '@/icons';

export function CampaignSignUpSmallBanner({ description, isVisible, onAccept, ...panel }: Described) {
  const { t } = useTranslation();
  if (!isVisible) return null;
  const join = (
    <Pressable
      role="button"
      hitSlop={spaces.tds_global_space_12}
      onPress={() => onAccept()}
      style={styles.join}
    >
      <Text style={styles.joinTitle}>{t('loyalty.signUpCampaign.join')}</Text>
    </Pressable>
  );
  return (
    <Panel {...panel} closeSize={14} picture={<LoyaltyPointsIcon size={24} />} action={join}>
      <Text style={fonts.style.tds_ui_font_footnote_regular}>{description}</Text>
    </Panel>
  );
}

const styles = StyleSheet.create({
  join: { alignSelf: 'flex-end' },
  joinTitle: { ...fonts.style.tds_ui_font_footnote_bold, color: colors.tds_global_color_red },
});
