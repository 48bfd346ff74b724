import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { pressTarget } from '@/design/accessibility';
import { CentredText } from '@/design/atoms/CentredText';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { SystemModal } from '@/design/components/SystemModal';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { WelcomePointsRewardIcon } from '@/icons';

type Choices = { onWelcomePointsRewardModalClose: () => void; navigateToPointsDashboard: () => void };

export const WelcomePointsRewardModal = ({
  openWelcomePointsRewardModal,
  ...choices
}: Choices & { openWelcomePointsRewardModal: boolean }) => (
  <SystemModal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    visible={openWelcomePointsRewardModal}
    onRequestClose={choices.onWelcomePointsRewardModalClose}
  >
    <WelcomePointsRewardModalContent {...choices} />
  </SystemModal>
);

export function WelcomePointsRewardModalContent({
  onWelcomePointsRewardModalClose,
  navigateToPointsDashboard,
}: Choices) {
  const { t } = useTranslation();
  return (
    <View style={styles.backdrop}>
      <View style={styles.card}>
        <CentredText style={styles.title}>{t('loyalty.welcomeReward.title')}</CentredText>
        <View style={styles.picture}>
          <WelcomePointsRewardIcon />
        </View>
        <CentredText style={styles.text}>
          {t('loyalty.welcomeReward.welcomeTo')}
          <Text style={fonts.style.tds_ui_font_body_semi}>{t('loyalty.welcomeReward.tovakQorPoints')}</Text>
          {t('loyalty.welcomeReward.rewardDescription')}
        </CentredText>
        <CentredText style={styles.terms}>{t('loyalty.welcomeReward.terms_and_conditions')}</CentredText>
        <Button
          {...pressTarget('go-to-qor-points-dashboard')}
          style={styles.longButton}
          title={t('loyalty.welcomeReward.go_to_qor_dashboard')}
          onPress={navigateToPointsDashboard}
        />
        <Button
          outline
          dark
          {...pressTarget('welcome-points-reward-startShopping')}
          title={t('accountLinkage.button.startShopping')}
          onPress={onWelcomePointsRewardModalClose}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.withOpacity(colors.tds_global_color_black_100, 0.2),
  },
  card: {
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_24,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_white,
  },
  title: fonts.style.tds_ui_font_heading_h3_semi,
  picture: { alignItems: 'center' },
  text: fonts.style.tds_ui_font_body_regular,
  // With less padding, the button's text fits on one line on the narrowest phone.
  longButton: { paddingHorizontal: spaces.tds_global_space_4 },
  terms: fonts.style.tds_ui_font_caption_regular,
});
