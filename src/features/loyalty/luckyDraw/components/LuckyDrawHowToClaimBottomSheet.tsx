import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Button } from '@/design/components/Button';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { inLanguage } from '@/localisation/language';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { CampaignRules } from '../../campaigns/components/CampaignRules';
import type { WinnerAnnouncement } from '../../types';

type Props = Pick<WinnerAnnouncement, 'claimPrizeInstructions'> & {
  howToClaimPrizeModalVisible: boolean;
  onClose: () => void;
};

export function LuckyDrawHowToClaimBottomSheet({
  claimPrizeInstructions,
  howToClaimPrizeModalVisible,
  onClose,
}: Props) {
  const { t } = useTranslation();
  const { instructionsEn, instructionsTh } = claimPrizeInstructions ?? {};
  const html = inLanguage(useLanguage() === LOCALE.TH, instructionsEn, instructionsTh);
  return (
    <BottomSheet
      visible={howToClaimPrizeModalVisible}
      onDismiss={onClose}
      dragFromTopOnly
      showCloseIcon
      contentStyle={styles.content}
    >
      <Text role="heading" style={fonts.style.tds_ui_font_heading_h2_semi}>
        {t('loyalty.luckyDraw.howToClaimPrize')}
      </Text>
      <ScrollView>
        <CampaignRules html={html ?? ''} />
      </ScrollView>
      <Button
        outline
        dark
        title={t('loyalty.luckyDraw.okButton')}
        textStyle={fonts.style.tds_ui_font_body_bold}
        onPress={onClose}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ content: { gap: spaces.tds_global_space_12 } });
