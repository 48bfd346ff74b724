/*
 * Lists how members earn points and how they can spend them, as two headings with icon rows below.
 * The content is fixed apart from the translations, and the component takes no props.
 * `LoyaltyFeatureItem` is exported, so its layout can be used for other rows too.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EvenText } from '@/design/atoms/EvenText';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import {
  LoyaltyBasketProductsIcon,
  LoyaltyCoinsV3,
  LoyaltySalesV2Icon,
  LoyaltyUseAsCashCollectIcon,
  LoyaltyWalletIcon,
} from '@/icons';
import type { TextKey } from '@/localisation/textKey';

export function LoyaltyFeatures() {
  const { t } = useTranslation();
  // Gives the body texts one style. It returns an element rather than a string, so it can stand
  // alone as `text` or be combined with another element, as in the row with the coins, where a
  // bold line follows it.
  const line = (key: TextKey) => <EvenText style={styles.text}>{t(key)}</EvenText>;

  return (
    <View style={styles.lists}>
      <Text role="heading" style={styles.title}>
        {t('loyalty.earn_points_3_ways')}
      </Text>
      <LoyaltyFeatureItem icon={<LoyaltyWalletIcon />} text={line('loyalty.how_to_get_pointsV2')} />
      <LoyaltyFeatureItem icon={<LoyaltySalesV2Icon />} text={line('loyalty.campaing_saleV2')} />
      <LoyaltyFeatureItem icon={<LoyaltyBasketProductsIcon />} text={line('loyalty.get_monthly_rewardsV2')} />
      <Text role="heading" style={styles.title}>
        {t('loyalty.label.use_points_instead_discounts')}
      </Text>
      <LoyaltyFeatureItem
        icon={<LoyaltyCoinsV3 />}
        text={
          <>
            {line('loyalty.label.use_points_instead_cash')}
            <Text style={fonts.style.tds_ui_font_body_semi}>{t('loyalty.one_point_one_baht')}</Text>
          </>
        }
      />
      <LoyaltyFeatureItem icon={<LoyaltyUseAsCashCollectIcon />} text={line('loyalty.useAsCashCollect')} />
    </View>
  );
}

/**
 * `text` sits in a flexible box, so it gets the width beside the icon and long translations wrap
 * there instead of running out of the row.
 */
export const LoyaltyFeatureItem = ({ icon, text }: { icon: ReactNode; text: ReactNode }) => (
  <View style={styles.item}>
    {icon}
    <View style={sharedStyles.flex1}>{text}</View>
  </View>
);

const styles = StyleSheet.create({
  lists: { paddingHorizontal: spaces.tds_global_space_16, paddingBottom: 90 },
  title: {
    ...fonts.style.tds_ui_font_heading_h3_semi,
    marginTop: spaces.tds_global_space_32,
    marginBottom: spaces.tds_global_space_8,
    textAlign: 'center',
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_24,
    marginVertical: spaces.tds_global_space_8,
  },
  text: { ...fonts.style.tds_ui_font_body_regular, lineHeight: 24 },
});
