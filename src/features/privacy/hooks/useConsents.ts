import { APP_ENABLE_FUNDOVA_CONSENT } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectConsentsStanding, selectShownConsents } from '../selectors';
import { ConsentFlow } from '../types';

/** The consents that a visit is about: the shop's, or the pay-later programme's own. */
export function useConsents(wanted?: string) {
  const isPayLater = useFeatureToggle(APP_ENABLE_FUNDOVA_CONSENT) && wanted === ConsentFlow.FUNDOVA;
  const flow = isPayLater ? ConsentFlow.FUNDOVA : undefined;
  const consents = useAppSelector((state) => selectShownConsents(state, flow));
  const standing = useAppSelector((state) => selectConsentsStanding(state, flow));
  return { flow, consents, standing };
}
