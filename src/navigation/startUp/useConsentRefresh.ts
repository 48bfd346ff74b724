import { getRemoteValue } from '@/configuration/remoteConfig';
import { APP_TC_UPDATED_DATE } from '@/configuration/remoteConfigKeys';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { useLoadWhen } from '@/core/useLoadWhen';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { getTermsAndConditionsDetailsAction, getUserAgreementsAction } from '@/features/privacy/actions';
import { selectUpdatedDate } from '@/features/privacy/selectors';
import { shouldTriggerApi } from '@/localisation/dates';
import { currentLanguage } from '@/localisation/translator';

const selectAreConsentsStale = (state: RootState) =>
  Boolean(selectAccountAccessToken(state)) &&
  shouldTriggerApi(selectUpdatedDate(state), getRemoteValue(APP_TC_UPDATED_DATE).asString());

export function useConsentRefresh() {
  const isStale = useAppSelector(selectAreConsentsStale);
  useLoadWhen(isStale, () => getTermsAndConditionsDetailsAction(currentLanguage()));
  useLoadWhen(isStale, () => getUserAgreementsAction({}));
}
