import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import { Button } from '@/design/components/Button';
import { Notice } from '@/design/molecules/Notice';
import { ScreenState } from '@/design/molecules/ScreenState';
import { checkForExistingTovakIdAction } from '@/features/membership/actions';
import { selectCardsStanding } from '@/features/membership/selectors';
import { useMembershipSteps } from '../useMembershipSteps';

/**
 * Replaces the dashboard if the customer is signed out or has no default card, and while the cards are loading. A push
 * notification can open the dashboard in these cases.
 */
export function WithoutCard() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { isLoggedIn, logIn, becomeMember } = useMembershipSteps();
  const { isLoading, hasFailed } = progressOf(useAppSelector(selectCardsStanding));

  return (
    <ScreenState
      isEmpty
      isLoading={isLoggedIn && isLoading}
      hasFailed={isLoggedIn && hasFailed}
      onRetry={() => dispatch(checkForExistingTovakIdAction())}
      empty={
        <Notice
          image="loyalty_intro_2"
          title={t('loyalty.intro.header')}
          text={t('loyalty.intro.description')}
        >
          <Button
            title={t(isLoggedIn ? 'loyalty.luckyDraw.activateMembership' : 'more.button.login')}
            onPress={isLoggedIn ? becomeMember : logIn}
          />
        </Notice>
      }
    />
  );
}
