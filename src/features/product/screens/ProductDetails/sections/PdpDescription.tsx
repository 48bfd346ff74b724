import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { LayoutChangeEvent } from 'react-native';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { HTMLContent } from '@/design/components/HTMLRenderer/HTMLContent';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { DividerWide } from '@/features/product/components/DividerWide';
import { PDP_DESCRIPTION_COLLAPSED_HEIGHT } from '@/features/product/constants';
import { getProductHtmlDescription } from '@/features/product/productUtils/texts';
import type { ProductContract } from '@/features/product/types';
import { ChevronDownThinRedIcon } from '@/icons';
import { useIsRevamp } from '../hooks/layoutHooks';
import { PdpSpecifications } from './Specifications';

const PLAIN_FONT = { fontFamily: fonts.family.notoSans.regular };
const TAG_STYLES = {
  pre: { ...PLAIN_FONT, marginVertical: 0 },
  p: { marginTop: 0, marginBottom: spaces.tds_global_space_8 },
  ul: { marginVertical: 0, paddingLeft: spaces.tds_global_space_16 },
};
const REVAMP_BODY = {
  ...fonts.style.tds_ui_font_medium_regular,
  lineHeight: 22,
  color: colors.tds_global_color_grey_50,
};
const CLASSIC_BODY = { ...fonts.style.tds_ui_font_body_regular, lineHeight: 24 };
const FADE = [colors.tds_global_color_white_0, colors.tds_global_color_white] as const;

/** Uses `HTMLContent` instead of `HTMLRenderer`, because `HTMLRenderer` loads lazily and would delay the text. */
function Html({ html }: { html: string }) {
  const baseStyle = useIsRevamp() ? REVAMP_BODY : CLASSIC_BODY;
  return <HTMLContent enableTablePlugin source={{ html }} baseStyle={baseStyle} tagsStyles={TAG_STYLES} />;
}

export function usePDPReadMoreDescription() {
  const [isLong, setLong] = useState(false);
  const [isExpanded, setExpanded] = useState(false);
  return {
    isDescriptionCollapsed: isLong && !isExpanded,
    onDescriptionLayout({ nativeEvent }: LayoutChangeEvent) {
      if (nativeEvent.layout.height > PDP_DESCRIPTION_COLLAPSED_HEIGHT) setLong(true);
    },
    onReadMoreButtonPress: () => setExpanded(true),
  };
}

export function PdpDescription({ product }: { product: ProductContract }) {
  const { t } = useTranslation();
  const isRevamp = useIsRevamp();
  const { isDescriptionCollapsed, onDescriptionLayout, onReadMoreButtonPress } = usePDPReadMoreDescription();
  const { measurements, storageInformation } = product;
  const description = getProductHtmlDescription(product.description ?? '');
  if (!description && !(isRevamp && (measurements || storageInformation))) return null;

  return (
    <>
      {isRevamp && <DividerWide />}
      <View
        testID="pdp_description"
        onLayout={onDescriptionLayout}
        style={[styles.block, isRevamp && styles.padded, isDescriptionCollapsed && styles.collapsed]}
      >
        <Text
          role="heading"
          style={isRevamp ? fonts.style.tds_ui_font_body_semi : fonts.style.tds_ui_font_heading_semi}
        >
          {t(isRevamp ? 'product.label.productDescription' : 'product.label.description')}
        </Text>
        {!!description && <Html html={description} />}
        {isRevamp && measurements && <PdpSpecifications product={product} />}
        {isRevamp && !!storageInformation && <PdpStorageInfo info={storageInformation} />}
        {isDescriptionCollapsed && <PdpReadMoreButton onReadMoreButtonPress={onReadMoreButtonPress} />}
      </View>
    </>
  );
}

export function PdpStorageInfo({ info }: { info: string }) {
  const { t } = useTranslation();
  const titleStyle = useIsRevamp()
    ? fonts.style.tds_ui_font_medium_regular
    : fonts.style.tds_ui_font_heading_semi;
  return (
    <View style={styles.storage}>
      <Text style={titleStyle}>{t('fresh.label.storageInformation')}</Text>
      <Html html={info} />
    </View>
  );
}

function PdpReadMoreButton({ onReadMoreButtonPress }: { onReadMoreButtonPress: () => void }) {
  const { t } = useTranslation();
  return (
    <LinearGradient colors={FADE} locations={[0, 0.5]} style={styles.band}>
      <Pressable role="button" onPress={onReadMoreButtonPress} style={styles.readMore}>
        <Text style={styles.readMoreText}>{t('privacy.readMore')}</Text>
        <ChevronDownThinRedIcon />
      </Pressable>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  block: { gap: spaces.tds_global_space_12 },
  padded: { padding: spaces.tds_global_space_16 },
  collapsed: { maxHeight: PDP_DESCRIPTION_COLLAPSED_HEIGHT, overflow: 'hidden' },
  storage: { gap: spaces.tds_global_space_6 },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 68, justifyContent: 'flex-end' },
  readMore: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_4,
    height: 44,
  },
  readMoreText: { ...fonts.style.tds_ui_font_subText_semi, color: colors.tds_global_color_red },
});
