import { getRemoteValue } from '@/configuration/remoteConfig';
import { APP_TC_UPDATED_DATE } from '@/configuration/remoteConfigKeys';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { getTermsAndConditionsDetailsAction, getUserAgreementsAction } from '@/features/privacy/actions';
import { selectUpdatedDate } from '@/features/privacy/selectors';
import { shouldTriggerApi } from '@/localisation/dates';
import { useLanguage } from '@/localisation/locale';
import { currentLanguage } from '@/localisation/translator';

const selectAreConsentsStale = (state: RootState) =>
  Boolean(selectAccountAccessToken(state)) &&
  shouldTriggerApi(selectUpdatedDate(state), getRemoteValue(APP_TC_UPDATED_DATE).asString());

export function useConsentRefresh() {
  const isStale = useAppSelector(selectAreConsentsStale);
  const language = useLanguage();
  // biome-ignore lint/plugin: how old they may grow is settled above
  useDispatchWhen(isStale, () => getTermsAndConditionsDetailsAction(currentLanguage()), [language]);
  // biome-ignore lint/plugin: as above
  useDispatchWhen(isStale, () => getUserAgreementsAction({}), [language]);
}
