/*
 * Answers the GraphQL queries about campaigns: which ones a member may join or has joined, how far
 * a month's spending has come, and which purchases make up that amount. Amounts come from
 * `spentOn`, which reads the card's standing in the enrolment module. Purchases are not stored but
 * worked out from the amount, so the history always adds up to the total shown. `campaignSignUp`
 * changes the same standing, so a campaign joined there appears in the next query.
 */
import type { Request, Service } from '../../core/types';
import { bangkokTime, dayOfMonth, firstDay, lastDay, monthsSince } from '../../data/loyalty/calendar';
import { olderProgrammes, type Programme, programmes, rewardFor } from '../../data/loyalty/programmes';
import { requireCustomer } from '../auth';
import { join, spentOn, standingOf } from './enrolment';
import { cardOf, requireCard } from './members';

const QUARTERLY_THRESHOLD = 10_000;
const BAHT_PER_PURCHASE = 3400;
/**
 * Purchases take these in turn. Quorex is listed twice, so it gets two of every four purchases.
 */
const CHANNELS = ['Quorex', 'Offline', 'Quorex', 'SFA'];

type Month = { year: string; month: string };

/**
 * Lists campaigns with the member's flags. A filter that is left out is compared with the flag
 * itself and so lets every campaign through, while `false` is a real choice: `eligibility: false`
 * returns the campaigns without an invitation.
 */
function getUserCampaigns(
  { eligibility, registered }: { eligibility?: boolean; registered?: boolean },
  request: Request,
) {
  // Without a card number, `standingOf` returns empty lists, so both flags are false for each
  // campaign.
  const { invitedTo, joined } = standingOf(cardOf(request));
  return [...programmes.keys()]
    .map((campaignName) => ({
      campaignName,
      isEligible: invitedTo.includes(campaignName),
      isRegistered: joined.includes(campaignName),
      campaignRegistrationLastDate: lastDay(2),
    }))
    .filter(({ isEligible }) => isEligible === (eligibility ?? isEligible))
    .filter(({ isRegistered }) => isRegistered === (registered ?? isRegistered));
}

/** The member's progress in a campaign. In this request, `month` is 1 for January. */
function spending(campaignName: string, programme: Programme, { year, month }: Month, request: Request) {
  // `monthsSince` counts January as 0, hence the `- 1`. Its result is an index into the card's
  // spending, where 0 is the current month, and a month without an entry counts as 0 baht.
  const totalAmount = spentOn(cardOf(request), campaignName, monthsSince(Number(year), Number(month) - 1));
  // Both ends of a tier belong to it. A tier without `to` ends where it begins: with `from` at
  // 10,000, an amount of 9,999 is NOT_STARTED, 10,000 is IN_PROGRESS and 10,001 is COMPLETED.
  const tiers = programme.tiers.map((tier) => ({
    ...tier,
    progress:
      totalAmount < tier.from
        ? 'NOT_STARTED'
        : totalAmount > (tier.to ?? tier.from)
          ? 'COMPLETED'
          : 'IN_PROGRESS',
  }));
  // `maxCap` becomes a string because the schema declares it so. The next level needs both a
  // successor programme and at least 40,000 baht in the month.
  return {
    campaignName,
    actualCampaignName: campaignName,
    customerId: requireCustomer(request).id,
    totalAmount,
    maxCap: String(programme.maxCap),
    active: true,
    tiers,
    actualTiers: tiers,
    estimatedPoints: rewardFor(programme, totalAmount),
    eligibleForNextLevel: programme.nextLevel !== undefined && totalAmount >= 40_000,
    nextLevelCampaign: programme.nextLevel && { name: programme.nextLevel },
  };
}

/**
 * Goes through `programmes` rather than the joined list, so a joined campaign that is missing from
 * that map is left out and the order is that of the map.
 */
const getUserCampaignSpendingV2 = (month: Month, request: Request) =>
  [...programmes]
    .filter(([name]) => standingOf(cardOf(request)).joined.includes(name))
    .map(([name, programme]) => spending(name, programme, month, request));

/**
 * Returns one campaign's progress, or null for a name that `olderProgrammes` doesn't hold. The
 * member need not have joined. For names ending in QUARTERLY, the total covers the whole calendar
 * quarter.
 */
function getCampaignSpendingV2(
  { campaignName, ...asked }: Month & { campaignName: string },
  request: Request,
) {
  const programme = olderProgrammes.get(campaignName);
  if (!programme) return null;
  const inMonth = (month: number) =>
    spending(campaignName, programme, { ...asked, month: String(month) }, request);
  const record = inMonth(Number(asked.month));
  if (!campaignName.endsWith('QUARTERLY')) return record;
  // Steps back to the first month of the quarter. For month 8, (8 - 1) % 3 is 1, so the quarter
  // starts at 7. The result is 1, 4, 7 or 10, so the three months stay within the same year.
  const first = Number(asked.month) - ((Number(asked.month) - 1) % 3);
  const months = [first, first + 1, first + 2].map((month) => ({
    month,
    totalAmount: inMonth(month).totalAmount,
  }));
  const totalAmount = months.reduce((sum, month) => sum + month.totalAmount, 0);
  // The spread comes first so that the quarter's total replaces the month's. The other fields of
  // `record` remain those of the month asked for.
  return { ...record, totalAmount, totalAmountQuarterly: months, monthThreshold: QUARTERLY_THRESHOLD };
}

/** Sample purchases of different sizes that add up to the month's amount, oldest first. */
function purchases(amount: number, monthsAgo: number) {
  // The weights vary between 5 and 13 and begin 5, 12, 10. An amount of 0 gives no weights and so
  // no purchases.
  const weights = Array.from(
    { length: Math.ceil(amount / BAHT_PER_PURCHASE) },
    (_, index) => 5 + ((index * 7) % 9),
  );
  const upTo = (count: number) => weights.slice(0, count).reduce((sum, weight) => sum + weight, 0);
  // Rounds running totals instead of single purchases, so rounding errors can't pile up. 10,000
  // baht gives three purchases with running totals 1852, 6296 and 10,000, hence 1852, 4444 and
  // 3704. The last total is the unrounded amount, which keeps any fraction of a baht.
  const spentAfter = (count: number) =>
    count === weights.length ? amount : Math.round((amount * upTo(count)) / upTo(weights.length));
  // The current month is filled only up to today, so no purchase lies in the future. Past months
  // use 28 days, which every month has.
  const days = monthsAgo === 0 ? bangkokTime().getUTCDate() : 28;
  return weights.map((_, index) => ({
    transactionId: 7_290_000 - monthsAgo * 9_100 + index * 173,
    channel: CHANNELS[index % CHANNELS.length],
    date: dayOfMonth(-monthsAgo, Math.ceil(((index + 1) * days) / weights.length)),
    amount: String(spentAfter(index + 1) - spentAfter(index)),
    storeId: '58',
  }));
}

/** The purchases of one month that count for a campaign. In this request, `month` is 0 for January. */
function getCampaignSpendingHistory(
  query: Month & Record<'campaignName' | 'page' | 'limit' | 'sort', string>,
  request: Request,
) {
  // No `- 1` here, unlike in `spending`, because this request already counts January as 0.
  const monthsAgo = monthsSince(Number(query.year), Number(query.month));
  const amount = spentOn(cardOf(request), query.campaignName, monthsAgo);
  const all = purchases(amount, monthsAgo);
  // Must happen before the page is cut, or each page would be reversed on its own. Any value other
  // than DESC keeps the oldest first.
  if (query.sort === 'DESC') all.reverse();
  // Pages count from 1: page 2 with a limit of 10 starts at index 10. A page past the end is
  // empty, but `totalRecords` still counts all purchases.
  const start = (Number(query.page) - 1) * Number(query.limit);
  return {
    customerID: requireCustomer(request).id,
    campaignName: query.campaignName,
    amount: String(amount),
    startDate: firstDay(-monthsAgo),
    endDate: lastDay(-monthsAgo),
    campaignTransactionDetails: all.slice(start, start + Number(query.limit)),
    totalRecords: all.length,
  };
}

/**
 * `join` refuses a campaign without an invitation with a 403. Signing up twice changes nothing and
 * also returns true.
 */
function campaignSignUp({ campaignName }: { campaignName: string }, request: Request) {
  join(requireCard(request), campaignName);
  return true;
}

export const campaigns: Service = {
  graphql: [
    {
      endpoints: ['campaign', 'marketplace'],
      schema: `
        type UserCampaign {
          campaignName: String!, isEligible: Boolean!, isRegistered: Boolean!, campaignRegistrationLastDate: String
        }
        type SpendingTier { name: String!, from: Float!, to: Float, rewardType: String!, rewardValue: Float!, progress: String! }
        type MonthOfQuarter { month: String!, totalAmount: Float! }
        type NextLevelCampaign { name: String! }
        type CampaignSpending {
          totalAmount: Float!, customerId: String!, campaignName: String!, actualCampaignName: String, maxCap: String
          active: Boolean, monthThreshold: Float, totalAmountQuarterly: [MonthOfQuarter!], tiers: [SpendingTier!]!
          actualTiers: [SpendingTier!], groupId: String, groupOrder: Int, estimatedPoints: Float
          eligibleForNextLevel: Boolean, nextLevelCampaign: NextLevelCampaign
        }
        type CampaignTransaction { transactionId: Float, channel: String!, date: String!, amount: String!, storeId: String }
        type CampaignSpendingHistory {
          customerID: String!, campaignName: String!, amount: String!, startDate: String!, endDate: String!
          campaignTransactionDetails: [CampaignTransaction!]!, totalRecords: Int!
        }
        extend type Query {
          getUserCampaigns(eligibility: Boolean, registered: Boolean): [UserCampaign!]
          getCampaignSpendingV2(campaignName: String!, year: String!, month: String!, accessToken: String!): CampaignSpending
          getUserCampaignSpendingV2(month: String!, year: String!): [CampaignSpending!]
          getCampaignSpendingHistory(
            campaignName: String!, month: String!, year: String!, page: String!, limit: String!, sort: String!
          ): CampaignSpendingHistory
        }
        extend type Mutation { campaignSignUp(campaignName: String!): Boolean }
      `,
      resolvers: {
        getUserCampaigns,
        getCampaignSpendingV2,
        getUserCampaignSpendingV2,
        getCampaignSpendingHistory,
        campaignSignUp,
      },
    },
  ],
};
