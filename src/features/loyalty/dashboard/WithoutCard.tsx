import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { Button } from '@/design/components/Button';
import { Notice } from '@/design/molecules/Notice';
import { ScreenState } from '@/design/molecules/ScreenState';
import { checkForExistingTovakIdAction } from '@/features/membership/actions';
import { selectCardFetchedDttm } from '@/features/membership/selectors';
import { useMembershipSteps } from '../useMembershipSteps';

/** What a push leads to while nobody is signed in, before the cards are known, or without a default one. */
export function WithoutCard() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { isLoggedIn, logIn, becomeMember } = useMembershipSteps();
  const isChecking = useAppSelector((state) => state.accountLinkage.isCheckingForExistingCards);
  // A failed check has no time.
  const isKnown = Boolean(useAppSelector(selectCardFetchedDttm));

  return (
    <ScreenState
      isEmpty
      isLoading={isLoggedIn && isChecking}
      hasFailed={isLoggedIn && !isKnown}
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
