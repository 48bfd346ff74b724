import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/storeHooks';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { useFavouriteModals } from '@/features/favourites/hooks/useFavouriteModals';
import { popScreen } from '@/navigation/popScreen';
import { FLEXI_HEADER_SHARE_ICON_IMG_DIMENSIONS, FlexiHeaderIcon } from '../../components/FlexiHeaderIcon';
import { selectHasProductBelow, usePDPBottomSheetBackHandler } from '../../hooks/sheetHooks';
import { selectBasketBadgeNumber, useFlexiHeaderAnimation } from '../../hooks/useFlexiHeaderAnimation';
import type { ProductContract } from '../../types';
import { useOpenBasket, useShareProduct } from './hooks/headerHooks';
import { usePageHost } from './pageHost';

type Props = {
  /** Without a product, the header shows only the back button. */
  product?: ProductContract;
  scrollY: SharedValue<number>;
};
type Looks = ReturnType<typeof useFlexiHeaderAnimation>;

const BACK_GLYPH = { width: 24, height: 24 };

export function PdpHeader({ product, scrollY }: Props) {
  const { t } = useTranslation();
  const { navigation, isPopup } = usePageHost();
  const looks = useFlexiHeaderAnimation(scrollY, true);
  const { top } = useSafeAreaInsets();
  const hasWayBack = useAppSelector((state) => !isPopup || selectHasProductBelow(state));
  const stepBackInSheet = usePDPBottomSheetBackHandler();
  const paddingTop = isPopup ? spaces.tds_global_space_12 : top + spaces.tds_global_space_5;

  return (
    <Animated.View
      testID="pdp_header"
      style={[styles.bar, !isPopup && sharedStyles.shadow, { paddingTop }, looks.headerContainerStyle]}
    >
      {hasWayBack && (
        <FlexiHeaderIcon
          accessibilityId="btn_back"
          label={t('global.back')}
          imgSource={imageAssets.chevronLeftIcon}
          iconStyle={BACK_GLYPH}
          iconBackgroundStyle={looks.iconBackgroundStyle}
          iconTintStyle={looks.iconTintStyle}
          onPressBtn={isPopup ? stepBackInSheet : () => popScreen(navigation)}
        />
      )}
      {product && <ProductButtons product={product} looks={looks} />}
    </Animated.View>
  );
}

function ProductButtons({ product, looks }: { product: ProductContract; looks: Looks }) {
  const { t } = useTranslation();
  const basketBadgeNumber = useAppSelector(selectBasketBadgeNumber);
  const { inclusiveLists, onFavouriteButtonPress, addToFavouriteModals } = useFavouriteModals({
    product,
    ...usePageHost(),
  });
  const isFavorite = inclusiveLists.length > 0;
  const shareProduct = useShareProduct(product);
  const openBasket = useOpenBasket();
  const { iconBackgroundStyle, iconTintStyle } = looks;

  return (
    <View style={styles.buttons}>
      <FlexiHeaderIcon
        accessibilityId="icon_pdp_share"
        label={t('product.share.label')}
        imgSource={imageAssets.share}
        iconStyle={FLEXI_HEADER_SHARE_ICON_IMG_DIMENSIONS}
        iconBackgroundStyle={iconBackgroundStyle}
        iconTintStyle={iconTintStyle}
        onPressBtn={shareProduct}
      />
      <FlexiHeaderIcon
        accessibilityId={isFavorite ? 'icon_pdp_filled_heart' : 'icon_pdp_unfilled_heart'}
        label={t('favourites.title')}
        imgSource={imageAssets.heartFilled}
        iconBackgroundStyle={isFavorite ? looks.favouriteIconBackgroundStyle : iconBackgroundStyle}
        iconTintStyle={isFavorite ? looks.favouriteIconTintStyle : iconTintStyle}
        onPressBtn={onFavouriteButtonPress}
      />
      <FlexiHeaderIcon
        accessibilityId="icon_pdp_basket"
        label={t('basket.title')}
        imgSource={imageAssets.basketFilled}
        iconBackgroundStyle={looks.basketIconBackgroundStyle}
        iconTintStyle={iconTintStyle}
        basketBadgeNumber={basketBadgeNumber}
        basketBadgeBackgroundStyle={looks.basketBadgeBackgroundStyle}
        onPressBtn={openBasket}
      />
      {addToFavouriteModals}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spaces.tds_global_space_16,
    paddingBottom: spaces.tds_global_space_4,
    borderBottomWidth: 1,
  },
  buttons: { flexDirection: 'row', gap: spaces.tds_global_space_12, marginLeft: 'auto' },
});
