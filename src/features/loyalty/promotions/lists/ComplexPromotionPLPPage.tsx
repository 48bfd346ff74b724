import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { LOYALTY_COMPLEX_PROMOTION_SHOW_GENERIC_DISCOUNT } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { formatPrice, formatPriceWithoutDecimal } from '@/core/money';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { FlashList } from '@/design/lists/FlashList';
import { ListFooter } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { Bar, BasketListItemSkeletonLoader, LINE_BONES } from '@/features/basket/components/skeletons';
import { texts } from '@/features/basket/components/textStyles';
import { DiscountPrice } from '@/features/product/components/DiscountPrice';
import type { ProductContract } from '@/features/product/types';
import { useHandleBottomBarVisibility } from '@/navigation/hooks/screenHooks';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { LoyaltyScreen } from '../../components/LoyaltyScreen';
import type { ComplexPromotion } from '../../types';
import { Period } from '../components/Period';
import { PromotionRichText } from '../components/PromotionRichText';
import { KindTag, Tag } from '../components/tags';
import { useComplexPromotionProducts } from '../hooks/useComplexPromotionProducts';
import { getPromotionTagStyle } from '../wording';
import { PromotionPLPItem } from './PromotionPLPItem';
import { BasketFooter, END_THRESHOLD, RowLine, ViewedProduct } from './parts';

const PERCENTAGE_REWARD = 1;

/** Lists the products that are cheaper if the customer buys them together. */
export function ComplexPromotionPLPPage({
  route: { params },
}: ScreenProps<typeof Routes.ComplexPromotionPLP>) {
  const { t } = useTranslation();
  useHandleBottomBarVisibility({ hideBottomBar: true });
  return (
    <LoyaltyScreen title={t('loyalty.qorPointPromotions.complexPromotion.detail')}>
      {params?.promotion && <Products {...params} />}
    </LoyaltyScreen>
  );
}

function Products({ promotion, product }: { promotion: ComplexPromotion; product: ProductContract }) {
  const { t } = useTranslation();
  const { displayProduct, total, discount, loading, hasFailed, loadNextPage } = useComplexPromotionProducts(
    promotion,
    product,
  );
  const { tagString, desc } = getPromotionTagStyle(promotion.subType);
  const header = (
    <>
      <View style={[styles.block, sharedStyles.divider]}>
        <View style={styles.row}>
          <KindTag kind={promotion.subType} id={`${tagString}_id`} />
          <Period of={promotion} isComplex />
        </View>
        <Text style={[texts.body, texts.bold]}>{promotion.title}</Text>
      </View>
      <ViewedProduct product={product} showTotal />
      <Text style={[texts.mediumSemi, styles.block]}>{t(desc)}</Text>
    </>
  );

  return (
    <>
      <FlashList
        data={displayProduct}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => <PromotionPLPItem product={item} index={index} showTotal />}
        bones={LINE_BONES}
        ItemSeparatorComponent={RowLine}
        ListHeaderComponent={header}
        ListFooterComponent={
          loading ? (
            <BasketListItemSkeletonLoader />
          ) : (
            <ListFooter isLoading={false} hasFailed={hasFailed} onRetry={loadNextPage} />
          )
        }
        maintainVisibleContentPosition={{ disabled: true }}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        onEndReachedThreshold={END_THRESHOLD}
        onEndReached={hasFailed ? undefined : loadNextPage}
      />
      <BasketFooter>
        <PriceArea total={total} discount={discount} meta={promotion.meta} />
      </BasketFooter>
    </>
  );
}

function PriceArea({
  total,
  discount,
  meta,
}: {
  total: number;
  discount: number;
  meta: ComplexPromotion['meta'];
}) {
  const { t } = useTranslation();
  const isLoading = useAppSelector(({ app }) => app.basketLoading);
  const hidesSaving = useFeatureToggle(LOYALTY_COMPLEX_PROMOTION_SHOW_GENERIC_DISCOUNT);

  if (isLoading) return [0, 1].map((line) => <Bar key={line} width={140} height={16} marginVertical={2} />);
  if (discount <= 0)
    return (
      <Text style={[texts.body, texts.bold]}>
        {formatPrice(total)}
        <Text style={styles.sign}>฿</Text>
      </Text>
    );
  if (hidesSaving)
    return (
      <>
        <Text style={[texts.body, texts.bold, texts.red]}>
          {formatPrice(total)} <Text style={styles.sign}>฿</Text>
        </Text>
        <Note text={t('loyalty.qorPointPromotions.complexPromotion.enjoy').trimEnd()} />
      </>
    );

  const percent =
    meta?.rewardType === PERCENTAGE_REWARD
      ? meta.rewardValue
      : formatPriceWithoutDecimal((discount * 100) / total);
  return (
    <>
      <DiscountPrice
        displayPrice={total - discount}
        originPrice={total}
        small
        isHorizontal
        isDiscountPercentageVisible={false}
      />
      <View style={styles.row}>
        <Note
          text={t('loyalty.qorPointPromotions.complexPromotion.save', { discount: formatPrice(discount) })}
        />
        <Tag
          id="saving"
          label={`-${percent}%`}
          color={colors.tds_global_color_white}
          backgroundColor={colors.tds_global_color_red_90}
        />
      </View>
    </>
  );
}

const Note = ({ text }: { text: string }) => (
  <Text style={[texts.small, texts.bold, texts.shrinking]}>
    <PromotionRichText text={text} />
  </Text>
);

const styles = StyleSheet.create({
  block: {
    gap: spaces.tds_global_space_4,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_12,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spaces.tds_global_space_8 },
  sign: { fontSize: texts.small.fontSize },
});
