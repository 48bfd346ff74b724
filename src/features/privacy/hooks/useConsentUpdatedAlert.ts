/*
 * Shows a success message when the store reports updated consents, then clears that flag so that a
 * later update can show the message again.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { showSuccess } from '@/design/flashMessage/outcomeMessages';
import { setConsentUpdatedAlertAction } from '../actions';
import { selectPrivacyUpdateStatus } from '../selectors';

export function useConsentUpdatedAlert() {
  const dispatch = useDispatch();
  const isUpdated = useAppSelector(selectPrivacyUpdateStatus);

  useEffect(() => {
    // Clearing the flag runs the effect once more, and that run ends here.
    if (!isUpdated) return;
    showSuccess('privacy.privacySavedMessage');
    dispatch(setConsentUpdatedAlertAction(false));
  }, [dispatch, isUpdated]);
}
