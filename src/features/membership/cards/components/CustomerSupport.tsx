import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { pressTarget } from '@/design/accessibility';
import { CentredText } from '@/design/atoms/CentredText';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import type { TextKey } from '@/localisation/translator';
import { RefreshMemberCard } from './RefreshMemberCard';

type Props = {
  title?: TextKey;
  onPress: () => void;
  /** Whether to offer a refresh of the cards. */
  shouldShowRefreshCard: boolean;
  showRefreshCardModel: boolean;
  isRefreshing?: boolean;
  setshowRefreshCardModel: (isShown: boolean) => void;
  onCloseRefreshCardHandler: () => void;
  callSyncMembershipCards: () => void;
  onLineAppPress: () => void;
  onPhonePress: () => void;
};

/** The help text for a wrong or missing member card, with a link to customer service. */
export function CustomerSupport({ title, onPress, shouldShowRefreshCard, ...sheet }: Props) {
  const { t } = useTranslation();

  if (!shouldShowRefreshCard) {
    return (
      <Pressable
        role="button"
        {...pressTarget('customer_support_container')}
        onPress={onPress}
        style={styles.block}
      >
        <CentredText style={styles.question}>
          {t(title ?? 'accountLinkage.message.notCorrectMemberNumber')}
        </CentredText>
        <Text style={fonts.style.tds_ui_font_medium_bold}>
          {t('accountLinkage.button.contactCustomerService')}
        </Text>
      </Pressable>
    );
  }

  function askForHelp() {
    sheet.setshowRefreshCardModel(true);
    onPress();
  }

  return (
    <View style={styles.block}>
      <CentredText style={styles.question}>
        {t(title ?? 'accountLinkage.message.notCorrectMemberNumberV2')}
      </CentredText>
      <Pressable
        role="button"
        {...pressTarget('customer_support_container')}
        hitSlop={12}
        onPress={askForHelp}
      >
        <Text style={styles.link}>{t('accountLinkage.button.contactCustomerServiceV2')}</Text>
      </Pressable>
      <RefreshMemberCard
        visible={sheet.showRefreshCardModel}
        isBusy={sheet.isRefreshing}
        onPressClose={sheet.onCloseRefreshCardHandler}
        onSubmit={sheet.callSyncMembershipCards}
        onLineAppPress={sheet.onLineAppPress}
        onPhonePress={sheet.onPhonePress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingVertical: spaces.tds_global_space_16 },
  question: {
    ...fonts.style.tds_ui_font_medium_regular,
    color: colors.tds_global_color_grey_50,
  },
  link: { ...fonts.style.tds_ui_font_medium_semi, textDecorationLine: 'underline' },
});
