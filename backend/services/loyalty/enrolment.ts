import { Refusal } from '../../core/replies';
import { memory } from '../../core/state';
import { OSTELO, PELVAR } from '../../data/loyalty/programmes';
import { KITCHEN_CARD, monthlySpending } from './history';

type Standing = {
  invitedTo: string[];
  joined: string[];
  /** The baht spent in each month. The first entry is the current month, the second the month before. */
  spending: number[];
};

const state = memory(() => ({
  standings: new Map<string, Standing>([
    [
      KITCHEN_CARD,
      {
        invitedTo: [PELVAR, OSTELO, 'PELVAR_MONTHLY_2025'],
        joined: [PELVAR],
        spending: [...monthlySpending],
      },
    ],
  ]),
}));

/** The campaigns of a card. Returns the stored object, so that tests can change it. */
export function standingOf(cardNumber: string | undefined): Standing {
  if (!cardNumber) return { invitedTo: [], joined: [], spending: [] };
  const standing = state.standings.get(cardNumber) ?? {
    invitedTo: [PELVAR, OSTELO],
    joined: [],
    spending: [],
  };
  state.standings.set(cardNumber, standing);
  return standing;
}

/**
 * The share of a month's purchases that counts for the campaign. It is half for campaigns that count only food, such as the
 * Ostelo Club.
 */
const countedShare = (campaignName: string) => (/OSTELO|FOOD/.test(campaignName) ? 0.5 : 1);

export const spentOn = (cardNumber: string | undefined, campaignName: string, monthsAgo = 0) =>
  (standingOf(cardNumber).spending[monthsAgo] ?? 0) * countedShare(campaignName);

export function join(cardNumber: string, campaignName: string) {
  const { invitedTo, joined } = standingOf(cardNumber);
  if (!invitedTo.includes(campaignName)) throw new Refusal(403, 'The member is not invited to this campaign');
  if (!joined.includes(campaignName)) joined.push(campaignName);
}
