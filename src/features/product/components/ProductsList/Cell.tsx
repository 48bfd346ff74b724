import { use } from 'react';
import { StyleSheet } from 'react-native';
import { SubCategoryTabsLayoutContext } from '@/features/catalogue/SubCategoryTabsLayoutContext';
import { SEARCH_RESULT_HEADER_HEIGHT } from '@/features/search/constants';
import { ProductListLayout } from '../../types';
import { useListedBasketLine } from '../cards/basketLines';
import { ProductCardZiz } from '../cards/ProductCard';
import type { ProductCardProps, TriggerType } from '../cards/types';
import { ProductSearchListItem } from '../searchRow/ProductSearchListItem';
import type { CellProps } from './types';

type Props = CellProps & Pick<ProductCardProps, 'product' | 'index' | 'isOutOfStock'>;

export function Cell({ onProductPress, layout = ProductListLayout.PRODUCT, ...card }: Props) {
  const { product, index: position } = card;
  const isRow = layout === ProductListLayout.SEARCH;
  const isUnderCount = use(SubCategoryTabsLayoutContext) && position < 2;
  const basketItem = useListedBasketLine(product, isRow);
  const onPress = (triggerType: TriggerType) => onProductPress?.({ product, position, triggerType });
  const item = { ...card, layout, basketItem, onPress };

  if (isRow) return <ProductSearchListItem {...item} />;
  return <ProductCardZiz {...item} containerStyle={isUnderCount ? styles.underCount : undefined} />;
}

const styles = StyleSheet.create({ underCount: { marginTop: SEARCH_RESULT_HEADER_HEIGHT } });
