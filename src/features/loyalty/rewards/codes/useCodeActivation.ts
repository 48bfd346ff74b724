import { useDispatch, useStore } from 'react-redux';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { openSupportPhoneAction } from '@/features/app/actions';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { StatusEventType, TrackEventType } from '@/tracking/events';
import { activateWelcomeCampingKitAction, setShowWelcomeCampaignBannerAction } from '../../actions';
import { ActivateWelcomeCampaignResponseType } from '../../loyaltyEnums';
import { useDefaultCardNumber } from '../../useDefaultCardNumber';
import { selectCodeActivation, selectRequest } from '../selectors';

const { ACTIVATE, SUCCESS } = ActivateWelcomeCampaignResponseType;

/**
 * Returns the state of the last code that was sent from this form. `isBusy` is true while a code from any form is being
 * activated.
 */
function useAttempt(form: string) {
  const { sentFrom, code, responseMessage, ...stored } = useAppSelector(selectCodeActivation);
  const isBusy = useAppSelector(selectRequest('code')) === 'loading';
  const isOwn = sentFrom === form;
  const state = isOwn ? stored.isShowWelcomeCampaignBanner : ACTIVATE;
  const isRefused = state !== SUCCESS && state !== ACTIVATE;
  return {
    isBusy,
    code,
    isAccepted: state === SUCCESS,
    isRefused,
    /** The initial text of the code field: the last code, if it was refused or is still being activated. */
    openCode: isRefused || (isOwn && isBusy) ? code : '',
    state,
    responseMessage,
  };
}

/** Returns the state and the handlers of a form for reward codes. Analytics events contain `sourceEvent` and `pageName`. */
export function useCodeActivation(sourceEvent: string, pageName?: string) {
  const dispatch = useDispatch();
  const tovakCard = useDefaultCardNumber();
  const store = useStore<RootState>();
  const form = pageName || sourceEvent;
  const attempt = useAttempt(form);
  const Events = AnalyticsEvents.CampaignAndEngagement;
  const source = { sourceEvent, ...(pageName && { pageName }) };
  const click = { eventType: TrackEventType.CLICK, tovakCard, ...source };

  return {
    attempt,
    /** Clears the result of the last code if this form has sent the code. */
    triggerInitialCall() {
      if (selectCodeActivation(store.getState()).sentFrom === form)
        dispatch(setShowWelcomeCampaignBannerAction(ACTIVATE));
    },
    handleActivateButtonPress(code: string) {
      dispatch(
        trackSDKEventAction(Events.REWARDS_CENTER_ACTIVATE, { ...click, status: StatusEventType.ACTIVATE }),
      );
      dispatch(activateWelcomeCampingKitAction({ code, ...source }));
    },
    onHelpPress() {
      dispatch(trackSDKEventAction(Events.REWARDS_CENTER_HELP, click));
      dispatch(openSupportPhoneAction());
    },
  };
}

export type CodeActions = ReturnType<typeof useCodeActivation>;
