import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { pressTarget } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { PressableCustom } from '@/design/components/PressableCustom';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { WeightedFreshBanner } from '@/features/product/components/weightedFresh/WeightedFreshBanner';
import { WeightedFreshInfoModal } from '@/features/product/components/weightedFresh/WeightedFreshInfoModal';
import { ALCOHOL_INFO } from '@/features/product/constants';
import type { ProductContract } from '@/features/product/types';
import { WebViewType } from '@/features/webView/constants';
import { getCmsContentFromStrapi } from '@/features/webView/helpers';
import { ChevronRightSmIcon, RedWarningIcon, WarningTriangleIcon } from '@/icons';
import { Routes } from '@/navigation/routes';
import { useIsRevamp } from '../hooks/layoutHooks';
import { usePageHost } from '../pageHost';

/** In the new design of the product page, the content below the notices covers this height of the last notice. */
export const NOTICE_OVERLAP = spaces.tds_global_space_16;
const INK = colors.tds_global_color_red_15;

export function Notices({ product }: { product: ProductContract }) {
  const { isPopup } = usePageHost();
  const isRevamp = useIsRevamp();
  const [isExplained, setExplained] = useState(false);
  return (
    <>
      {product.isWeightedFresh && (
        <>
          <WeightedFreshBanner style={isRevamp && styles.tab} onLearnMorePressed={() => setExplained(true)} />
          <WeightedFreshInfoModal
            isVisible={isExplained}
            isPopup={isPopup}
            onClose={() => setExplained(false)}
          />
        </>
      )}
      {product.isAlcohol && <AlcoholBanner />}
    </>
  );
}

function AlcoholBanner() {
  const { t } = useTranslation();
  const { navigation, leave } = usePageHost();
  const isRevamp = useIsRevamp();
  const Warning = isRevamp ? WarningTriangleIcon : RedWarningIcon;
  const showAlcoholTnCPage = () =>
    navigation.navigate(Routes.WebView, {
      type: WebViewType.directUrl,
      directUrl: getCmsContentFromStrapi(ALCOHOL_INFO.PAGE_HANDLE),
    });

  return (
    <View style={[styles.alcohol, isRevamp && [styles.tab, styles.alcoholTab]]}>
      <View style={styles.row}>
        <Warning color={INK} />
        <Text
          style={[
            isRevamp ? fonts.style.tds_ui_font_medium_bold : fonts.style.tds_ui_font_subText_bold,
            styles.ink,
            sharedStyles.flex1,
          ]}
        >
          {t('alcoholProductInfo.alcoholBannerTitle')}
        </Text>
        <PressableCustom
          {...pressTarget('learn_more_btn')}
          role="link"
          hitSlop={12}
          style={[styles.row, styles.link]}
          onPress={() => leave(showAlcoholTnCPage)}
        >
          <Text style={[fonts.style.tds_ui_font_footnote_bold, styles.ink]}>
            {t('alcoholProductInfo.learnMore')}
          </Text>
          <ChevronRightSmIcon size={12} color={INK} />
        </PressableCustom>
      </View>
      <Text
        style={[
          isRevamp ? fonts.style.tds_ui_font_footnote_regular : fonts.style.tds_ui_font_subText_regular,
          styles.ink,
        ]}
      >
        {t('alcoholProductInfo.alcoholBannerText')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: {
    paddingBottom: NOTICE_OVERLAP,
    borderTopLeftRadius: radius.tds_global_radius_16,
    borderTopRightRadius: radius.tds_global_radius_16,
  },
  alcohol: {
    height: ALCOHOL_INFO.BANNER_HEIGHT,
    justifyContent: 'center',
    gap: spaces.tds_global_space_4,
    paddingHorizontal: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_orange_20,
  },
  alcoholTab: {
    height: ALCOHOL_INFO.BANNER_HEIGHT_PDP_REVAMP,
    borderWidth: 1,
    borderColor: colors.tds_global_color_white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_6 },
  link: { backgroundColor: colors.tds_global_opacity_0 },
  ink: { color: INK },
});
