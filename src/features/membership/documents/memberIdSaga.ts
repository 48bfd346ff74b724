import { CombinedGraphQLErrors } from '@apollo/client';
import { call, put, select } from 'typed-redux-saga';
import { isTokenRefused } from '@/clients/graphql/networkError';
import { SEND_AND_CHECK, SEND_ONCE } from '@/clients/graphql/sendOnce';
import { wordsOf } from '@/clients/graphql/words';
import { appSdkClient } from '@/clients/library/appSdkClient';
import { required } from '@/clients/library/request';
import { sendNew } from '@/clients/lostReply';
import { userServiceClient } from '@/clients/registry';
import { describeFailure } from '@/core/describeFailure';
import { ownValue } from '@/core/ownValue';
import { showSuccess } from '@/design/flashMessage/outcomeMessages';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { selectAccountData } from '@/features/account/selectors';
import { setLoadingAction } from '@/features/app/actions';
import { getCustomerMembershipCardAction } from '@/features/loyalty/actions';
import { translator } from '@/localisation/translator';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents, ERR_EVENT_METHODS } from '@/tracking/events';
import { trackError } from '@/tracking/trackError';
import { type createTMIDAccountInputAction, syncMembershipCardsAction } from '../actions';
import { getMemberShipCardSelector } from '../selectors';
import { DocumentTypeError, type MemberIdInput } from '../types';
import { TMID_GENERATE_ACCOUNT_CREATE, TMID_GENERATE_ACCOUNT_CREATE_V2 } from './documents';

const PERSONAL_FIELDS = ['documentNumber', 'name', 'surname', 'dob', 'mobile', 'address'];

const KNOWN_REFUSALS = {
  [DocumentTypeError.THIS_NATIONAL_ID_ALREADY_EXISTS]: 'TMIDGeneration.message.thisNationalIdAlreadyExists',
  [DocumentTypeError.THIS_PASSPORT_ALREADY_EXISTS]: 'TMIDGeneration.message.thisPassportAlreadyExists',
} as const;

/**
 * Returns the message to show. Only messages of the service itself are meant for customers, so all other errors get a general
 * message.
 */
function messageFor(failure: unknown) {
  const [words] =
    CombinedGraphQLErrors.is(failure) && !isTokenRefused(failure) ? failure.errors.map(wordsOf) : [];
  const known = ownValue(KNOWN_REFUSALS, words);
  return (known ? translator.t(known) : words) || translator.t('global.message.somethingWentWrong');
}

const creationEvent = (dict: Record<string, unknown>) =>
  trackEventAction({ name: AnalyticEvents.CREATE_TMID_GENERATE_ACCOUNT, dict });

async function generate(input: object) {
  const { data } = await userServiceClient.mutate({
    mutation: TMID_GENERATE_ACCOUNT_CREATE,
    variables: { generateMembershipCardInput: input },
    context: SEND_AND_CHECK,
  });
  return data?.generateMembershipCard;
}

async function generateV2(input: object, context: object) {
  const { data } = await userServiceClient.mutate({
    mutation: TMID_GENERATE_ACCOUNT_CREATE_V2,
    variables: { generateMembershipCardInput: input },
    context,
  });
  return data?.generateMembershipCardV2;
}

/** Creates a card. If the reply is lost, checks whether the card exists, because a second request would be refused. */
function* createCard(documentNumber: string | undefined, send: () => ReturnType<typeof generate>) {
  const held = yield* select(getMemberShipCardSelector);
  return yield* sendNew({
    kind: 'card',
    key: documentNumber,
    held,
    send,
    list: () => appSdkClient.shop.tovakUser.getMembershipCards(false),
    idOf: ({ id }) => id,
    replyOf: (card) => card,
  });
}

/** Accounts with a customer type need two steps: the first checks the identity, the second sends the documents. */
function* submit({ businessDocument, timeToComplete, step, ...identity }: MemberIdInput) {
  const hasSteps = Boolean((yield* select(selectAccountData)).customerType);

  if (hasSteps && step === 1) {
    const verdict = yield* call(generateV2, { ...identity, verify: true }, SEND_ONCE);
    if (required(verdict).valid === false) throw new Error('The identity was not accepted');
    yield* put(getCustomerMembershipCardAction());
    return;
  }
  if (hasSteps && step !== 2) return;

  const card = yield* createCard(identity.documentNumber, () =>
    hasSteps ? generateV2({ ...identity, businessDocument }, SEND_AND_CHECK) : generate(identity),
  );
  const tmid = required(card?.cardNumber);
  const masks = Object.fromEntries(PERSONAL_FIELDS.map((field) => [field, 'none']));
  const additionalInfo = JSON.stringify({ ...identity, ...masks, step: hasSteps ? step : undefined });
  yield* put(creationEvent({ timeTakenToComplete: timeToComplete, tmid, additionalInfo }));
  yield* put(getCustomerMembershipCardAction());
  yield* put(syncMembershipCardsAction());
  showSuccess(
    hasSteps
      ? 'TMIDGeneration.message.successfullyCreatedMembership'
      : 'global.message.successfullyCreatedMembership',
  );
}

/** Creates a member id. After a failure, shows a message and returns false. */
export function* createTMIDGenerateAccountSaga({ payload }: ReturnType<typeof createTMIDAccountInputAction>) {
  try {
    yield* put(setLoadingAction(true));
    return yield* call(submit, payload);
  } catch (failure) {
    const message = messageFor(failure);
    showFlashMessage({ type: 'danger', icon: 'danger', message });
    trackError(message);
    yield* put(
      creationEvent({
        error: describeFailure(failure),
        triggeredMethod: ERR_EVENT_METHODS.CREATE_TMID_ACCOUNT,
      }),
    );
    return false;
  } finally {
    yield* put(setLoadingAction(false));
  }
}
