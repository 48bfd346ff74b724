import { call, put } from 'typed-redux-saga';
import { userServiceClient } from '@/clients/registry';
import { createTurns, UNTIL_ANSWERED } from '@/core/turns';
import { onLatest } from '@/core/watchers';
import { UPDATE_USER_DETAILS } from '@/features/account/documents';
import { setLoadingAction } from '@/features/app/actions';
import { updateCustomerLanguagePreferenceAction } from '@/features/auth/actions';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SourceEvents, StatusEventType } from '@/tracking/events';

const changes = createTurns(UNTIL_ANSWERED);

const saveLocale = (locale: string) =>
  changes.inTurn(() =>
    call(() => userServiceClient.mutate({ mutation: UPDATE_USER_DETAILS, variables: { locale } })),
  );

const outcomeEvent = (outcome: { status: string; locale?: string }) =>
  trackSDKEventAction(AnalyticsEvents.Onboarding.LANGUAGE_PREFERENCE_UPDATE, {
    ...outcome,
    sourceEvent: SourceEvents.AccountPageMenu,
  });

export function* updateLanguagePreferenceSaga({
  payload,
}: ReturnType<typeof updateCustomerLanguagePreferenceAction>) {
  const locale = payload.userSelectedLanguage;
  try {
    yield* put(setLoadingAction(true));
    yield* saveLocale(locale);
    yield* put(outcomeEvent({ status: StatusEventType.SUCCESS, locale }));
  } catch {
    yield* put(outcomeEvent({ status: StatusEventType.FAILED }));
  } finally {
    yield* put(setLoadingAction(false));
  }
}

export const updateLanguagePreferenceSagas = [
  onLatest(updateCustomerLanguagePreferenceAction, updateLanguagePreferenceSaga),
];
