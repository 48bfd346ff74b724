import {
  setEstimatedPointsBottomSheetMFE,
  setIsHowToGetEcodeModalVisible,
  setPromotionDetailsBottomSheetMFE,
  showComplexPromotionModalAction,
} from '@/features/loyalty/actions';
import { showEcodeActivationSuccessToast } from '@/features/loyalty/rewards/codes/activationToast';
import type { ComplexPromotion } from '@/features/loyalty/types';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import { fieldsOf, textOf } from '@/features/webView/messages';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TrackEventType } from '@/tracking/events';
import type { EstimatedPointsDetail } from '../types';
import { TBasketEventMessage as Message } from './protocol';
import type { Arrival, Handlers } from './types';

const Events = AnalyticsEvents.CampaignAndEngagement;

const recordsOf = <Item>(list: unknown) => (Array.isArray(list) ? list.map(fieldsOf) : []) as Item[];

function trackClick(event: string, { dispatch, state }: Arrival, own?: object) {
  dispatch(
    trackSDKEventAction(event, {
      sourceEvent: Routes.BasketQorPointsPromotions,
      pageName: Routes.Basket,
      eventType: TrackEventType.CLICK,
      tovakCard: selectDefaultTovakMemberCard(state)?.cardNumber ?? '',
      ...own,
    }),
  );
}

export const loyaltyMessages: Handlers = {
  [Message.GO_TO_QOR_POINTS_PROMOTIONS_PAGE](_, arrival) {
    trackClick(Events.SEE_MORE_PROMOTIONS_SUGGESTION, arrival, {
      sourceEvent: Events.BASKET_SUGGESTION_CARD,
    });
    navigate(Routes.Loyalty, { screen: Routes.BasketQorPointsPromotions });
  },
  [Message.SHOW_QOR_POINTS_ESTIMATIONS_MODAL]({ estimatedPointsDetails }, { dispatch }) {
    const estimatedPoints = recordsOf<EstimatedPointsDetail>(estimatedPointsDetails);
    dispatch(setEstimatedPointsBottomSheetMFE({ visible: true, estimatedPoints }));
  },
  [Message.SHOW_QOR_POINTS_PROMOTION_DETAILS_MODAL](message, arrival) {
    const promotion = fieldsOf(message.promotion);
    trackClick(Events.SEE_PROMOTION_SUGGESTION_DETAIL, arrival, {
      campaignNameTh: textOf(promotion.campaignNameTh),
      campaignNameEn: textOf(promotion.campaignName),
    });
    arrival.dispatch(setPromotionDetailsBottomSheetMFE({ visible: true, promotion }));
  },
  [Message.SHOW_HOW_TO_GET_ECODE_MODAL](_, arrival) {
    trackClick(Events.QORPOINT_TUTORIAL_OPEN, arrival);
    arrival.dispatch(setIsHowToGetEcodeModalVisible(true));
  },
  [Message.SHOW_ECODE_ACTIVATION_SUCCESS_TOAST](_, { dispatch, state }) {
    showEcodeActivationSuccessToast(dispatch, selectDefaultTovakMemberCard(state)?.cardNumber);
  },
  [Message.SHOW_COMPLEX_PROMOTION_DETAILS_MODAL]({ kx9Promotions, minimumDate }, { dispatch }) {
    dispatch(
      showComplexPromotionModalAction({
        kx9Promotions: recordsOf<ComplexPromotion>(kx9Promotions),
        minimumDate: typeof minimumDate === 'number' ? minimumDate : undefined,
      }),
    );
  },
};
