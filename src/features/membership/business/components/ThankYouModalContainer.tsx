import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { selectLoyaltyIsShowLoyaltyIntroPopUp } from '@/features/loyalty/selectors';
import { Routes } from '@/navigation/routes';
import { trackPageViewEventAction } from '@/tracking/actions';
import { selectAccountLinkageIsMembershipCardsReady, selectBusiness } from '../../selectors';
import { type Business, BusinessStep } from '../../types';
import { reportedDetails } from '../pageView';
import { ThankYouModal } from './ThankYouModal';

const pageView = (business: Business) =>
  trackPageViewEventAction({
    currentId: BusinessStep.thankYou,
    currentPage: Routes.BusinessDetails,
    moduleSource: business.step,
    prevLastPage: Routes.BusinessDetails,
    businessParams: { details: { ...reportedDetails(business), step: BusinessStep.thankYou } },
  });

/**
 * Thanks the customer after the business profile was saved. The home page and the More screen both contain this modal, but only
 * the focused screen shows it.
 */
export function BusinessThanks({ isHeldBack }: { isHeldBack?: boolean }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const business = useAppSelector(selectBusiness);
  const [atMount] = useState(business);
  const [closedAt, setClosedAt] = useState<Business>();
  const isShown = useIsFocused() && business.savedData && closedAt !== business;
  useDispatchWhen(isShown && business !== atMount, () => pageView(business));

  function close() {
    setClosedAt(business);
    dispatch(pageView(business));
  }

  if (!isShown || isHeldBack) return null;
  return (
    <ThankYouModal
      visible
      animationType="fade"
      title={t('business.thankYouStep.title')}
      description={t('business.thankYouStep.subTitle')}
      onPress={close}
    />
  );
}

/** The thank-you modal of the home page. It waits until the loyalty introduction is closed. */
export function ThankYouModalContainer() {
  const areCardsReady = useAppSelector(selectAccountLinkageIsMembershipCardsReady);
  const isIntroShown = useAppSelector(selectLoyaltyIsShowLoyaltyIntroPopUp);
  return <BusinessThanks isHeldBack={!areCardsReady || isIntroShown} />;
}
