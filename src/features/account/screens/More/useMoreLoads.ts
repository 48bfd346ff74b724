import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { APP_ENABLE_ALCOHOL } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { getUserSessionAction } from '@/features/auth/actions';
import { getCustomerMembershipCardAction } from '@/features/loyalty/actions';
import { getFileListAction } from '@/features/membership/actions';
import { selectDefaultCardWithPoints } from '@/features/membership/selectors';
import type { UserDocument } from '@/features/membership/types';
import { selectAccountAccessToken } from '../../selectors';

/** Keeps the customer, the cards and the documents fresh, and gives the documents once they have come. */
export function useMoreLoads(isOn: boolean) {
  const token = useAppSelector((state) => isOn && selectAccountAccessToken(state));
  const cardId = useAppSelector((state) => selectDefaultCardWithPoints(state)?.id);
  const hasDocuments = useFeatureToggle(APP_ENABLE_ALCOHOL);
  const isFocused = useIsFocused();
  const [documents, setDocuments] = useState<UserDocument[]>();

  useDispatchWhen(token, getCustomerMembershipCardAction, [token]);
  useDispatchWhen(token, getUserSessionAction, [cardId]);
  useDispatchWhen(token && hasDocuments && isFocused, () => getFileListAction({ callback: setDocuments }), [
    cardId,
  ]);

  return token ? documents : undefined;
}
