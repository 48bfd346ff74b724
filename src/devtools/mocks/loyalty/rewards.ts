import { buildStrapiCDNURL } from '@/core/urls';
import type { LuckyDraw, LuckyDrawTicket, Reward } from '@/features/loyalty/types';

const REWARD_PICTURE = buildStrapiCDNURL('tovak_qor_points.png');

const reward = (
  name: string,
  nameEn: string,
  nameTh: string,
  endDate: string,
  channels = ['INSTORE'],
): Reward => ({
  name,
  nameEn,
  nameTh,
  cmsIdentifier: `${name}-en`,
  cmsIdentifierTh: `${name}-th`,
  campaignImageUrl: REWARD_PICTURE,
  campaignImageUrlTh: REWARD_PICTURE,
  channels,
  endDate,
});

export const myRewardsList = [
  reward('welcomeKit', 'Welcome kit', 'ชุดต้อนรับสมาชิกใหม่', '2024-11-02'),
  reward('freshWeek', 'Fresh food week', 'สัปดาห์อาหารสด', '2024-11-29'),
  reward('coffeeClub', 'Coffee corner bonus', 'โบนัสมุมกาแฟ', '2024-11-02', ['INSTORE', 'ONLINE']),
  reward('bakeryDays', 'Bakery days', 'เทศกาลเบเกอรี', '2024-11-21'),
  reward('anniversary', 'Anniversary gift', 'ของขวัญครบรอบ', '2023-11-29'),
];

const DRAW_PICTURE = 'test_lucky_drwa';

export const LUCKY_DRAW_MOCK: LuckyDraw[] = Object.entries({
  '128 GB': '7c1e5a04-92bd-4d67-b8f3-60a4e2d9c715',
  '256 GB': '2',
  '512 GB': '3',
  '1 TB': '4',
}).map(([storage, id]) => ({
  id,
  campaignId: id,
  campaignName: `Smartphone ${storage}`,
  campaignNameTh: `ทดสอบ ${storage}`,
  startDate: '2024-05-14T19:00:00.000Z',
  endDate: '2024-06-14T19:00:00.000Z',
  points: 20,
  isActive: true,
  maxTicketsPerCampaign: 20,
  maxTicketsPerUser: 20,
  campaignBannerEn: DRAW_PICTURE,
  campaignBannerTh: DRAW_PICTURE,
  campaignImageEn: DRAW_PICTURE,
  campaignImageTh: DRAW_PICTURE,
  enableAnnouncementDate: '',
  expired: false,
  expiring: false,
  descriptionEn: '',
  descriptionTh: '',
  remainingTickets: 10,
  subHeadingEn: '',
  subHeadingTh: '',
}));

/** Each `referenceId` is a text, because the longest are too large for a JavaScript number. */
export const MY_TICKET_DETAILS_MOCK: LuckyDrawTicket[] = [
  { referenceId: '9007199254740993117', redeemedAt: '2024-08-13T05:42:37.242Z' },
  { referenceId: '482915730648201573', redeemedAt: '2024-08-13T03:18:52.904Z' },
  { referenceId: '73920481655203918', redeemedAt: '2024-08-12T11:07:14.518Z' },
  { referenceId: '1846203957712064', redeemedAt: '2024-08-12T09:55:40.031Z' },
  { referenceId: '650183927401586', redeemedAt: '2024-08-12T02:31:09.776Z' },
  { referenceId: '29074615832907', redeemedAt: '2024-08-11T13:46:28.163Z' },
  { referenceId: '5173940286615073942', redeemedAt: '2024-08-11T08:12:55.490Z' },
  { referenceId: '306258147990362815', redeemedAt: '2024-08-11T04:29:03.857Z' },
  { referenceId: '8461027395184620', redeemedAt: '2024-08-10T10:38:47.615Z' },
  { referenceId: '91738264051927', redeemedAt: '2024-08-10T07:51:06.282Z' },
];
