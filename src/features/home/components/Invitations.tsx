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

/** The usual height of an invitation. This height is reserved for an invitation that was never rendered. */
const CARD_HEIGHT = 138;

const codesOf = (registrations: readonly CampaignRegistration[] = []) =>
  registrations.map(({ campaignCode }) => campaignCode).join();

/** How long the animation of another screen takes until it covers this page. */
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

/**
 * Renders the campaign invitations. New or ended invitations change the list only while another screen covers the page, so that
 * visible content does not move.
 */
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

  // Stores the height of the invitations, so that the next start of the app can reserve this height before they have loaded.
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
