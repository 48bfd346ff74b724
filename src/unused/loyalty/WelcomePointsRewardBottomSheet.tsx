// Unused. Instead, `WelcomePointsRewardModalContainer` tells new members about their welcome points.
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { LoyaltyPointsIcon, WelcomePointsRewardIcon2 } from '@/icons';

export function WelcomePointsRewardBottomSheet({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <BottomSheet visible={open} onClose={onClose}>
      <View {...accessibility('welcome-points-reward-bottom-sheet')}>
        <View {...accessibility('welcome-points-reward-content')} style={styles.content}>
          <Text role="heading" style={fonts.style.tds_ui_font_heading_h3_semi}>
            {t('loyalty.welcomeReward.title')}
          </Text>
          <WelcomePointsRewardIcon2 />
          <Text style={styles.text}>{t('loyalty.welcomeReward.inReview')}</Text>
          <View style={styles.reward}>
            <LoyaltyPointsIcon size={24} />
            <Text style={styles.rewardText}>
              {t('loyalty.welcomeReward.rewardFor')}
              <Text style={fonts.style.tds_ui_font_medium_bold}>
                {t('loyalty.welcomeReward.receivePoints')}
              </Text>
            </Text>
          </View>
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: spaces.tds_global_space_16,
    paddingBottom: spaces.tds_global_space_16,
  },
  text: { ...fonts.style.tds_ui_font_body_regular, textAlign: 'center' },
  reward: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_yellow_5,
  },
  rewardText: {
    ...fonts.style.tds_ui_font_medium_regular,
    flexShrink: 1,
    color: colors.tds_global_color_black,
  },
});
