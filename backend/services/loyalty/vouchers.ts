/*
 * Offers deals that members can buy with points and keeps the vouchers that were made. One list
 * holds the vouchers of all cards, and limits, holdings and new voucher numbers are all worked out
 * from it. Creating a voucher checks the deal and the member first, then books the points, then
 * adds to the list. Guests can browse the deals but can't hold or create vouchers.
 */
import { ownValue } from '../../../src/core/ownValue';
import { Refusal } from '../../core/replies';
import { memory } from '../../core/state';
import type { Request, Service } from '../../core/types';
import { dayOfMonth } from '../../data/loyalty/calendar';
import { type Deal, deals } from '../../data/loyalty/rewards';
import { requireCustomer } from '../auth';
import { OFFER_FIELDS, type Paging, pageOf, presentOffer } from './adverts';
import { KITCHEN_CARD } from './history';
import { balanceOf, bookPoints } from './ledger';
import { cardOf, requireCard, visitorsCard } from './members';

type Voucher = { voucherId: string; campaignId: string; cardNumber: string; status: string; created: string };

/**
 * The length of the list is added to this number. With the two sample vouchers in place, the first
 * new one gets 9900520003. The numbers stay unique because vouchers are only ever added to the
 * list.
 */
const FIRST_NUMBER = 9_900_520_001;

/**
 * Starts with one used and one expired voucher, both on `KITCHEN_CARD`.
 */
const state = memory(() => ({
  vouchers: [
    { voucherId: '9900412873', campaignId: 'pantry', status: 'USED', created: dayOfMonth(-1, 21) },
    { voucherId: '9900103355', campaignId: 'curry', status: 'EXPIRED', created: dayOfMonth(-1, 2) },
  ].map((voucher): Voucher => ({ ...voucher, cardNumber: KITCHEN_CARD })),
}));

const issued = (id: string) => state.vouchers.filter(({ campaignId }) => campaignId === id);
/**
 * Every voucher has a card number, so an undefined card, as guests have, matches none.
 */
const heldBy = (card: string | undefined, id: string) =>
  issued(id).filter(({ cardNumber }) => cardNumber === card);
/**
 * `deal.taken` is a starting count to which the vouchers in the list are added, whatever their
 * status. If `inAll` is 100 and `taken` is 98, the deal is sold out after two vouchers.
 */
const isSoldOut = (id: string, deal: Deal) => deal.taken + issued(id).length >= deal.inAll;

/**
 * Adds the voucher fields to the general presentation of an offer. The count of held vouchers
 * depends on who asks, but `oversubscribed` is the same for everyone.
 */
function presentDeal(request: Request, id: string, deal: Deal) {
  const vouchers = heldBy(visitorsCard(request), id).length;
  return {
    ...presentOffer(request, 'deals', id, deal),
    headingEn: deal.name.en,
    headingTh: deal.name.th,
    descriptionEn: `<ul><li>Show the barcode at the till of any store.</li><li>One voucher a receipt, and up to ${deal.perMember} a member.</li><li>Points that were used are not given back.</li></ul>`,
    descriptionTh: `<ul><li>แสดงบาร์โค้ดที่จุดชำระเงินได้ทุกสาขา</li><li>ใช้ได้ 1 ใบต่อใบเสร็จ สูงสุด ${deal.perMember} ใบต่อสมาชิก</li><li>พอยท์ที่ใช้แล้วไม่สามารถขอคืนได้</li></ul>`,
    maxVouchersPerUser: deal.perMember,
    maxVouchersPerCampaign: deal.inAll,
    hasVoucher: vouchers > 0,
    vouchers,
    oversubscribed: isSoldOut(id, deal),
  };
}

/**
 * Lists the vouchers the customer holds for one deal. A guest is refused, and a customer without a
 * card gets an empty list. There are no pages, so both counts are the same.
 */
function fetchCampaignVouchers({ campaignId }: { campaignId: string }, request: Request) {
  const customerId = requireCustomer(request).id;
  const vouchers = heldBy(cardOf(request), campaignId).map((voucher) => ({
    ...voucher,
    id: voucher.voucherId,
    // In replies, the campaign's id has the prefix "CAMPAIGN-". In requests, it has none.
    campaignId: `CAMPAIGN-${campaignId}`,
    customerId,
    updated: voucher.created,
  }));
  return { totalRecords: vouchers.length, records: vouchers.length, vouchers };
}

/**
 * Builds the error without throwing it. The `throw` at the call lets TypeScript see that the code
 * after it isn't reached.
 */
const refusal = (errorCode: string) => new Refusal(400, 'No voucher was made', { errorCode });

/**
 * Buys a voucher with points. All checks come before the booking, so a refused request costs
 * nothing. Their order decides which error is reported: a member with too few points still hears
 * first that the deal is sold out.
 */
function createVoucher({ campaignId }: { campaignId: string }, request: Request) {
  const cardNumber = requireCard(request);
  const deal = ownValue(deals, campaignId);
  // A deal with `endsIn` 0 can still be bought. It is refused from -1 on.
  if (!deal || deal.endsIn < 0) throw refusal('INVALID_CAMPAIGN_ERROR');
  if (isSoldOut(campaignId, deal)) throw refusal('CAMPAIGN_OVERSUBSCRIBED_ERROR');
  // Used and expired vouchers count too, so where a member may have one voucher, an expired one
  // blocks another.
  if (heldBy(cardNumber, campaignId).length >= deal.perMember) throw refusal('USER_OVERSUBSCRIBED_ERROR');
  // A balance that equals the price is enough and leaves 0 points.
  if (balanceOf(cardNumber) < deal.points) throw refusal('LOW_POINTS_BALANCE_ERROR');

  // The number has to be fixed before the push below, which changes the length. The ledger entry
  // uses it as its reference, so the two can be matched.
  const voucherId = String(FIRST_NUMBER + state.vouchers.length);
  const { at } = bookPoints(cardNumber, {
    points: -deal.points,
    eventName: 'CAMPAIGN_REWARDS_REDEEM_POINTS',
    reference: voucherId,
  });
  // The voucher takes its time from the ledger entry, so both show the same moment.
  state.vouchers.push({ voucherId, campaignId, cardNumber, status: 'UNUSED', created: at });
  return { voucherId, campaignId };
}

export const vouchers: Service = {
  graphql: [
    {
      endpoints: ['campaign', 'marketplace'],
      schema: `
        type VoucherDeal {
          ${OFFER_FIELDS}
          headingEn: String!, headingTh: String!, maxVouchersPerUser: Int!, maxVouchersPerCampaign: Int!
          hasVoucher: Boolean!, vouchers: Int!, oversubscribed: Boolean!
        }
        type VoucherDeals { totalRecords: Int!, records: Int!, campaigns: [VoucherDeal!]! }
        type DealVoucher {
          id: ID!, voucherId: String!, campaignId: String!, customerId: String!, created: String!, updated: String!
          status: String!
        }
        type DealVouchers { totalRecords: Int!, records: Int!, vouchers: [DealVoucher!]! }
        type CreatedVoucher { voucherId: String!, campaignId: String! }
        extend type Query {
          fetchCampaignsClassifications(page: Float, pageSize: Float): VoucherDeals
          fetchCampaignVouchers(campaignId: String!): DealVouchers
        }
        extend type Mutation { createVoucher(campaignId: String!): CreatedVoucher }
      `,
      resolvers: {
        // The deals are turned into replies for this visitor first, and `pageOf` gets the whole
        // list together with the paging.
        fetchCampaignsClassifications: (paging: Paging, request) =>
          pageOf(
            'campaigns',
            Object.entries(deals).map(([id, deal]) => presentDeal(request, id, deal)),
            paging,
          ),
        fetchCampaignVouchers,
        createVoucher,
      },
    },
  ],
};
