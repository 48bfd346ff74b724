import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { memo, use, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { FLASH_LIST_IMPLEMENTATION, SHOPPING_PDP_REVAMP_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { accessibility } from '@/design/accessibility';
import { PressableCustom } from '@/design/components/PressableCustom';
import { spaces } from '@/design/tokens/spaces';
import type { ChangeableLine } from '@/features/basket/types';
import { SubCategoryTabsLayoutContext } from '@/features/catalogue/SubCategoryTabsLayoutContext';
import { RECOMMENDATIONS_CARD_WIDTH } from '@/features/product/constants';
import { useProductAvailability } from '@/features/product/hooks/useProductAvailability';
import { ProductListLayout } from '@/features/product/types';
import { TriggerTypeValue } from '@/tracking/events';
import { ProductStatus } from '../ProductStatus';
import { useCardBasketLine } from './basketLines';
import { buyIntentEvent } from './buyIntentEvent';
import { CardSheets } from './CardSheets';
import { getCardZizStyles, getGridGutters, ProductCardZizStylesMapping } from './cardStyles';
import { CompactProductCard } from './compact/CompactProductCard';
import { RecommendationCard } from './RecommendationCard';
import {
  ProductCardImageSection,
  ProductCardInfoSection,
  ProductCardPriceSectionZiz,
  ProductCardRevamp,
} from './sections';
import type { ProductCardProps, TriggerType } from './types';

/**
 * The product card of all lists. `memo` is needed in spite of React Compiler: without `memo`, each render of a list would
 * render all its cards again.
 */
export const ProductCardZiz = memo(function ProductCardZiz(card: ProductCardProps) {
  const { product, basketItem, isNewRecommendationCard, onResetIncrements, onPress } = card;
  const line = useCardBasketLine(product, basketItem);
  const id = `${isNewRecommendationCard ? 'recommended_' : ''}product_item_${product.id}`;

  function openProduct(triggerType: TriggerType) {
    onResetIncrements?.();
    onPress(triggerType);
  }

  if (!card.compactCard) return <BuyingCard card={card} line={line} id={id} openProduct={openProduct} />;
  return (
    <CompactProductCard
      product={product}
      isAdsCarousel={card.isAdsCarousel}
      basketItemQuantity={line?.quantity}
      accessibilityId={id}
      onPress={openProduct}
    />
  );
});

/**
 * Returns the press handlers of the card's round button. The button opens the quantity sheet, or the product if the new product
 * page is enabled.
 */
function useCardButton(card: ProductCardProps, openProduct: (triggerType: TriggerType) => void) {
  const dispatch = useDispatch();
  const route = use(NavigationRouteContext);
  const navigation = use(NavigationContext);
  // The id of the product whose quantity sheet is open. If a recycled card gets another product, the sheet closes.
  const [chosenId, setChosenId] = useState<string>();

  function handleAddPress() {
    if (getFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED)) return openProduct(TriggerTypeValue.PlusButton);
    card.onAddPressBuyIntent?.();
    setChosenId(card.product.id);
    card.addQueryToSearchHistory?.();
    dispatch(buyIntentEvent(card, { route, routes: navigation?.getState()?.routes }));
  }

  function handleQuantityCountPress() {
    if (getFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED)) openProduct(TriggerTypeValue.QuantityCount);
    else setChosenId(card.product.id);
  }

  if (chosenId && chosenId !== card.product.id) setChosenId(undefined);
  return {
    handleAddPress,
    handleQuantityCountPress,
    hasSheet: !!chosenId,
    closeSheet: () => setChosenId(undefined),
  };
}

type BuyingProps = {
  card: ProductCardProps;
  line?: ChangeableLine;
  id: string;
  openProduct: (triggerType: TriggerType) => void;
};

function BuyingCard({ card, line, id, openProduct }: BuyingProps) {
  const { layout, product, index } = card;
  const isInTabs = use(SubCategoryTabsLayoutContext);
  const isFullWidth = useFeatureToggle(FLASH_LIST_IMPLEMENTATION) && !isInTabs && !card.isCategoryRevampList;
  const { status, isDisabled } = useProductAvailability(product);
  const { hasSheet, closeSheet, ...presses } = useCardButton(card, openProduct);

  const isDisable = isDisabled || !!card.isOutOfStock;
  const shown = { product, isDisable, basketCount: line?.quantity ?? 0 };
  const area = { ...accessibility(id), onPress: () => openProduct(TriggerTypeValue.ProductCard) };
  // Rendered outside the press area. Otherwise a press in the sheet would also count as a press on the card.
  const sheets = hasSheet && <CardSheets card={card} line={line} onClose={closeSheet} />;

  if (card.isNewRecommendationCard)
    return (
      <View>
        <Pressable {...area} style={styles.recommendation}>
          <RecommendationCard
            {...shown}
            {...presses}
            isAdsCarousel={card.isAdsCarousel}
            isFromSearchStart={card.isFromSearchStart}
          />
        </Pressable>
        {sheets}
      </View>
    );

  const overlay = isDisable && !product.isAdditionalProductInfoLoading && (
    <ProductStatus productStatus={isDisabled ? status : 'outOfStock'} />
  );
  const gutters = layout === ProductListLayout.PRODUCT && getGridGutters(index);
  return (
    <View style={[getCardZizStyles(layout, isFullWidth), gutters, card.containerStyle]}>
      <PressableCustom {...area} style={ProductCardZizStylesMapping[layout].container}>
        <ProductCardRevamp
          layout={layout}
          header={
            <ProductCardImageSection
              layout={layout}
              productsImages={product.imageUrls}
              outOfStockComponent={overlay}
            />
          }
          content={<ProductCardInfoSection layout={layout} {...shown} />}
          footer={<ProductCardPriceSectionZiz layout={layout} {...shown} {...presses} />}
        />
      </PressableCustom>
      {sheets}
    </View>
  );
}

const styles = StyleSheet.create({
  recommendation: {
    width: RECOMMENDATIONS_CARD_WIDTH,
    marginTop: spaces.tds_global_space_4,
    marginBottom: spaces.tds_global_space_8,
    marginRight: spaces.tds_global_space_12,
  },
});
