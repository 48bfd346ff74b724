/*
 * Sells lucky draw tickets for points and shows the draws, a member's tickets and the winners. The
 * ticket list in `state` is the one record of sales: tickets left, tickets per member and joined
 * draws are all counted from it on each request. A purchase passes its checks, books the points in
 * the ledger and then adds the ticket. Expected refusals are returned as data with a text in two
 * languages, not thrown.
 */
import { ownValue } from '../../../src/core/ownValue';
import { memory } from '../../core/state';
import type { Request, Service } from '../../core/types';
import { dayOfMonth } from '../../data/loyalty/calendar';
import { claimPrizeInstructions, type Draw, draws, winners } from '../../data/loyalty/draws';
import { inDays } from '../../data/loyalty/rewards';
import { OFFER_FIELDS, type Paging, pageOf, presentOffer } from './adverts';
import { KITCHEN_CARD } from './history';
import { balanceOf, bookPoints } from './ledger';
import { cardOf, requireCard } from './members';

type Ticket = { referenceId: string; redeemedAt: string; drawId: string; cardNumber: string };
type ByDraw = { campaignId: string };

/**
 * The number of tickets held is added to this. The list starts with one sample ticket, so the
 * first one sold gets 20481134000101. Numbers stay unique as long as tickets are never removed
 * from the list.
 */
const FIRST_NUMBER = 20_481_134_000_100;
/**
 * Counted from the end of the draw: one that ends in 3 days is announced in 8.
 */
const DAYS_TO_ANNOUNCEMENT = 5;

/**
 * The sample ticket has the same reference and date as a booking of -20 points in the kitchen
 * card's history. Change the two together.
 */
const state = memory(() => ({
  /** Newest first. */
  tickets: [
    {
      referenceId: '20481133907215',
      redeemedAt: dayOfMonth(-1, 12),
      drawId: 'casserole',
      cardNumber: KITCHEN_CARD,
    },
  ] as Ticket[],
}));

const issued = (id: string) => state.tickets.filter(({ drawId }) => drawId === id);
/**
 * Without a card number the result is empty, because every ticket has one.
 */
const heldBy = (card: string | undefined, id: string) =>
  issued(id).filter(({ cardNumber }) => cardNumber === card);
/**
 * `draw.left` is the stock before any ticket in the list, so the sample ticket is subtracted too.
 */
const remaining = (id: string, draw: Draw) => draw.left - issued(id).length;

/**
 * Adds the draw's own fields to those shared by all offers. `id` and `expired`, which the
 * functions below filter by, come from `presentOffer`. The limit in the texts and
 * `maxTicketsPerUser` both use `perMember`, so they agree. `maxTicketsPerCampaign` is for display;
 * sales stop when `remaining` reaches 0.
 */
const presentDraw = (request: Request, id: string, draw: Draw) => ({
  ...presentOffer(request, 'draws', id, draw),
  campaignName: draw.name.en,
  campaignNameTh: draw.name.th,
  descriptionEn: `<ul><li>Each ticket is one chance to win. A member can hold up to ${draw.perMember}.</li><li>The winners are announced on the lucky draw page.</li><li>Points that were used are not given back.</li></ul>`,
  descriptionTh: `<ul><li>1 ใบเท่ากับ 1 สิทธิ์ลุ้น แลกได้สูงสุด ${draw.perMember} ใบต่อสมาชิก</li><li>ประกาศรายชื่อผู้โชคดีในหน้าลุ้นโชค</li><li>พอยท์ที่ใช้แล้วไม่สามารถขอคืนได้</li></ul>`,
  maxTicketsPerCampaign: 2000,
  maxTicketsPerUser: draw.perMember,
  remainingTickets: remaining(id, draw),
  enableAnnouncementDate: inDays(draw.endsIn + DAYS_TO_ANNOUNCEMENT),
});

const allDraws = (request: Request) =>
  Object.entries(draws).map(([id, draw]) => presentDraw(request, id, draw));

/**
 * Lists the draws for which the member holds tickets. The status EXPIRED selects the ended ones,
 * and any other value or none selects those still running. Filtering comes before `pageOf`, so
 * that pages are cut from the matches alone.
 */
function fetchParticipatedCampaigns({ status, ...paging }: Paging & { status?: string }, request: Request) {
  const card = cardOf(request);
  const joined = allDraws(request)
    .map((draw) => ({ ...draw, ticketCount: heldBy(card, draw.id).length }))
    .filter(({ ticketCount, expired }) => ticketCount > 0 && expired === (status === 'EXPIRED'));
  return pageOf('campaigns', joined, paging);
}

/**
 * GraphQL uses `__typename` to tell which member of the `DrawOutcome` union a reply is.
 */
const refused = (errorCode: string, en: string, th: string) => ({
  __typename: 'LuckyDrawError',
  errorCode,
  errorMessage: { en, th },
});

/**
 * Buys one ticket. The checks run from the draw to the member, and the first that fails decides
 * the message: a sold-out draw is reported as such even to a member with too few points.
 */
function participateInLuckyDraw({ campaignId: id }: ByDraw, request: Request) {
  const cardNumber = requireCard(request);
  const draw = ownValue(draws, id);
  if (!draw || draw.endsIn < 0)
    return refused('INVALID_CAMPAIGN', 'This lucky draw has ended.', 'กิจกรรมนี้สิ้นสุดแล้ว');
  if (remaining(id, draw) <= 0) return refused('SOLD_OUT', 'All tickets are taken.', 'สิทธิ์ถูกแลกครบแล้ว');
  if (heldBy(cardNumber, id).length >= draw.perMember)
    return refused('USER_LIMIT', 'You hold all the tickets that a member can.', 'คุณแลกสิทธิ์ครบจำนวนแล้ว');
  // `bookPoints` would also refuse, but by throwing. Checking here gives the client a
  // `LuckyDrawError` instead. A balance equal to the price is enough.
  if (balanceOf(cardNumber) < draw.points)
    return refused('LOW_BALANCE', 'You don’t have enough points.', 'พอยท์ของคุณไม่เพียงพอ');

  // Must be read before the ticket is added, since it depends on the length of the list.
  const referenceId = String(FIRST_NUMBER + state.tickets.length);
  // Points are taken first, so if the booking throws, no ticket is issued. The ticket takes its
  // time from the ledger entry and shares its reference, which ties the two together.
  const { at } = bookPoints(cardNumber, {
    points: -draw.points,
    eventName: 'LUCKY_DRAW_TICKET_REDEEM_POINTS',
    reference: referenceId,
  });
  // Added at the front, because the list is kept newest first and is shown in that order.
  state.tickets.unshift({ referenceId, redeemedAt: at, drawId: id, cardNumber });
  return {
    __typename: 'LuckyDrawParticipation',
    message: 'Joined',
    data: { ticketReferenceId: referenceId },
  };
}

const fetchWinnerInfoAndClaimPrizeInstructions = (_: object, request: Request) => ({
  winnerInfo: allDraws(request).flatMap((draw) => {
    // A draw without an entry in `winners` is left out of the results.
    const winner = ownValue(winners, draw.id);
    return winner ? [{ ...draw, winner, wonPrize: false }] : [];
  }),
  claimPrizeInstructions,
});

export const luckyDraws: Service = {
  graphql: [
    {
      endpoints: ['campaign', 'marketplace'],
      schema: `
        type LuckyDraw {
          ${OFFER_FIELDS}
          campaignName: String!, campaignNameTh: String!, maxTicketsPerCampaign: Int!, maxTicketsPerUser: Int!
          remainingTickets: Int!, enableAnnouncementDate: String!, ticketCount: Int
        }
        type LuckyDraws { totalRecords: Int!, records: Int!, campaigns: [LuckyDraw!]! }
        type DrawTicket { referenceId: String!, redeemedAt: String! }
        type DrawTickets { totalRecords: Int!, records: Int!, tickets: [DrawTicket!]! }
        type DrawWinner { ticketReferenceId: String!, customerName: String! }
        type DrawResult {
          campaignId: String!, campaignName: String!, campaignNameTh: String!, winner: [DrawWinner!]!, wonPrize: Boolean!
        }
        type ClaimInstructions { instructionsEn: String!, instructionsTh: String! }
        type DrawResults { winnerInfo: [DrawResult!]!, claimPrizeInstructions: ClaimInstructions }
        type BoughtTicket { ticketReferenceId: String! }
        type LuckyDrawParticipation { message: String!, data: BoughtTicket! }
        type DrawRefusalText { en: String!, th: String! }
        type LuckyDrawError { errorCode: String!, errorMessage: DrawRefusalText! }
        union DrawOutcome = LuckyDrawParticipation | LuckyDrawError
        extend type Query {
          fetchLuckyDraws(page: Float, pageSize: Float): LuckyDraws
          fetchParticipatedCampaigns(page: Float, pageSize: Float, status: String): LuckyDraws
          fetchRedeemedTicketsForCampaign(page: Float, pageSize: Float, campaignId: String!): DrawTickets
          fetchLuckyDrawAgainstCampaignId(campaignId: String!): LuckyDraw
          fetchWinnerInfoAndClaimPrizeInstructions: DrawResults
        }
        extend type Mutation { participateInLuckyDraw(campaignId: String!): DrawOutcome }
      `,
      resolvers: {
        // Ended draws are left out here but can still be fetched by their id below.
        fetchLuckyDraws: (paging: Paging, request) =>
          pageOf(
            'campaigns',
            allDraws(request).filter(({ expired }) => !expired),
            paging,
          ),
        fetchParticipatedCampaigns,
        fetchRedeemedTicketsForCampaign: ({ campaignId, ...paging }: Paging & ByDraw, request) =>
          pageOf('tickets', heldBy(cardOf(request), campaignId), paging),
        // An unknown id finds nothing, which GraphQL returns as null.
        fetchLuckyDrawAgainstCampaignId: ({ campaignId }: ByDraw, request) =>
          allDraws(request).find(({ id }) => id === campaignId),
        fetchWinnerInfoAndClaimPrizeInstructions,
        participateInLuckyDraw,
      },
    },
  ],
};
