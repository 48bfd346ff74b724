import { memo, type ReactElement, type ReactNode, startTransition, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { accessibility } from '@/design/accessibility';
import { FittedLine } from '@/design/atoms/FittedLine';
import { Text } from '@/design/atoms/Text';
import { Rows } from '@/design/lists/Rows';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { useListedBasketLine } from '@/features/product/components/cards/basketLines';
import { ProductCardZiz } from '@/features/product/components/cards/ProductCard';
import type { CardProduct, ProductCardProps } from '@/features/product/components/cards/types';
import { ChevronRightSmIcon } from '@/icons';

const INSET = spaces.tds_global_space_16;

type TitleProps = { title?: string; icon?: ReactNode; onSeeAll?: () => void; style?: StyleProp<ViewStyle> };

export function CarouselTitleRow({ title, icon, onSeeAll, style }: TitleProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.titleRow, style]}>
      {icon}
      <FittedLine role="heading" {...accessibility('promotion_list_title')} style={styles.title}>
        {title}
      </FittedLine>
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

export const productKeyOf = ({ id, sku }: CardProduct, index: number) => `${id}-${sku}-${index}`;

type RenderCard<Item> = (item: Item, index: number) => ReactElement;

type RowProps<Item> = {
  items: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  renderCard: RenderCard<Item>;
  cardWidth: number;
  /** The space between two cards, in addition to their own margins. */
  gap?: number;
  footer?: ReactNode;
  onScrollBeginDrag?: () => void;
};

/** `memo` prevents a new render of the existing cards when more cards are added. */
const Place = memo(function Place(props: { item: unknown; index: number; renderCard: RenderCard<unknown> }) {
  return props.renderCard(props.item, props.index);
}) as <Item>(props: { item: Item; index: number; renderCard: RenderCard<Item> }) => ReactElement;

/**
 * The horizontal list of every carousel. It renders the visible cards first, and more cards when the customer scrolls. A
 * `FlatList` would wrap and measure each card, although most of these lists are never scrolled.
 */
export function CardRow<Item>({ items, keyOf, renderCard, cardWidth, gap, footer, ...row }: RowProps<Item>) {
  const screenful = Math.ceil((SCREEN_WIDTH - INSET) / (cardWidth + spaces.tds_global_space_8));
  const [count, setCount] = useState(screenful);

  function drawAhead({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const ahead = contentSize.width - contentOffset.x - layoutMeasurement.width;
    if (ahead < 1.5 * layoutMeasurement.width) startTransition(() => setCount(count + screenful));
  }

  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      onScroll={count < items.length ? drawAhead : undefined}
      onScrollBeginDrag={row.onScrollBeginDrag}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      alwaysBounceVertical={false}
      automaticallyAdjustContentInsets={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.cards, { gap }]}
    >
      <Rows of={items.slice(0, count)} keyOf={keyOf}>
        {(item, index) => <Place {...{ item, index, renderCard }} />}
      </Rows>
      {footer && <View>{footer}</View>}
    </ScrollView>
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
  cards: { paddingHorizontal: INSET },
});
