// Unused. Instead, `LinkAccountToast` leads customers to their member cards.
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { pressTarget } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { WarningIcon } from '@/icons';

export function LinkCardInfo({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      {...pressTarget('link_card_info_container')}
      onPress={onPress}
      style={styles.line}
    >
      <Text style={fonts.style.tds_ui_font_medium_regular}>
        {t('accountLinkage.message.whyNeedLinkCard')}
      </Text>
      <WarningIcon size={16} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_6,
  },
});
