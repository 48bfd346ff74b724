import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { ownValue } from '@/core/ownValue';
import type { RootState } from '@/core/storeHooks';
import { BottomSheet } from '@/design/components/BottomSheet';
import { showText } from '@/design/flashMessage/outcomeMessages';
import type { ImageKey } from '@/design/images/imageAssets';
import { spaces } from '@/design/tokens/spaces';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { dropTicksAction } from '@/features/privacy/actions';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TrackEventType } from '@/tracking/events';
import { CAMPAIGN_SIGN_UP_MODAL_CONTENT_NAME } from '../../constants';
import type { CampaignRegistration } from '../../types';
import { PROGRAMMES } from '../programmes';
import { type SignUpInfo, signUpInfoOf } from '../signUpDetails';
import { CampaignSignUpContent } from './CampaignSignUpContent';
import { CampaignSignUpContentV2 } from './CampaignSignUpContentV2';
import { CampaignSignUpPrivacySettings } from './CampaignSignUpPrivacySettings';
import { UserVerificationModalContent } from './UserVerificationModalContent';

const { CAMPAIGN_SIGN_UP_DETAILS, QVL_VERIFICATION, PDPA_TERMS_AND_CONDITION } =
  CAMPAIGN_SIGN_UP_MODAL_CONTENT_NAME;

type Opener = {
  isVisible: boolean;
  onClose: () => void;
  /** Called after the last step. `onClose` is called first. */
  onConfirm: () => void;
};

type Props = Opener & {
  campaignName: string;
  signUpInfo: SignUpInfo;
  confirmButtonTitle: string;
  renderDetails: (onConfirm: () => void) => ReactNode;
};

/**
 * A sheet with three steps: details, identity check and terms. If the customer opens a page from the last step, the sheet is
 * hidden until they return.
 */
function SignUpSheet({ isVisible, onClose, onConfirm, campaignName, renderDetails, ...terms }: Props) {
  const { dispatch, getState } = useStore<RootState>();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [step, setStep] = useState<CAMPAIGN_SIGN_UP_MODAL_CONTENT_NAME>(CAMPAIGN_SIGN_UP_DETAILS);
  const [isAccepted, setAccepted] = useState(false);
  const events = AnalyticsEvents.Loyalty;
  const report = (event: string) =>
    dispatch(trackSDKEventAction(event, { eventType: TrackEventType.CLICK, campaignName }));

  const onUnmount = useEffectEvent(() => {
    if (!isVisible) return;
    dispatch(dropTicksAction());
    // Shows a message if the sheet was unmounted because its campaign has ended, but not if the customer has left the screen or
    // logged out.
    if (navigation.isFocused() && selectAccountAccessToken(getState()))
      showText('info', 'loyalty.signUpCampaign.isOver');
  });
  useEffect(() => () => void onUnmount(), []);

  function startAfresh() {
    setStep(CAMPAIGN_SIGN_UP_DETAILS);
    setAccepted(false);
    dispatch(dropTicksAction());
  }

  function dismiss() {
    onClose();
    startAfresh();
  }

  function passDetails() {
    report(events.CAMPAIGN_SIGN_UP_DETAILS_CONFIRMED);
    setStep(QVL_VERIFICATION);
  }

  function passIdentity() {
    report(events.QVL_VERIFICATION_CONFIRMED);
    setStep(PDPA_TERMS_AND_CONDITION);
  }

  function passTerms() {
    report(events.CAMPAIGN_SIGN_UP_TERMS_AND_CONDITIONS_ACCEPTED);
    onClose();
    onConfirm();
  }

  return (
    <BottomSheet
      visible={isVisible && isFocused}
      showCloseIcon
      closeIconAccessibilityId="campaign_sign_up_close"
      dragFromTopOnly
      onDismiss={dismiss}
      onClose={isVisible ? undefined : startAfresh}
      containerStyle={step !== QVL_VERIFICATION && styles.tall}
      contentStyle={[styles.content, step !== QVL_VERIFICATION && styles.fills]}
    >
      {step === CAMPAIGN_SIGN_UP_DETAILS && renderDetails(passDetails)}
      {step === QVL_VERIFICATION && (
        <UserVerificationModalContent
          campaignName={campaignName}
          onConfirm={passIdentity}
          onClose={onClose}
        />
      )}
      {step === PDPA_TERMS_AND_CONDITION && (
        <CampaignSignUpPrivacySettings
          {...terms}
          isAccepted={isAccepted}
          onAccept={setAccepted}
          onConfirm={passTerms}
        />
      )}
    </BottomSheet>
  );
}

const getFooterButtonText = (campaignName: string) =>
  ownValue(PROGRAMMES, campaignName)?.button ?? 'loyalty.signUpCampaign.joinProgram';

/** The sign-up for a campaign whose texts are part of the app. */
export function CampaignSignUpModalV2({
  modalBannerImg,
  signUpInfo,
  ...opener
}: Opener & { modalBannerImg: ImageKey; signUpInfo: SignUpInfo }) {
  const { t } = useTranslation();
  const shared = { signUpInfo, confirmButtonTitle: t(getFooterButtonText(signUpInfo.campaignName)) };
  return (
    <SignUpSheet
      {...opener}
      {...shared}
      campaignName={signUpInfo.campaignName}
      renderDetails={(onConfirm) => (
        <CampaignSignUpContent {...shared} modalBannerImg={modalBannerImg} onConfirm={onConfirm} />
      )}
    />
  );
}

/** The sign-up for a campaign whose texts come from the service. */
export const CampaignSignUpModalV3 = ({
  campaignDetails,
  ...opener
}: Opener & { campaignDetails: CampaignRegistration }) => (
  <SignUpSheet
    {...opener}
    campaignName={campaignDetails.campaignCode}
    signUpInfo={signUpInfoOf(campaignDetails.campaignCode)}
    confirmButtonTitle={campaignDetails.rejoinText}
    renderDetails={(onConfirm) => (
      <CampaignSignUpContentV2 campaignDetails={campaignDetails} onConfirm={onConfirm} />
    )}
  />
);

const styles = StyleSheet.create({
  tall: { height: '100%' },
  // Leaves space at the top for the close icon.
  content: { padding: 0, paddingTop: spaces.tds_global_space_36 },
  fills: { flexGrow: 1 },
});
