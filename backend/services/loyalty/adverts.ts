import { ownValue } from '../../../src/core/ownValue';
import type { Request, Service } from '../../core/types';
import { draws } from '../../data/loyalty/draws';
import { type Advert, advert, deals, inDays, rewardPacks } from '../../data/loyalty/rewards';
import { drawBanner, drawThumbnail } from '../../pictures/banners';
import { emptyDrum, emptyTicket, openedGift } from '../../pictures/rewards';
import { pictureRoute } from '../pictures';

const ADVERTS: Record<string, Record<string, Advert>> = { packs: rewardPacks, deals, draws };
const RUNS_FOR_DAYS = 60;
const EXPIRING_DAYS = 3;

export const advertUrl = ({ url }: Request, kind: string, id: string, view: 'en' | 'th' | 'square') =>
  `${url.origin}/pictures/rewards/${kind}/${id}/${view}.svg`;

/** The fields that vouchers and lucky draws have in common. */
export const presentOffer = (
  request: Request,
  kind: string,
  id: string,
  offer: Advert & { points: number },
) => ({
  id,
  // `campaignId` is the same for all offers of a kind, so the app identifies an offer by its `id`.
  campaignId: kind,
  points: offer.points,
  subHeadingEn: offer.line.en,
  subHeadingTh: offer.line.th,
  startDate: inDays(Math.min(offer.endsIn - RUNS_FOR_DAYS, 0)),
  endDate: Number.isFinite(offer.endsIn) ? inDays(offer.endsIn) : null,
  isActive: offer.endsIn >= 0,
  expired: offer.endsIn < 0,
  expiring: offer.endsIn >= 0 && offer.endsIn <= EXPIRING_DAYS,
  campaignBannerEn: advertUrl(request, kind, id, 'en'),
  campaignBannerTh: advertUrl(request, kind, id, 'th'),
  campaignImageEn: advertUrl(request, kind, id, 'square'),
  campaignImageTh: advertUrl(request, kind, id, 'square'),
});

export const OFFER_FIELDS = `
  id: ID!, campaignId: String!, points: Int!, subHeadingEn: String!, subHeadingTh: String!, descriptionEn: String!
  descriptionTh: String!, startDate: String!, endDate: String, isActive: Boolean!, expired: Boolean!
  expiring: Boolean!, campaignBannerEn: String!, campaignBannerTh: String!, campaignImageEn: String!
  campaignImageTh: String!
`;

export type Paging = { page?: number; pageSize?: number };

export function pageOf<Item>(field: string, all: Item[], { page = 1, pageSize = 10 }: Paging) {
  const items = all.slice((page - 1) * pageSize, page * pageSize);
  return { totalRecords: all.length, records: items.length, [field]: items };
}

const banner = ({ name, ...looks }: Advert, language: 'en' | 'th') =>
  drawBanner({ ...looks, headline: name, leadsTo: { rewards: true } }, 'poster', language);

const luckyDraw = advert(
  ['Lucky Draw', 'ลุ้นโชค'],
  ['Turn your points into prizes', 'ใช้พอยท์แลกสิทธิ์ลุ้นรางวัล'],
  '#C7171E',
  'Convection Oven, Glass-door Drinks Chiller, Commercial Rice Cooker',
  0,
);

export const rewardPictures: Service = {
  routes: [
    pictureRoute('/pictures/rewards/:kind/:id/:view.svg', ({ kind, id, view }) => {
      const shown = ownValue(ownValue(ADVERTS, kind) ?? {}, id);
      return shown && (view === 'square' ? drawThumbnail(shown) : banner(shown, view === 'th' ? 'th' : 'en'));
    }),
    pictureRoute('/uploads/luckyDrawReviewBannerEN.png', () => banner(luckyDraw, 'en')),
    pictureRoute('/uploads/luckyDrawReviewBannerTH.png', () => banner(luckyDraw, 'th')),
    pictureRoute('/uploads/luckyDrawNoCampaigns.png', emptyDrum),
    pictureRoute('/uploads/luckyDrawNoMyTickets.png', emptyTicket),
    pictureRoute('/uploads/reward.gif', openedGift),
  ],
};
