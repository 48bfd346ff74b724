// Unused. Instead, the stories of the components use the sample records in `devtools/mocks`.
import { bank } from '@/devtools/mocks/bankInfo';
import { ladder, purchases } from '@/devtools/mocks/loyalty/spending';
import {
  CampaignTiersProgressType,
  CampaignTiersRewardType,
  AchievementCampaingsNames as Names,
} from '@/features/loyalty/loyaltyEnums';
import type {
  CampaignSpending,
  CodeActivation,
  ExpiringPoints,
  SpendingHistory,
} from '@/features/loyalty/types';

/**
 * Lets the tier rows below name a status directly. This reads the enum when the module loads, so
 * it must stay a value import and cannot move to `import type`.
 */
const { NOT_STARTED, IN_PROGRESS, COMPLETED } = CampaignTiersProgressType;

/**
 * This response and the next hold the same `bank` object under different keys, so a change made to
 * it through one also shows in the other.
 */
export const bankInfoUpdateMockResponseData = { data: { updateCustomerBankInfo: bank } };
export const bankInfoSyncMockResponseData = { data: { syncCustomerBankInfoWithMedusa: bank } };

export const GET_POINTS_MOCK: { points: number; expiringPoints: ExpiringPoints[] } = {
  points: 20,
  expiringPoints: [{ points: 100, expiryDate: '' }],
};

export const GET_WELCOME_POINTS_REWARD_MOCK = { isWelcomePointRewarded: false, points: 0 };

export const PROMOTION_TIERED_TYPE_DATA_MOCK = [
  { tierCrossed: true, isOngoing: false, title: '', description: '' },
];

/**
 * The tier ranges meet without a gap: one ends at 29,999 and the next starts at 30,000. The top
 * tier has `null` in place of an upper amount.
 */
export const PELVAR_QUARTERLY: CampaignSpending = {
  totalAmount: 45_000,
  customerId: '8896287',
  monthThreshold: 10_000,
  campaignName: Names.PELVAR_QUARTERLY,
  maxCap: '900',
  active: true,
  totalAmountQuarterly: ['10', '11', '12'].map((month) => ({ month, totalAmount: 10_000 })),
  tiers: ladder(CampaignTiersRewardType.POINTS, [
    ['TIER_0', 0, 29_999, 0, NOT_STARTED],
    ['TIER_1', 30_000, 59_999, 300, IN_PROGRESS],
    ['TIER_2', 60_000, 89_999, 600, IN_PROGRESS],
    ['TIER_3', 90_000, null, 900, COMPLETED],
  ]),
};

/**
 * Spreading `purchases` twice repeats the same objects, not copies of them. `totalRecords` is a
 * fixed number and does not follow the length of the list.
 */
export const CAMPAIGN_SPENDING_HISTORY_MOCK: SpendingHistory = {
  customerID: '333444555',
  campaignName: Names.OSTELO_CLUB_MONTHLY_2024,
  amount: '1400',
  startDate: '2024-01-31',
  endDate: '2024-02-28',
  campaignTransactionDetails: [...purchases, ...purchases],
  totalRecords: 2,
};

export const ACTIVATE_WELCOME_CAMPAIGN_KIT_RESPONSE_MOCK: CodeActivation = {
  campaignSlug: 'welcomeKitOct15',
  activationStatus: true,
};
