import { getRemoteValue } from '@/configuration/remoteConfig';
import { APP_TC_UPDATED_DATE } from '@/configuration/remoteConfigKeys';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { getTermsAndConditionsDetailsAction, getUserAgreementsAction } from '@/features/privacy/actions';
import { selectUpdatedDate } from '@/features/privacy/selectors';
import { shouldTriggerApi } from '@/localisation/dates';
import { useLanguage } from '@/localisation/locale';

const selectAreConsentsStale = (state: RootState) =>
  Boolean(selectAccountAccessToken(state)) &&
  shouldTriggerApi(selectUpdatedDate(state), getRemoteValue(APP_TC_UPDATED_DATE).asString());

export function useConsentRefresh() {
  const isStale = useAppSelector(selectAreConsentsStale);
  const language = useLanguage();
  useDispatchWhen(isStale, () => getTermsAndConditionsDetailsAction(language), [language]);
  useDispatchWhen(isStale, () => getUserAgreementsAction({}), [language]);
}
