import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { useIsMounted } from '@/core/useIsMounted';
import type { TextKey } from '@/localisation/textKey';
import { translator } from '@/localisation/translator';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { CertificateType } from '@/tracking/events';
import {
  getUserVerificationListAction,
  setUserVerificationLoadingAction,
  setUserVerifyResponseMessageAction,
} from '../../actions';
import { selectVerification } from '../../selectors';
import { useDefaultCardNumber } from '../../useDefaultCardNumber';
import { verifyUserCertificateID } from '../api';

const DIGITS = 4;

/**
 * Checks whether the customer is the owner of the default card. The customer types the last digits of an identity number, and
 * the service checks them.
 */
export function useIdentityCheck(campaignName: string, onConfirm: () => void) {
  const dispatch = useDispatch();
  const isMounted = useIsMounted();
  const cardNumber = useDefaultCardNumber();
  const certificates = useAppSelector(selectVerification).certificationData?.certificates ?? [];
  const [pickedType, setPickedType] = useState('');
  const [last4DigitsID, setDigits] = useState('');

  // biome-ignore lint/plugin: a reload would change the form while the customer fills it in
  useDispatchWhen(true, () => getUserVerificationListAction({ campaignName, cardNumber }), [
    campaignName,
    cardNumber,
  ]);

  const usable = certificates.filter(({ valid }) => valid);
  const chosenType = pickedType || usable[0]?.certificateTypeID || CertificateType.TAX_ID;
  const chosen = certificates.find(({ certificateTypeID }) => certificateTypeID === chosenType);
  const say = (key?: TextKey) => dispatch(setUserVerifyResponseMessageAction(key ? translator.t(key) : ''));
  const report = (event: string) =>
    dispatch(trackSDKEventAction(event, { tovakCard: cardNumber, certificateType: chosenType }));

  function pickType(certificateType: string) {
    setPickedType(certificateType);
    setDigits('');
  }

  function typeDigits(text: string) {
    say();
    if (text.length <= DIGITS && /^\d*$/.test(text)) setDigits(text);
  }

  async function onSubmit() {
    if (last4DigitsID.length < DIGITS) return void say('loyalty.signUpCampaign.verification.errors.invalid');
    if (!chosen) return;
    const { certificateTypeID, checksum, maskedID } = chosen;
    say();
    dispatch(setUserVerificationLoadingAction(true));
    report(AnalyticsEvents.Loyalty.USER_VALIDATION_START);
    const objection = await verifyUserCertificateID({
      data: { cardNumber, campaignName, certificateTypeID, last4DigitsID, checksum, maskedID },
    }).then(
      (answer) => (answer?.status ? undefined : ('invalid' as const)),
      () => 'failed' as const,
    );
    report(
      objection
        ? AnalyticsEvents.Loyalty.USER_VALIDATION_FAILED
        : AnalyticsEvents.Loyalty.USER_VALIDATION_SUCCESS,
    );
    // Does nothing if the customer has closed the form. The loading state is reset when the form opens again.
    if (!isMounted()) return;
    dispatch(setUserVerificationLoadingAction(false));
    if (objection) say(`loyalty.signUpCampaign.verification.errors.${objection}`);
    else onConfirm();
  }

  return { cardNumber, usable, chosenType, chosen, last4DigitsID, pickType, typeDigits, onSubmit };
}
