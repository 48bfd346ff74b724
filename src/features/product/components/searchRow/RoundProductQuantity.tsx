import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { pressTarget, spokenName } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { ButtonBorderRadius, ButtonSize, IconSize } from '@/design/tokens/sizes';
import { PlusIcon } from '@/icons';
import { countFontSize } from '../cards/RoundAddToCartButton';

type Props = {
  renderPrice?: () => ReactNode;
  /** The number of packs, even if the product is sold by weight. */
  basketCount?: number;
  onPressAddToBasket: () => void;
  onUpdateQuantityBasket: () => void;
  isDisable?: boolean;
  accessibilityId?: string;
};

export function RoundProductQuantity({ renderPrice, basketCount, isDisable, accessibilityId, ...on }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {renderPrice?.()}
      {basketCount ? (
        <Pressable
          role="button"
          {...pressTarget(accessibilityId ?? 'update_qty_btn')}
          onPress={on.onUpdateQuantityBasket}
          style={[styles.disc, styles.counted]}
        >
          <Text style={[styles.count, { fontSize: countFontSize(String(basketCount)) }]}>{basketCount}</Text>
        </Pressable>
      ) : (
        <IconButton
          accessibilityId={accessibilityId}
          {...spokenName(t('product.button.addToBasket'))}
          icon={<PlusIcon size={IconSize.Medium} color={colors.tds_global_color_white} />}
          disabled={isDisable}
          onPress={on.onPressAddToBasket}
          containerStyle={[styles.disc, isDisable && styles.disabled]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  disc: {
    width: ButtonSize.Medium,
    height: ButtonSize.Medium,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ButtonBorderRadius.Medium,
    backgroundColor: colors.tds_global_color_red,
  },
  counted: {
    borderWidth: 3,
    borderColor: colors.tds_global_color_red_10,
    backgroundColor: colors.tds_global_color_red_70,
  },
  disabled: { backgroundColor: colors.tds_global_color_grey_30 },
  count: { ...fonts.style.tds_ui_font_body_semi, color: colors.tds_global_color_white },
});
