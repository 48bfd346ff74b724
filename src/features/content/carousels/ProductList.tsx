import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { type CarouselContract, CarouselSize } from '@/clients/library/pageStructure/contracts';
import { FLASH_LIST_IMPLEMENTATION } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { InView } from '@/design/components/InView';
import { spaces } from '@/design/tokens/spaces';
import { getMegalandingAnalyticsPayload } from '@/features/loyalty/promotions/getMegalandingAnalyticsPayload';
import { ProductSeeAllCard } from '@/features/product/components/cards/ProductSeeAllCard';
import { ProductHtmlConfigProvider } from '@/features/product/components/ProductHtml';
import { COMPACT_CARD_WIDTH, PRODUCT_CARD_ZIZ_WIDTH } from '@/features/product/constants';
import { openProduct } from '@/features/product/openProduct';
import { trackProductClick } from '@/features/product/trackProductClick';
import { type ProductContract, ProductListLayout } from '@/features/product/types';
import { PAGE_NAME } from '@/features/search/constants';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { SOURCE_EVENTS } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import { useTabViewFields } from '../tabView/TabViewContext';
import { CardRow, ListedCard, productKeyOf } from './CarouselParts';
import { useCarouselImpressionAnalytics, useCarouselScrollAnalytics } from './carouselAnalytics';
import { useCarouselPlace } from './useCarouselPlace';

type Props = {
  data: CarouselContract;
  items: readonly ProductContract[];
  carouselIndex: number;
  onPressSellAllCard: (triggerType: string) => void;
};

/** The product cards of a collection carousel. */
export function ProductList({ data, items, carouselIndex, onPressSellAllCard }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const route = useRoute();
  const hasSeeAllCard = useFeatureToggle(FLASH_LIST_IMPLEMENTATION);
  const tabViewFields = useTabViewFields();
  const { facts, flexiPageName, pageSource } = useCarouselPlace(data, carouselIndex);
  const { trackOnCarouselScrollStart } = useCarouselScrollAnalytics();
  const impression = useCarouselImpressionAnalytics({ ...facts, pageName: flexiPageName, products: items });

  const { carouselName, pageName } = facts;
  const sourceEvent = pageSource ?? SOURCE_EVENTS.DASHBOARD_CAROUSEL;
  const isCompact = facts.renderSize === CarouselSize.Compact;
  const megalanding = getMegalandingAnalyticsPayload(route, navigation.getState().routes);

  function onItemPress(product: ProductContract, indexClicked: number, triggerType: string) {
    impression.onClickTrackImpression();
    const pageAnalytic = {
      currentPage: ModulePageType.FreshHomepage,
      currentId: '',
      prevLastPage: Routes.Shopping,
      module: ModulePageType.FreshList,
      productParams: { product: { id: product.id }, position: indexClicked + 1, indexClicked },
      carouselName,
      carouselIndex,
      sourceEvent: pageSource,
      ...tabViewFields,
    };
    openProduct({ id: product.id, product, info: { pageAnalytic } });
    trackProductClick(product, {
      sourceEvent,
      pageName,
      carouselIndex,
      carouselName: carouselName ?? '',
      indexClicked,
      triggerType,
      ...megalanding,
      ...(pageName === PAGE_NAME.HOME_PAGE && { positionOnPage: carouselIndex }),
      ...tabViewFields,
    });
  }

  const renderCard = (product: ProductContract, position: number) => (
    <View testID="fresh_list_item">
      <ListedCard
        layout={ProductListLayout.PROMOTIONS}
        product={product}
        index={position}
        compactCard={isCompact}
        isOutOfStock={product.totalInventory < 1}
        analytic={{
          currentPage: route.name,
          currentId: product.id,
          prevLastPage: Routes.Shopping,
          module: ModulePageType.HomePage,
          productParams: { product, position },
          carouselName,
          carouselIndex,
          ...megalanding,
        }}
        sourceEvent={SOURCE_EVENTS.DASHBOARD_CAROUSEL}
        carouselName={carouselName}
        carouselIndex={carouselIndex}
        onAddPressBuyIntent={impression.onClickTrackImpression}
        onPress={(triggerType) => onItemPress(product, position, triggerType)}
      />
    </View>
  );

  return (
    <InView onChange={impression.onChangeInView}>
      <ProductHtmlConfigProvider>
        <CardRow
          keyOf={productKeyOf}
          items={items}
          renderCard={renderCard}
          cardWidth={isCompact ? COMPACT_CARD_WIDTH : PRODUCT_CARD_ZIZ_WIDTH}
          gap={isCompact ? spaces.tds_global_space_12 : undefined}
          footer={hasSeeAllCard && <ProductSeeAllCard onPress={onPressSellAllCard} style={styles.seeAll} />}
          onScrollBeginDrag={() => trackOnCarouselScrollStart({ ...facts, sourceEvent })}
        />
      </ProductHtmlConfigProvider>
    </InView>
  );
}

const styles = StyleSheet.create({ seeAll: { marginTop: 0, marginBottom: 0 } });
