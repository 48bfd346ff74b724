import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { useSteadyCallback } from '@/core/useSteadyCallback';
import { MeasuredRow } from '@/features/content/MeasuredRow';
import { getLegalCampaignState } from '@/features/loyalty/campaigns/getLegalCampaignState';
import { useAnsweredRegistrations } from '@/features/loyalty/campaigns/hooks/offers';
import {
  CampaignInvitations,
  useInvitingProgrammes,
} from '@/features/loyalty/campaigns/signUp/CampaignSignUpBanner';
import { selectAchievementSalesList } from '@/features/loyalty/selectors';
import type { CampaignRegistration } from '@/features/loyalty/types';
import { setInvitationsHeightAction } from '../actions';
import { useOnShow } from '../hooks/useOnShow';

/** Of most: the next start may be the first to show one. */
const CARD_HEIGHT = 138;

const codesOf = (registrations: readonly CampaignRegistration[] = []) =>
  registrations.map(({ campaignCode }) => campaignCode).join();

/** Until another screen has slid over the page. */
const COVERED_MS = 500;

function useIsOutOfSight() {
  const isFocused = useIsFocused();
  const [isCovered, setCovered] = useState(false);
  useEffect(() => {
    if (isFocused) return;
    const timer = setTimeout(() => setCovered(true), COVERED_MS);
    return () => {
      clearTimeout(timer);
      setCovered(false);
    };
  }, [isFocused]);
  return isCovered && !isFocused;
}

/** The invitations of the last answer. A new one, or the end of one, waits until the customer looks elsewhere. */
export function Invitations({ place }: { place: ReactNode }) {
  const dispatch = useDispatch();
  const isOutOfSight = useIsOutOfSight();
  const isWelcome = () => isOutOfSight;
  const campaigns = useOnShow(useAppSelector(selectAchievementSalesList), {
    outlineOf: (held) => JSON.stringify(getLegalCampaignState(held)),
    isWelcome,
  });
  const latest = useAnsweredRegistrations();
  const registrations = useOnShow(latest, { outlineOf: codesOf, isWelcome }) ?? [];
  const { programmes, closeProgramme } = useInvitingProgrammes(campaigns);

  // The place that they take at the next start, when one that was only put aside is back.
  const measured = useRef('');
  const keepHeight = useSteadyCallback((_: number, height: number) => {
    const offers = `${programmes} ${codesOf(registrations)}`;
    if (measured.current !== offers) dispatch(setInvitationsHeightAction(height));
    measured.current = offers;
  });
  const coming = latest && codesOf(latest) !== codesOf(registrations) ? latest.length : undefined;
  useEffect(() => {
    if (coming !== undefined) dispatch(setInvitationsHeightAction(coming * CARD_HEIGHT));
  }, [dispatch, coming]);

  if (!programmes) return place;
  return (
    <MeasuredRow row={0} onHeight={keepHeight}>
      <CampaignInvitations {...{ programmes, closeProgramme, registrations }} />
    </MeasuredRow>
  );
}
