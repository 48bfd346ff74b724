import { lazyPart } from '@/core/lazyPart';
import { type RootState, useAppSelector } from '@/core/storeHooks';

const LoyaltySheets = lazyPart(
  async () => (await import('@/features/loyalty/promotions/basket/hosts')).LoyaltySheets,
);

const selectIsWanted = ({ loyalty: { data, complexPromotion } }: RootState) =>
  data.estimatedPointsBottomSheetMFE.visible ||
  data.promotionDetailsBottomSheetMFE.visible ||
  data.isHowToGetEcodeModalVisible ||
  complexPromotion.showModal;

/** The sheets that the basket's web page can open. Their code loads when the first sheet opens. */
export function LoyaltySheetsHost() {
  const isWanted = useAppSelector(selectIsWanted);
  return isWanted ? <LoyaltySheets /> : null;
}
