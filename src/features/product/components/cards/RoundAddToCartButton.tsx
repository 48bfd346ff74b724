import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { pressTarget, spokenName } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { formatValueBasedOnMultiplier } from '@/design/components/IncrementInput/quantity';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { useWording } from '@/features/product/hooks/useWording';
import type { ProductContract } from '@/features/product/types';
import { PlusIcon } from '@/icons';

const {
  tds_global_color_red: RED,
  tds_global_color_red_70: DARK_RED,
  tds_global_color_white: WHITE,
} = colors;
/** The font sizes for a quantity with one digit, two digits, and so on. */
const FONT_SIZES = [18, 14, 11, 9];
/** Enlarges the touch area to 48 pixels. A larger area would catch presses that are meant for the card. */
const REACH = 8;

export function countFontSize(quantity: string, small = false) {
  const digits = quantity.replace('.', '').length;
  return FONT_SIZES[digits - 1] ?? (small ? 7 : 9);
}

export const getCardButtonId = (title: string, basketCount: number) =>
  `${title}_${basketCount > 0 ? 'update_qty_btn' : 'add_btn'}`;

type Props = {
  product: Pick<ProductContract, 'moq'>;
  basketCount?: number;
  onPressAddToBasket: () => void;
  onUpdateQuantityBasket: () => void;
  /** If true, the button is red, for a plain background. If false, it is white, for a red price box. */
  isNormalProduct: boolean;
  isDisable?: boolean;
  small?: boolean;
  accessibilityId?: string;
};

export function RoundAddToCartButtonZiz({
  product: { moq },
  basketCount = 0,
  onPressAddToBasket,
  onUpdateQuantityBasket,
  isNormalProduct,
  isDisable,
  small = false,
  accessibilityId,
}: Props) {
  const { t } = useTranslation();
  const { isKgMode } = useWording();
  const quantity =
    moq && isKgMode ? formatValueBasedOnMultiplier(moq * basketCount, moq, false) : String(basketCount);
  const disc = [styles.disc, small && styles.smallDisc];

  return (
    <View style={[styles.ring, isNormalProduct && !basketCount && styles.redRing, small && styles.white]}>
      {basketCount > 0 ? (
        <Pressable
          role="button"
          {...pressTarget(accessibilityId ?? 'update_qty_btn')}
          hitSlop={REACH}
          onPress={onUpdateQuantityBasket}
          style={[disc, styles.dark]}
        >
          <Text style={[styles.quantity, { fontSize: countFontSize(quantity, small) }]}>{quantity}</Text>
        </Pressable>
      ) : (
        <IconButton
          accessibilityId={accessibilityId}
          {...spokenName(t('product.button.addToBasket'))}
          icon={<PlusIcon size={small ? 15 : 17.5} color={isNormalProduct ? WHITE : RED} />}
          disabled={isDisable}
          hitSlop={REACH}
          onPress={onPressAddToBasket}
          containerStyle={[disc, !isNormalProduct && styles.white]}
          pressedContainerStyle={styles.dark}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    padding: spaces.tds_global_space_1,
    borderWidth: 1,
    borderColor: WHITE,
    borderRadius: radius.tds_global_radius_50,
  },
  redRing: { borderColor: RED },
  disc: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.tds_global_radius_20,
    backgroundColor: RED,
  },
  smallDisc: { width: 28, height: 28 },
  white: { backgroundColor: WHITE },
  dark: { opacity: 1, backgroundColor: DARK_RED },
  quantity: { ...fonts.style.tds_ui_font_body_semi, color: WHITE },
});
