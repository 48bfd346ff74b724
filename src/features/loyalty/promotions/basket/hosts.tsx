// The sheets that the basket's web page can open. The web page opens a sheet by changing the loyalty state in the Redux store.
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import {
  setEstimatedPointsBottomSheetMFE,
  setIsHowToGetEcodeModalVisible,
  setPromotionDetailsBottomSheetMFE,
} from '../../actions';
import { ComplexPromotionBottomSheet } from './ComplexPromotionBottomSheet';
import { EstimatedPointsInfoBottomSheet } from './EstimatedPointsInfoBottomSheet';
import { LoyaltyQorPointTutorial } from './LoyaltyQorPointTutorial';
import { QorPointsPromotionDetailBottomSheet } from './QorPointsPromotionDetailBottomSheet';

export function EstimatedPointsBottomSheetMFE() {
  const dispatch = useDispatch();
  const { visible, estimatedPoints } = useAppSelector(
    ({ loyalty }) => loyalty.data.estimatedPointsBottomSheetMFE,
  );
  const close = () => dispatch(setEstimatedPointsBottomSheetMFE({ visible: false, estimatedPoints: [] }));
  return (
    visible && (
      <EstimatedPointsInfoBottomSheet visible estimatedPointsDetails={estimatedPoints} onClose={close} />
    )
  );
}

export function QorPointsPromotionDetailBottomSheetMFE() {
  const dispatch = useDispatch();
  const { visible, promotion } = useAppSelector(({ loyalty }) => loyalty.data.promotionDetailsBottomSheetMFE);
  const close = () => dispatch(setPromotionDetailsBottomSheetMFE({ visible: false, promotion: {} }));
  return (
    visible &&
    promotion && <QorPointsPromotionDetailBottomSheet visible promotion={promotion} onClose={close} />
  );
}

function LoyaltyQorPointTutorialMFE() {
  const dispatch = useDispatch();
  const visible = useAppSelector(({ loyalty }) => loyalty.data.isHowToGetEcodeModalVisible);
  return (
    visible && (
      <LoyaltyQorPointTutorial visible onClose={() => dispatch(setIsHowToGetEcodeModalVisible(false))} />
    )
  );
}

export const LoyaltySheets = () => (
  <>
    <EstimatedPointsBottomSheetMFE />
    <QorPointsPromotionDetailBottomSheetMFE />
    <LoyaltyQorPointTutorialMFE />
    <ComplexPromotionBottomSheet />
  </>
);
