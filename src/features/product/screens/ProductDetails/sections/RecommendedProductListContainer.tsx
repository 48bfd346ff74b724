import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CarouselSize } from '@/clients/library/pageStructure/contracts';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { InView, InViewContext } from '@/design/components/InView';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { CardRow, ListedCard, productKeyOf } from '@/features/content/carousels/CarouselParts';
import {
  rankingOf,
  useCarouselAnalytics,
  useCarouselImpressionAnalytics,
} from '@/features/content/carousels/carouselAnalytics';
import { ProductSeeAllCard } from '@/features/product/components/cards/ProductSeeAllCard';
import { DividerWide } from '@/features/product/components/DividerWide';
import {
  COMPACT_CARD_HEIGHT,
  COMPACT_CARD_WIDTH,
  PRODUCT_CARD_ZIZ_HEIGHT,
  PRODUCT_CARD_ZIZ_WIDTH,
} from '@/features/product/constants';
import { openProduct } from '@/features/product/openProduct';
import { getPDPCarouselType } from '@/features/product/productUtils/pageNames';
import { trackProductClick } from '@/features/product/trackProductClick';
import type { ProductContract } from '@/features/product/types';
import { ProductListLayout, RecommendationCarouselType } from '@/features/product/types';
import { RecommendationDetailType } from '@/features/recommendations/types';
import { PAGE_NAME } from '@/features/search/constants';
import { Routes } from '@/navigation/routes';
import { TriggerTypeValue } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import type { PageAnalytic } from '@/tracking/types';
import { useIsRevamp } from '../hooks/layoutHooks';
import type { RecommendationCarousel } from '../hooks/recommendationHooks';
import { selectCarouselProducts, usePDPRecommendationCarousels } from '../hooks/recommendationHooks';
import { usePageHost } from '../pageHost';
import type { OnAddPress, Ranking } from '../types';
import { CardsPlace } from './CardsPlace';

export type CarouselProps = { product: ProductContract; analytic?: PageAnalytic; onAddPress: OnAddPress };

type Props = CarouselProps & { type: RecommendationCarouselType };

/**
 * Renders the carousel only if it has products. An empty carousel reads nothing else from the Redux store, so that it does not
 * render again while the page opens.
 */
export function RecommendedProductListContainer(props: Props) {
  const hasProducts = useAppSelector((state) => selectCarouselProducts(state, props.type).length > 0);
  return hasProducts ? <Carousel {...props} /> : null;
}

function Carousel({ type, ...page }: Props) {
  const isRevamp = useIsRevamp();
  const { recommendationCarouselsData, getRecommendationCarouselIndex } = usePDPRecommendationCarousels({
    productBrand: page.product.brand,
  });
  const carousel = recommendationCarouselsData[type];
  return (
    <View testID={`carousel_${type}`}>
      {isRevamp && <DividerWide />}
      <Text role="heading" style={styles.title}>
        {carousel.title}
      </Text>
      <RecommendedProductList
        {...page}
        carousel={carousel}
        carouselIndex={getRecommendationCarouselIndex(type)}
        compact={isRevamp && type === RecommendationCarouselType.SIMILAR_PRODUCT_FROM_SAME_BRAND}
      />
    </View>
  );
}

type ListProps = CarouselProps & {
  carousel: RecommendationCarousel;
  carouselIndex: number;
  compact: boolean;
};

export function RecommendedProductList({
  product: parent,
  onAddPress,
  carousel,
  carouselIndex,
  compact,
}: ListProps) {
  const _dispatch = useDispatch();
  const { navigation, leave } = usePageHost();
  const parentPDPItemID = getProductIdWithoutPrefix(parent.id);
  const { title: carouselName, sourceEventAnayltics: sourceEvent, algorithm } = carousel;
  const origin: PageAnalytic = {
    currentPage: Routes.ProductDetails,
    prevLastPage: Routes.ProductDetails,
    module: ModulePageType.RecommendationList,
    sourceEvent,
    carouselName,
    carouselIndex,
    algorithm,
    getPersonalizedRecommendationsFromDb: carousel.personalised,
    parentPDPItemID,
  };

  const facts = {
    sourceEvent,
    carouselName,
    carouselIndex,
    algorithm,
    pageName: PAGE_NAME.PDP,
    getPersonalizedRecommendationsFromDb: carousel.personalised,
    personalised: carousel.personalised,
    parentPdpItemId: parentPDPItemID,
    renderSize: compact ? CarouselSize.Compact : CarouselSize.Normal,
  };
  const { trackOnCarouselScrollStart, trackOnPressCarouselListViewAll } = useCarouselAnalytics();
  const impression = useCarouselImpressionAnalytics({ ...facts, products: carousel.data });

  function seeAll(triggerType: string) {
    impression.onClickTrackImpression();
    trackOnPressCarouselListViewAll({ ...facts, triggerType });
    const type = getPDPCarouselType(sourceEvent) ?? RecommendationDetailType.BOUGHTTOGETHER;
    const params = { type, title: carouselName, sourceEvent, productId: parentPDPItemID };
    leave(() => navigation.navigate(Routes.RecommendationDetails, params));
  }

  function press(product: ProductContract & Ranking, indexClicked: number, triggerType: string) {
    impression.onClickTrackImpression();
    if (triggerType === TriggerTypeValue.PlusButton && !compact)
      return onAddPress(product, ModulePageType.RecommendationPDP, indexClicked);
    const pageAnalytic = {
      ...origin,
      currentId: parent.id,
      productParams: { product, position: indexClicked + 1, indexClicked },
    };
    openProduct({ id: product.id, product, info: { pageAnalytic, ...rankingOf(product) } });
    trackProductClick(product, {
      sourceEvent,
      pageName: PAGE_NAME.PDP,
      indexClicked,
      triggerType,
      carouselName,
      carouselIndex,
      parentPdpItemId: parentPDPItemID,
    });
  }

  return (
    <InViewContext value={WATCHING}>
      <InView style={styles.row} onChange={impression.onChangeInView}>
        <CardsPlace turn={carouselIndex} height={compact ? COMPACT_CARD_HEIGHT : PRODUCT_CARD_ZIZ_HEIGHT}>
          <CardRow
            keyOf={productKeyOf}
            items={carousel.data}
            cardWidth={compact ? COMPACT_CARD_WIDTH : PRODUCT_CARD_ZIZ_WIDTH}
            gap={compact ? spaces.tds_global_space_8 : undefined}
            footer={<ProductSeeAllCard onPress={seeAll} />}
            onScrollBeginDrag={() => trackOnCarouselScrollStart(facts)}
            renderCard={(item, index) => (
              <ListedCard
                layout={ProductListLayout.PROMOTIONS}
                product={item}
                index={index}
                compactCard={compact}
                analytic={origin}
                carouselIndex={carouselIndex}
                parentItemID={parent.id}
                onAddPressBuyIntent={impression.onClickTrackImpression}
                onPress={(triggerType) => press(item, index, triggerType)}
              />
            )}
          />
        </CardsPlace>
      </InView>
    </InViewContext>
  );
}

// Always observes the carousel, because the impression timer itself checks whether the page is visible.
const WATCHING = { enableInView: true };

const styles = StyleSheet.create({
  title: {
    ...fonts.style.tds_ui_font_body_semi,
    padding: spaces.tds_global_space_16,
    paddingBottom: spaces.tds_global_space_12,
  },
  row: { paddingBottom: spaces.tds_global_space_16 },
});
