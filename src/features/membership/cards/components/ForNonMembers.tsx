import type { PropsWithChildren } from 'react';
import { useDispatch } from 'react-redux';
import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import { ListFooter } from '@/design/molecules/ScreenState';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { checkForExistingTovakIdAction } from '../../actions';
import { selectCardsStanding } from '../../selectors';

/**
 * Renders an invitation to become a member, but only after the cards are loaded. If loading fails, a retry button is shown
 * instead, because the customer may already be a member.
 */
export function ForNonMembers({ children }: PropsWithChildren) {
  const dispatch = useDispatch();
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const standing = useAppSelector(selectCardsStanding);
  if (!isSignedIn || standing === 'loaded') return children;
  return (
    <ListFooter
      {...progressOf(standing)}
      failure="screens.cardsFailed"
      onRetry={() => dispatch(checkForExistingTovakIdAction())}
    />
  );
}
