import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import type { BrandPromotionModel } from '@/clients/library/pageStructure/models';
import { Image } from '@/design/atoms/Image';
import { Text } from '@/design/atoms/Text';
import { HTMLRenderer } from '@/design/components/HTMLRenderer';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { InfoSheet } from '@/features/basket/components/sheets/InfoSheet';
import { ChevronDownIcon } from '@/icons';
import { Events, trackClick } from '../events';
import { PointsPill } from './BrandPromotionItem';

const WHITE = colors.tds_global_color_white;

/** The banner above the products of a brand's promotion. */
export function LoyaltyBrandPromotionBanner({ brand }: { brand: BrandPromotionModel }) {
  const { t } = useTranslation();
  const [showsTerms, setShowsTerms] = useState(false);

  function readTerms() {
    trackClick(Events.MEGA_LANDING_PLP_BANNER_TERMS_CONDITION, {
      title: brand.brandName,
      points: brand.points,
    });
    setShowsTerms(true);
  }

  return (
    <View
      testID="brand_promotion_banner"
      style={[styles.banner, { backgroundColor: brand.bgColor || colors.tds_global_color_red }]}
    >
      <View style={styles.row}>
        <Text style={[styles.pitch, sharedStyles.flex1]}>{brand.shortDescription}</Text>
        <Image source={{ uri: brand.logo ?? undefined }} contentFit="contain" style={styles.logo} />
      </View>
      <View style={styles.row}>
        <Pressable role="button" style={styles.terms} onPress={readTerms}>
          <Text style={styles.termsLabel}>{t('loyalty.megaLanding.banner.readTermsLabel')}</Text>
          <ChevronDownIcon size={18} color={WHITE} />
        </Pressable>
        <PointsPill points={brand.points} iconSize={20} />
      </View>
      <InfoSheet
        title={t('loyalty.megaLanding.banner.termsTitle')}
        animationType="slide"
        visible={showsTerms}
        onClose={() => setShowsTerms(false)}
      >
        {!!brand.terms && <HTMLRenderer source={{ html: brand.terms }} />}
      </InfoSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    gap: spaces.tds_global_space_8,
    marginHorizontal: spaces.tds_global_space_16,
    marginVertical: spaces.tds_global_space_8,
    paddingLeft: spaces.tds_global_space_16,
    paddingRight: spaces.tds_global_space_8,
    paddingVertical: spaces.tds_global_space_14,
    borderRadius: radius.tds_global_radius_8,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: spaces.tds_global_space_8,
  },
  pitch: { ...fonts.style.tds_ui_font_heading_bold, color: WHITE },
  logo: { width: 90, height: 90 },
  terms: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_4,
    paddingHorizontal: spaces.tds_global_space_12,
    paddingVertical: spaces.tds_global_space_4,
    borderRadius: radius.tds_global_radius_16,
    backgroundColor: colors.withOpacity(WHITE, 0.5),
  },
  termsLabel: { ...fonts.style.tds_ui_font_footnote_bold, color: WHITE },
});
