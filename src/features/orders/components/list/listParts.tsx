import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { CentredText } from '@/design/atoms/CentredText';
import { Button } from '@/design/components/Button';
import { imageAssets } from '@/design/images/imageAssets';
import {
  CommonSkeletonPlaceholder,
  type SkeletonLayoutItem,
} from '@/design/molecules/CommonSkeletonPlaceholder';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { IMAGE_SIZE_FOR_EMPTY_STATE } from '../../constants';

export const LIST_SETTINGS = {
  onEndReachedThreshold: 0.05,
  keyboardShouldPersistTaps: 'handled',
  removeClippedSubviews: false,
  automaticallyAdjustContentInsets: false,
  contentContainerStyle: { paddingVertical: spaces.tds_global_space_8 },
} as const;

type RowProps = PropsWithChildren<{ onPress: () => void; style?: StyleProp<ViewStyle> }>;

export const OrderRow = ({ onPress, style, children }: RowProps) => (
  <Pressable
    {...accessibility('order_section')}
    onPress={() => onPress()}
    style={({ pressed }) => [styles.row, style, pressed && sharedStyles.pressedContainer]}
  >
    {children}
  </Pressable>
);

export function NoOrders({ onCategoryListPress }: { onCategoryListPress: () => void }) {
  const { t } = useTranslation();
  return (
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={styles.empty}
      {...accessibility('order_tab_empty_list')}
    >
      <Image
        source={imageAssets.emptyOrderState}
        resizeMode="contain"
        style={styles.picture}
        {...accessibility('order_tab_empty_list_image')}
      />
      <CentredText
        style={fonts.style.tds_ui_font_heading_semi}
        {...accessibility('order_tab_empty_list_title')}
      >
        {t('order.message.noOrders')}
      </CentredText>
      <CentredText style={styles.explanation} {...accessibility('order_tab_empty_list_description')}>
        {t('order.message.explanationNoOrders')}
      </CentredText>
      <Button
        testId="browse_categories_button"
        title={t('search.button.ctaBrowseCategory')}
        style={styles.browse}
        onPress={() => onCategoryListPress()}
      />
    </ScrollView>
  );
}

const bar = (key: string, width: ViewStyle['width'], height: number) => ({
  key,
  width,
  height,
  borderRadius: radius.tds_global_radius_4,
});

const CARD_SKELETON: SkeletonLayoutItem = {
  key: 'card',
  gap: spaces.tds_global_space_12,
  padding: spaces.tds_global_space_16,
  borderWidth: 1,
  borderColor: colors.tds_global_color_grey_20,
  borderRadius: radius.tds_global_radius_8,
  children: [
    bar('seller', '45%', 22),
    bar('date', '100%', 40),
    bar('pictures', '60%', 46),
    bar('total', '100%', 20),
  ],
};

export const OrderListSkeleton = () => (
  <CommonSkeletonPlaceholder
    layout={[CARD_SKELETON, CARD_SKELETON, CARD_SKELETON]}
    containerStyle={styles.skeleton}
  />
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: spaces.tds_global_space_16, paddingVertical: spaces.tds_global_space_8 },
  empty: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_16,
  },
  picture: { width: IMAGE_SIZE_FOR_EMPTY_STATE, height: IMAGE_SIZE_FOR_EMPTY_STATE },
  explanation: {
    ...fonts.style.tds_ui_font_medium_regular,
    maxWidth: 327,
    color: colors.tds_global_color_grey_50,
  },
  browse: { width: 230, marginTop: spaces.tds_global_space_16 },
  skeleton: {
    flex: 1,
    overflow: 'hidden',
    gap: spaces.tds_global_space_16,
    padding: spaces.tds_global_space_16,
  },
});
