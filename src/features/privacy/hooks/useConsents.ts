/*
 * Chooses one of two lists of consents by a feature flag and the wanted flow, and returns it with
 * the standing of its load.
 */
import { APP_ENABLE_FUNDOVA_CONSENT } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { selectRecord } from '@/core/records';
import { useAppSelector } from '@/core/storeHooks';
import { selectShownConsents } from '../selectors';
import { ConsentFlow } from '../types';

/** Returns the consents that the screen displays: the shop's consents or the pay-later consents. */
export function useConsents(wanted?: string) {
  // The hook stands left of `&&` so that it runs on every render.
  const isPayLater = useFeatureToggle(APP_ENABLE_FUNDOVA_CONSENT) && wanted === ConsentFlow.FUNDOVA;
  const flow = isPayLater ? ConsentFlow.FUNDOVA : undefined;
  const consents = useAppSelector((state) => selectShownConsents(state, flow));
  // The key must equal the one in `getUserAgreementsSaga`.
  const standing = useAppSelector(selectRecord(`consents ${flow ?? ''}`));
  return { flow, consents, standing };
}
