import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { MAX_IMAGES_PREVIEW_COUNT } from '@/configuration/constants/values';
import { afterMs, Later } from '@/core/Later';
import { ImageSlider } from '@/design/components/ImageSlider';
import { InViewContext } from '@/design/components/InView';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { LoyaltyPromotionContainer } from '@/features/loyalty/promotions/productPage/LoyaltyPromotionContainer';
import type { PageAnalytic } from '@/tracking/types';
import { DividerWide } from '../../components/DividerWide';
import { ProductHtmlConfigProvider } from '../../components/ProductHtml';
import { ProductStatus } from '../../components/ProductStatus';
import { PRODUCT_IMAGE_ZIZ_SIZE } from '../../constants';
import { useProductAvailability } from '../../hooks/useProductAvailability';
import { RecommendationCarouselType } from '../../types';
import { InlineControls } from './actionBar/InlineControls';
import { PdpCTA } from './actionBar/PdpCTA';
import { useHasActionBar, useIsRevamp, usePagePaddingTop } from './hooks/layoutHooks';
import { useCarouselOrder } from './hooks/recommendationHooks';
import type { PageScroll } from './PageScrollView';
import { PageScrollView } from './PageScrollView';
import { usePageHost } from './pageHost';
import { Conditions } from './sections/Conditions';
import { DeliveryAndBrand } from './sections/DeliveryAndBrand';
import { InstallmentOffer } from './sections/InstallmentOffer';
import { NOTICE_OVERLAP, Notices } from './sections/Notices';
import { PdpDescription, PdpStorageInfo } from './sections/PdpDescription';
import { ProductSummary } from './sections/ProductSummary';
import type { CarouselProps } from './sections/RecommendedProductListContainer';
import { RecommendedProductListContainer } from './sections/RecommendedProductListContainer';
import { SellerShop } from './sections/SellerShop';
import { SpecificationsAccordion } from './sections/Specifications';
import type { Purchase } from './types';

/** Waits about as long as a sheet or a screen takes to slide in. */
const afterSlide = afterMs(300);

type Props = Purchase & { analytic?: PageAnalytic; scroll: PageScroll };

export function ProductDetailsPage({ analytic, scroll, ...purchase }: Props) {
  const { product, onAddPress } = purchase;
  const isRevamp = useIsRevamp();
  const hasActionBar = useHasActionBar();
  const paddingTop = usePagePaddingTop();
  const { isNotEligible } = useProductAvailability(product);
  const isUnderNotice = isRevamp && (product.isWeightedFresh || product.isAlcohol);
  const LowerSections = isRevamp ? RevampSections : ClassicSections;

  return (
    <View style={[sharedStyles.flex1, { paddingTop }]}>
      <PageScrollView scroll={scroll}>
        <View style={[paddingTop === 0 && styles.underHeader, !isRevamp && styles.aboveContent]}>
          <ImageSlider
            imageUrls={product.imageUrls?.slice(0, MAX_IMAGES_PREVIEW_COUNT)}
            listedHeight={PRODUCT_IMAGE_ZIZ_SIZE}
            productStatus={isNotEligible && <ProductStatus isPdp productStatus="notEligible" />}
          />
        </View>
        <View style={isRevamp && [styles.rounded, styles.card]}>
          <Notices product={product} />
          <View style={[styles.top, styles.inset, isUnderNotice && [styles.rounded, styles.overNotice]]}>
            <ProductSummary product={product} quantity={purchase.quantity} />
            <InstallmentOffer product={product} quantity={purchase.quantity} />
            {!hasActionBar && <InlineControls {...purchase} />}
            <Conditions product={product} />
          </View>
          <Later>
            <ProductHtmlConfigProvider>
              <View style={styles.inset}>
                <LoyaltyPromotionContainer product={product} isLoading={purchase.quantityCounterDisabled} />
                <DeliveryAndBrand product={product} />
              </View>
              <Later wait={afterSlide}>
                <WhileSeen>
                  <LowerSections product={product} analytic={analytic} onAddPress={onAddPress} />
                </WhileSeen>
              </Later>
            </ProductHtmlConfigProvider>
          </Later>
        </View>
      </PageScrollView>
      {hasActionBar && <PdpCTA {...purchase} />}
    </View>
  );
}

/**
 * Counts impressions only while the page is visible. This is a separate component, so that a change of focus does not render
 * the sections again.
 */
function WhileSeen({ children }: PropsWithChildren) {
  const { isPopup } = usePageHost();
  const isFocused = useIsFocused();
  return <InViewContext value={{ enableInView: isFocused || isPopup }}>{children}</InViewContext>;
}

function RevampSections(props: CarouselProps) {
  return (
    <>
      <RecommendedProductListContainer
        {...props}
        type={RecommendationCarouselType.SIMILAR_PRODUCT_FROM_SAME_BRAND}
      />
      <DividerWide />
      <SellerShop product={props.product} />
      <PdpDescription product={props.product} />
      <RecommendedProductListContainer {...props} type={RecommendationCarouselType.OTHER_SIMILAR_PRODUCT} />
      <RecommendedProductListContainer {...props} type={RecommendationCarouselType.BOUGHT_TOGATHER} />
    </>
  );
}

function ClassicSections(props: CarouselProps) {
  const { product } = props;
  const carousels = useCarouselOrder();
  return (
    <>
      <View style={styles.classic}>
        <PdpDescription product={product} />
        {product.measurements && <SpecificationsAccordion product={product} />}
        {!!product.storageInformation && <PdpStorageInfo info={product.storageInformation} />}
        <SellerShop product={product} />
      </View>
      {carousels.map((type) => (
        <RecommendedProductListContainer key={type} {...props} type={type} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  rounded: {
    borderTopLeftRadius: radius.tds_global_radius_16,
    borderTopRightRadius: radius.tds_global_radius_16,
    backgroundColor: colors.tds_global_color_white,
  },
  underHeader: { paddingTop: spaces.tds_global_space_24 },
  aboveContent: { paddingBottom: spaces.tds_global_space_8 },
  card: { boxShadow: '0 -6px 12px -4px #00000014' },
  top: { paddingTop: spaces.tds_global_space_16 },
  inset: { paddingHorizontal: spaces.tds_global_space_16 },
  overNotice: { marginTop: -NOTICE_OVERLAP },
  classic: { gap: spaces.tds_global_space_16, padding: spaces.tds_global_space_16 },
});
