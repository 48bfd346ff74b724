import { useTranslation } from 'react-i18next';
import { CURRENCY_CODES } from '@/configuration/appConstants';
import { LOYALTY_COMPLEX_PROMOTION_PRIORITY } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { getCurrencySymbol } from '@/configuration/utilities/money';
import { useAppSelector } from '@/core/storeHooks';
import { PROMOTION_SUGGESTION_TARGET_UNIT } from '@/features/product/constants';
import {
  type CollectionContract,
  type CollectionPromotion,
  CollectionType,
  type ProductContract,
} from '@/features/product/types';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { getComplexPromotionBySku } from '../../selectors';

export type DisplayPromotion = {
  type?: string;
  subType?: string;
  title?: string;
  startDate?: string | null;
  endDate?: string | null;
  promotion?: CollectionPromotion | null;
};

/** A product's points promotions and complex promotions as one list, and whether its plain promotions show beside them. */
export function useMergeComplexPromotion(product: ProductContract) {
  const collections = product.collections ?? [];
  const { t } = useTranslation();
  const isThai = useLanguage() === LOCALE.TH;
  const complexComeFirst = useFeatureToggle(LOYALTY_COMPLEX_PROMOTION_PRIORITY);
  const complex: readonly DisplayPromotion[] = useAppSelector((state) =>
    getComplexPromotionBySku(state, product.tovakId || product.sku),
  );

  function describePoints({ type, startDate, endDate, promotion }: CollectionContract): DisplayPromotion {
    const { targetType, targetValue, rewardValue } = promotion?.conditionDetail ?? {};
    const units =
      targetType === PROMOTION_SUGGESTION_TARGET_UNIT
        ? t('product.label.units')
        : getCurrencySymbol(CURRENCY_CODES.THB);
    return {
      type,
      startDate,
      endDate,
      promotion,
      title: t('loyalty.pdpPromotion.promotionTitle', { targetValue, rewardValue, units }),
    };
  }

  const points = collections
    .filter(({ type }) => type === CollectionType.QORPOINT_PROMOTION)
    .map(describePoints);
  const plain = collections.filter(({ type }) => type === CollectionType.PROMOTION);

  // A plain promotion is hidden where a promotion of the list says the same.
  const isAboutPoints = plain.some(({ title, titleAlt }) =>
    (isThai ? titleAlt : title)?.toLowerCase().includes('point'),
  );
  const displayRibbon = plain.length === 0 || (isAboutPoints ? points : complex).length === 0;

  return {
    displayRibbon,
    displayPromotions: complexComeFirst ? [...complex, ...points] : [...points, ...complex],
    manualPromotionCount: displayRibbon ? plain.length : 0,
  };
}
