import { type ReactElement, type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { useListedBasketLine } from '@/features/product/components/cards/basketLines';
import { ProductCardZiz } from '@/features/product/components/cards/ProductCardZiz';
import type { CardProduct, ProductCardProps } from '@/features/product/components/cards/types';
import { ChevronRightSmIcon } from '@/icons';

type TitleProps = { title?: string; icon?: ReactNode; onSeeAll?: () => void; style?: StyleProp<ViewStyle> };

export function CarouselTitleRow({ title, icon, onSeeAll, style }: TitleProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.titleRow, style]}>
      {icon}
      <Text role="heading" {...accessibility('promotion_list_title')} numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {onSeeAll && (
        <Pressable
          role="button"
          hitSlop={spaces.tds_global_space_12}
          style={styles.button}
          onPress={onSeeAll}
        >
          <Text style={styles.seeAll}>{t('promotions.button.seeAll')}</Text>
          <ChevronRightSmIcon size={12} />
        </Pressable>
      )}
    </View>
  );
}

export const ListedCard = (card: ProductCardProps) => (
  <ProductCardZiz {...card} basketItem={useListedBasketLine(card.product)} />
);

type RowProps = {
  products: readonly CardProduct[];
  renderCard: (product: CardProduct, index: number) => ReactElement;
  /** Between two cards, besides their own margins. */
  gap?: number;
  footer?: ReactElement;
  onScrollBeginDrag?: () => void;
  testID?: string;
};

const keyOf = ({ id, sku }: CardProduct, index: number) => `${id}-${sku}-${index}`;

/** The sideways list of every product carousel. It draws the cards in view and, once moved, a screen to each side. */
export function CardRow({ products, renderCard, gap, footer, ...list }: RowProps) {
  const [wasMoved, setMoved] = useState(false);
  return (
    <FlatList
      {...list}
      horizontal
      data={products}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => renderCard(item, index)}
      ListFooterComponent={footer}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={wasMoved ? 3 : 1}
      onScroll={() => setMoved(true)}
      showsHorizontalScrollIndicator={false}
      alwaysBounceVertical={false}
      automaticallyAdjustContentInsets={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.cards, { gap }]}
    />
  );
}

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  title: { ...fonts.style.tds_ui_font_body_semi, flex: 1 },
  button: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_4 },
  seeAll: { ...fonts.style.tds_ui_font_footnote_semi, lineHeight: 20 },
  cards: { paddingHorizontal: spaces.tds_global_space_16 },
});
