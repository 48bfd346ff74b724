import type { EstimatedPointsDetail, PromotionSuggestion } from '@/features/basket/types';
import type { Locale } from '@/localisation/language';
import type { CampaignTiers, CampaignTiersProgressType, CampaignTiersRewardType } from './loyaltyEnums';

type Texts<Field extends string> = Record<Field, string>;
type Translated<Field extends string> = Texts<`${Field}En` | `${Field}Th`>;
type Period = { startDate: string; endDate: string };

export type PageRequest = { page: number; pageSize: number };
export type RecordPage<Item> = { data?: Item[] | null; totalRecords: number; isFirstPage?: boolean };

// Points and ledger

export type ExpiringPoints = { points: number; expiryDate: string };

export type LedgerEntry = {
  id: string;
  orderId: string | null;
  event_id: string;
  debit: number | null;
  credit: number | null;
  channel: string;
  reference_id: string;
  customer_id: string;
  expires_at: string | null;
  status: string;
  e_id: string;
  event_name: string;
  event_type: string;
  created_at: string;
};

export type LedgerMonth = Period & { ledgerPointList: LedgerEntry[] };
export type LedgerHistory = { ledgerList: LedgerMonth[]; lastUpdated: string; isLimitReached: boolean };
export type LedgerView = LedgerHistory & { loading: boolean; loadingMore: boolean; page: number };

export type TaxDocument = { signedUrl: string; documentId: string };

// Campaigns

export type CampaignTier = {
  name: CampaignTiers;
  from: number;
  /** Null for a top tier without an upper limit. */
  to?: number | null;
  rewardType: CampaignTiersRewardType;
  rewardValue: number;
  progress: CampaignTiersProgressType;
};

export type CampaignSpending = {
  totalAmount: number;
  customerId: string;
  campaignName: string;
  maxCap?: number | string | null;
  active?: boolean;
  monthThreshold?: number | null;
  tiers: CampaignTier[];
  totalAmountQuarterly?: { month: string; totalAmount: number }[];
  actualCampaignName?: string;
  actualTiers?: CampaignTier[];
  groupId?: string;
  groupOrder?: number;
  estimatedPoints?: number;
  eligibleForNextLevel?: boolean;
  nextLevelCampaign?: { name: string } | null;
};

export type UserCampaign = {
  campaignName: string;
  isEligible: boolean;
  isRegistered: boolean;
  isReRegistrationRequired?: boolean;
  campaignRegistrationLastDate: string;
};

type TierCard = Texts<'code' | 'title'> & { iconURL: string | null; points: number; salesTarget: number };

export type CampaignRegistration = Texts<
  'campaignCode' | 'title' | 'cardDesc' | 'bannerDesc' | 'iconURL' | 'rejoinText' | 'cta'
> & {
  registration: Texts<'title' | 'desc' | 'bannerURL'> & {
    highlights: { title: string; info: string[] };
    tierIdx: number;
    label: Texts<'point' | 'sales' | 'points'>;
  };
  theme: { colors: { pointsTextColor: string } };
  tiers: TierCard[];
  mechanic: Texts<'title' | 'info'>;
};

export type CustomerCampaignDetails = Texts<
  'campaignCode' | 'campaignTitle' | 'iconURL' | 'date' | 'tax' | 'mechanic'
> & {
  tiers: TierCard[];
  progress: number;
  current: TierCard & { sales: number; earn: string };
  next: (TierCard & Texts<'earn' | 'tierSpend'>) | null;
  theme: { colors: { progressBarColor: string } };
};

/** Rows whose texts the service has sent in this language. */
export type InLanguage<Row> = { language: Locale; rows: Row[] };

export type CertificateList = Texts<'customerName' | 'address' | 'campaignName' | 'cardNumber'> & {
  certificates: { maskedID: string; certificateTypeID: string; checksum: string; valid: boolean }[];
};

/** `month` is "0" for January, and the first `page` is "1". */
export type SpendingHistoryRequest = Texts<'campaignName' | 'month' | 'year' | 'page'> & {
  limit?: string;
  sort?: string;
};

export type SpendingHistory = Period & {
  customerID: string;
  campaignName: string;
  amount: string;
  campaignTransactionDetails: {
    transactionId: number | string | null;
    channel: string;
    date: string;
    amount: string;
    storeId: string;
  }[];
  totalRecords: number;
};

export type Purchase = SpendingHistory['campaignTransactionDetails'][number];

// Rewards

export type CodeActivation = { campaignSlug: string; activationStatus: boolean };

export type Reward = Texts<
  | 'name'
  | 'nameEn'
  | 'nameTh'
  | 'cmsIdentifier'
  | 'cmsIdentifierTh'
  | 'campaignImageUrl'
  | 'campaignImageUrlTh'
  | 'endDate'
> & { channels: string[] };

/** Something that customers can get for points: a voucher, or a ticket in a lucky draw. */
type Offer = Period &
  Translated<'subHeading' | 'description' | 'campaignImage' | 'campaignBanner'> & {
    id: string;
    campaignId: string;
    points: number;
    isActive: boolean;
    expired: boolean;
    expiring: boolean;
  };

export type RewardCampaign = Offer &
  Translated<'heading'> & {
    maxVouchersPerUser: number;
    maxVouchersPerCampaign: number;
    hasVoucher: boolean;
    /** The number of vouchers that the customer has. */
    vouchers: number;
    oversubscribed: boolean;
  };

export type RewardCampaignList = { totalRecords?: number; records?: number; campaigns?: RewardCampaign[] };
export type RewardVoucher = Texts<
  'id' | 'voucherId' | 'campaignId' | 'customerId' | 'created' | 'updated' | 'status'
>;

// Lucky draws

export type LuckyDraw = Offer & {
  campaignName: string;
  campaignNameTh: string;
  maxTicketsPerCampaign: number;
  maxTicketsPerUser: number;
  remainingTickets: number;
  /** Despite its name, this is the day on which the winners are announced. Empty if no day is set. */
  enableAnnouncementDate: string;
};

export type JoinedLuckyDraw = Period &
  Translated<'campaignBanner' | 'campaignImage'> &
  Pick<LuckyDraw, 'id' | 'campaignName' | 'campaignNameTh' | 'enableAnnouncementDate'> & {
    ticketCount: number;
  };

export type LuckyDrawTicket = { referenceId: string; redeemedAt: string };
export type Tickets<Item> = { totalTickets: number; data: Item[] };

export type WinnerAnnouncement = {
  winnerInfo?: (Texts<'campaignId' | 'campaignName' | 'campaignNameTh'> & {
    winner: Texts<'ticketReferenceId' | 'customerName'>[];
    wonPrize: boolean;
  })[];
  claimPrizeInstructions?: Translated<'instructions'>;
};

export type JoinResponse = { error: boolean; success: boolean; ticketReferenceId?: string | null } & Partial<
  Translated<'errorMessage'>
>;

// Promotions

/** The dates have the format "DD-MM-YYYY". */
export type ComplexPromotion = Period &
  Texts<'itemId' | 'promoId' | 'title' | 'description' | 'type' | 'subType'> & {
    meta?: Texts<'promoType' | 'promoAdviseDesc' | 'conditionType' | 'targetType'> & {
      rewardType: number;
      targetValue: number;
      list: { itemIds: string[]; itemTargetType: string; itemTargetValue: number }[];
      rewardValue: number;
      maxPerInvoice: number;
      maxPerCustomer: number;
      isTargeted: boolean;
    };
  };

export type ComplexPromotionEntry = {
  promoAdvice?: ComplexPromotion[];
  loading?: boolean;
  /** The language and the stores for which the promotions were loaded. */
  scope?: string;
};

export type EstimatedPointsSheet = { visible: boolean; estimatedPoints: EstimatedPointsDetail[] };
export type PromotionDetailsSheet = { visible: boolean; promotion: PromotionSuggestion | null };
