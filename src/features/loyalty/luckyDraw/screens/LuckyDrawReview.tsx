import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { useLoadWhen } from '@/core/useLoadWhen';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { useHandleBottomBarVisibility } from '@/navigation/hooks/screenHooks';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { getWinnerInfoAndClaimAction, resetLuckyDrawStateAction } from '../../actions';
import { useDefaultCardNumber } from '../../useDefaultCardNumber';
import { LuckyDrawCampaigns } from '../components/LuckyDrawCampaigns';
import { LuckyDrawMyTickets } from '../components/LuckyDrawMyTickets';
import { LuckyDrawReviewHeader } from '../components/LuckyDrawReviewHeader';
import { LuckyDrawReviewTabBar } from '../components/LuckyDrawReviewTabBar';

export function LuckyDrawReview() {
  const dispatch = useDispatch();
  const navigation = useNavigation<AppNavigation>();
  const accessToken = useAppSelector(selectAccountAccessToken) ?? '';
  const tovakCard = useDefaultCardNumber();
  const [tabName, setTabName] = useState<string>(Routes.LuckyDrawCampaignsTab);
  const isSignedIn = !!accessToken;

  useHandleBottomBarVisibility({ hideBottomBar: true });
  useLoadWhen(isSignedIn, getWinnerInfoAndClaimAction);
  // biome-ignore lint/correctness/useExhaustiveDependencies: clears the lists when the customer signs in or out
  useEffect(() => () => void dispatch(resetLuckyDrawStateAction()), [dispatch, isSignedIn]);

  const top = {
    header: <LuckyDrawReviewHeader accessToken={accessToken} tovakCard={tovakCard} />,
    tabBar: <LuckyDrawReviewTabBar tabName={tabName} onTabClick={setTabName} tovakCard={tovakCard} />,
  };
  return tabName === Routes.LuckyDrawCampaignsTab ? (
    <LuckyDrawCampaigns {...top} navigation={navigation} />
  ) : (
    <LuckyDrawMyTickets {...top} />
  );
}
