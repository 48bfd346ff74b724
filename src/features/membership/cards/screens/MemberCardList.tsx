import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { ScreenState } from '@/design/molecules/ScreenState';
import { appLoadingSelector } from '@/features/app/selectors';
import { getCustomerMembershipCardAction } from '@/features/loyalty/actions';
import type { ScreenProps } from '@/navigation/types';
import { getMemberShipCardSelector, selectCardsWithPoints } from '../../selectors';
import { MemberCardListModal } from '../components/MemberCardListModal';

/** The card list as a route, for whatever leads to it from outside the More screen. */
export function MemberCardList({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const [isOpen, setOpen] = useState(true);
  const cards = useAppSelector(selectCardsWithPoints);
  const isMember = useAppSelector(getMemberShipCardSelector).length > 0;
  const isLoading = useAppSelector(appLoadingSelector);
  useDispatchWhen(true, getCustomerMembershipCardAction);

  const placeholder = isMember && cards.length === 0 && (
    <ScreenState
      isEmpty
      isLoading={isLoading}
      hasFailed
      onRetry={() => dispatch(getCustomerMembershipCardAction())}
    />
  );

  return (
    <MemberCardListModal
      open={isOpen}
      cards={cards}
      placeholder={placeholder}
      onClose={() => setOpen(false)}
      onGone={navigation.goBack}
    />
  );
}
