import { useTranslation } from 'react-i18next';
import { LOYALTY_COMPLEX_PROMOTION_PRIORITY } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import {
  type CollectionContract,
  type CollectionPromotion,
  CollectionType,
  type ProductContract,
} from '@/features/product/types';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { getComplexPromotionBySku } from '../../selectors';
import type { ComplexPromotion } from '../../types';
import { openComplexPromotion } from '../openComplexPromotion';
import { hasProductList, promotionTitle } from '../wording';

export type DisplayPromotion = {
  type?: string;
  subType?: string;
  title?: string;
  titleAlt?: string;
  startDate?: string | null;
  endDate?: string | null;
  promotion?: CollectionPromotion | null;
  onPress?: () => void;
};

/**
 * Returns a product's points promotions and complex promotions as one list. `displayRibbon` is true if the product's other
 * promotions are displayed too.
 */
export function useMergeComplexPromotion(
  product: ProductContract,
  onPressPoints?: (collection: CollectionContract) => void,
  leave?: (step: () => void) => void,
) {
  const collections = product.collections ?? [];
  const { t } = useTranslation();
  const isThai = useLanguage() === LOCALE.TH;
  const complexComeFirst = useFeatureToggle(LOYALTY_COMPLEX_PROMOTION_PRIORITY);
  const records = useAppSelector((state) => getComplexPromotionBySku(state, product.tovakId || product.sku));

  function describePoints(collection: CollectionContract): DisplayPromotion {
    const { type, startDate, endDate, promotion } = collection;
    const title = promotionTitle(t, promotion);
    const onPress = onPressPoints && hasProductList(promotion) ? () => onPressPoints(collection) : undefined;
    return { type, startDate, endDate, promotion, title, titleAlt: title, onPress };
  }

  function describeComplex(record: ComplexPromotion): DisplayPromotion {
    const { type, subType, title, startDate, endDate } = record;
    return {
      type,
      subType,
      title,
      startDate,
      endDate,
      onPress: () => openComplexPromotion(record, product, leave),
    };
  }

  const complex = records.map(describeComplex);
  const points = collections
    .filter(({ type }) => type === CollectionType.QORPOINT_PROMOTION)
    .map(describePoints);
  const plain = collections.filter(({ type }) => type === CollectionType.PROMOTION);

  const isAboutPoints = plain.some(({ title, titleAlt }) =>
    (isThai ? titleAlt : title)?.toLowerCase().includes('point'),
  );
  // Whether the product's other promotions (`plain`) are displayed. If one of their titles contains "point", they are hidden
  // when the product has points promotions. If no title does, they are hidden when it has complex promotions.
  const displayRibbon = plain.length === 0 || (isAboutPoints ? points : complex).length === 0;

  return {
    displayRibbon,
    displayPromotions: complexComeFirst ? [...complex, ...points] : [...points, ...complex],
    manualPromotionCount: displayRibbon ? plain.length : 0,
  };
}
