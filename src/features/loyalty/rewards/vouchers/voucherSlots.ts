import type { RewardCampaign, RewardVoucher } from '../../types';
import { REDEEM_VOUCHER_ERROR_HANDLING, VoucherBarcodeStatus } from '../rewardVoucherConstants';

/** Returns the unused vouchers, then a null for each voucher that the customer can still buy, then the used vouchers. */
export function voucherSlots(campaign: RewardCampaign, held: RewardVoucher[]): (RewardVoucher | null)[] {
  const isUnused = ({ status }: RewardVoucher) => status === VoucherBarcodeStatus.UNUSED;
  const isClosed = campaign.expired || campaign.oversubscribed;
  const open = isClosed ? 0 : Math.max(campaign.maxVouchersPerUser - held.length, 0);
  return [
    ...held.filter(isUnused),
    ...Array.from({ length: open }, () => null),
    ...held.filter((voucher) => !isUnused(voucher)),
  ];
}

const FINAL_REFUSALS: string[] = [
  REDEEM_VOUCHER_ERROR_HANDLING.USER_OVERSUBSCRIBED_ERROR,
  REDEEM_VOUCHER_ERROR_HANDLING.CAMPAIGN_OVERSUBSCRIBED_ERROR,
  REDEEM_VOUCHER_ERROR_HANDLING.LOW_POINTS_BALANCE_ERROR,
];

export const canBuyVoucher = (campaign: RewardCampaign, held: RewardVoucher[], errorType: string) =>
  !campaign.expired &&
  !campaign.oversubscribed &&
  held.length < campaign.maxVouchersPerUser &&
  !FINAL_REFUSALS.includes(errorType);
