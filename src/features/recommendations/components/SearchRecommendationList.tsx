import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { optionalAccessibility } from '@/design/accessibility';
import { InView } from '@/design/components/InView';
import { spaces } from '@/design/tokens/spaces';
import {
  CardRow,
  CarouselTitleRow,
  ListedCard,
  productKeyOf,
} from '@/features/content/carousels/CarouselParts';
import {
  rankingOf,
  useCarouselAnalytics,
  useCarouselImpressionAnalytics,
} from '@/features/content/carousels/carouselAnalytics';
import { CardBones } from '@/features/content/sections/SectionPlaceholder';
import { useTabViewFields } from '@/features/content/tabView/TabViewContext';
import { ProductSeeAllCard } from '@/features/product/components/cards/ProductSeeAllCard';
import type { CardProduct } from '@/features/product/components/cards/types';
import { RECOMMENDATIONS_CARD_WIDTH } from '@/features/product/constants';
import { openProduct } from '@/features/product/openProduct';
import { trackProductClick } from '@/features/product/trackProductClick';
import { ProductListLayout } from '@/features/product/types';
import { ThumbsUpIconSearchNew } from '@/icons';
import type { TextKey } from '@/localisation/textKey';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { TriggerTypeValue } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import { type Recommendation, RecommendationDetailType, type RecommendationListParams } from '../types';
import { type CarouselKind, kindOf } from './kinds';

type Props = {
  /** The kind of recommendations. The default is the recommendations of the home page. */
  type?: CarouselKind;
  title?: string;
  accessibilityID?: string;
  /** A list to show instead of the list in the Redux store. */
  homeRecommendationForYou?: Recommendation;
  /** The products of the ads carousel. */
  curatedHits?: readonly CardProduct[];
  isAdsCarousel?: boolean;
  /** If true, an empty list shows a skeleton, because its products are still loading. */
  isAwaited?: boolean;

  analyticsName?: string | null;
  carouselIndex?: number;
  currentPage?: string;
  query?: string;
  fixed?: boolean;
  boostedScore?: number;
  originalPosition?: number;
  isDiversifyResult?: boolean;
};

const CARD = { width: RECOMMENDATIONS_CARD_WIDTH, height: 217 };

/**
 * The carousel for all recommendations except those of the product page. An empty list renders nothing, unless `isAwaited` is
 * true.
 */
export function SearchRecommendationList(props: Props) {
  const { HOME, ADSCAROUSEL } = RecommendationDetailType;
  const type = props.isAdsCarousel ? ADSCAROUSEL : (props.type ?? HOME);
  const stored = useAppSelector(kindOf(type).select);
  const list = props.homeRecommendationForYou ?? stored;
  const products = type === ADSCAROUSEL ? props.curatedHits : list.products;
  if (products?.length) return <Carousel {...props} type={type} list={list} products={products} />;
  return props.isAwaited && <Place title={kindOf(type).title} />;
}

function Place({ title }: { title?: TextKey }) {
  const { t } = useTranslation();
  return (
    <View style={styles.carousel}>
      {title && <CarouselTitleRow title={t(title)} style={styles.titleRow} />}
      <CardBones card={CARD} />
    </View>
  );
}

type CarouselProps = Props & { type: CarouselKind; list: Recommendation; products: readonly CardProduct[] };

function useCarousel({ type, list, products, carouselIndex, isDiversifyResult, ...props }: CarouselProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<AppNavigation>();
  const tabViewFields = useTabViewFields();
  const kind = kindOf(type);
  const isAds = type === RecommendationDetailType.ADSCAROUSEL;
  const title = props.title || (kind.title && t(kind.title));
  const { sourceEvent, listRoute } = kind;
  const pageName = isAds ? kind.pageName : (props.currentPage ?? kind.pageName);
  const carouselName = props.analyticsName ?? title;

  const origin = {
    sourceEvent,
    carouselName,
    carouselIndex,
    query: props.query,
    ...(!isAds && { algorithm: list.algorithm, getPersonalizedRecommendationsFromDb: list.personalised }),
  };
  const facts = { ...origin, pageName, fixed: props.fixed, boostedScore: props.boostedScore };
  const { trackOnCarouselScrollStart, trackOnPressCarouselListViewAll } = useCarouselAnalytics();
  const impression = useCarouselImpressionAnalytics({
    ...facts,
    products,
    position: props.originalPosition,
    personalised: isAds ? undefined : list.personalised,
  });
  const analytic = {
    ...origin,
    currentPage: kind.pageType,
    currentId: '',
    prevLastPage: Routes.Shopping,
    module: ModulePageType.RecommendationList,
    isDiversifyResult,
  };

  function onPressProduct(product: CardProduct, indexClicked: number, triggerType: string) {
    impression.onClickTrackImpression();
    const sponsoring = isAds && { isSponsored: product.isSponsored };
    const productParams = { product: { id: product.id }, position: indexClicked + 1, indexClicked };
    const info = { pageAnalytic: { ...analytic, ...sponsoring, productParams }, ...rankingOf(product) };
    openProduct({ id: product.id, product, info });
    trackProductClick(product, {
      ...origin,
      pageName,
      indexClicked,
      triggerType,
      ...(sponsoring || { recommendationType: list.recommendationType, isDiversifyResult }),
      ...tabViewFields,
    });
  }

  function seeAll(triggerType: string) {
    if (!listRoute) return;
    impression.onClickTrackImpression();
    trackOnPressCarouselListViewAll({ ...facts, triggerType });
    const params: RecommendationListParams = {
      type,
      title,
      sourceEvent,
      analyticsName: carouselName,
      isDiversifyResult,
      isFrombasket: type === RecommendationDetailType.BASKET_RECOMMENDATION,
    };
    navigation.navigate(listRoute, params);
  }

  const onScrollBeginDrag = () => trackOnCarouselScrollStart(facts);
  return { title, analytic, impression, onPressProduct, onScrollBeginDrag, seeAll: listRoute && seeAll };
}

function Carousel(props: CarouselProps) {
  const { title, analytic, impression, onPressProduct, onScrollBeginDrag, seeAll } = useCarousel(props);
  const isAds = props.type === RecommendationDetailType.ADSCAROUSEL;
  const isFromSearchStart = props.type === RecommendationDetailType.SEARCHSTARTTOPPICKS;

  return (
    <View testID={`recommendations_${props.type}`} style={styles.carousel}>
      {!isAds && (
        <CarouselTitleRow
          title={title}
          icon={isFromSearchStart && <ThumbsUpIconSearchNew />}
          onSeeAll={seeAll && (() => seeAll(TriggerTypeValue.SeeAll))}
          style={styles.titleRow}
        />
      )}
      <InView {...optionalAccessibility(props.accessibilityID)} onChange={impression.onChangeInView}>
        <CardRow
          keyOf={productKeyOf}
          items={props.products}
          cardWidth={RECOMMENDATIONS_CARD_WIDTH}
          onScrollBeginDrag={onScrollBeginDrag}
          footer={seeAll && <ProductSeeAllCard onPress={seeAll} />}
          renderCard={(product, index) => (
            <ListedCard
              isNewRecommendationCard
              layout={ProductListLayout.RECOMMENDATIONS}
              product={product}
              index={index}
              isAdsCarousel={isAds}
              isFromSearchStart={isFromSearchStart}
              analytic={analytic}
              sourceEvent={analytic.sourceEvent}
              carouselName={analytic.carouselName}
              carouselIndex={analytic.carouselIndex}
              onAddPressBuyIntent={impression.onClickTrackImpression}
              onPress={(triggerType) => onPressProduct(product, index, triggerType)}
            />
          )}
        />
      </InView>
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { paddingBottom: spaces.tds_global_space_12 },
  titleRow: { height: spaces.tds_global_space_32, marginBottom: spaces.tds_global_space_4 },
});
