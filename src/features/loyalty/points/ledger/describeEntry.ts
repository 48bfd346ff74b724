import { ownValue } from '@/core/ownValue';
import type { TextKey } from '@/localisation/textKey';
import { BADGE_VARIANTS } from '../../components/ProductBadge';
import { EventNameTypes } from '../../constants';
import type { Translate } from '../../monthNames';
import type { LedgerEntry } from '../../types';

const CHANNEL_NAMES: Record<string, TextKey> = {
  Quorex: 'loyalty.ledger.channelName.quorex',
  QUOREX: 'loyalty.ledger.channelName.quorex',
  POS: 'loyalty.ledger.channelName.pos',
  Trelmona_POD: 'loyalty.ledger.channelName.trelmona_pod',
  SFA: 'loyalty.ledger.channelName.sfa',
};

function getChannelName(channel: string | null | undefined, t: Translate) {
  const key = ownValue(CHANNEL_NAMES, channel);
  return key ? t(key) : channel || '-';
}

type Kind = {
  /** The title of the row. Without a `title`, the row shows the sales channel. */
  title?: TextKey;
  badge?: [BADGE_VARIANTS, TextKey];
  /**
   * Returns the text below the title. Without `reference`, the row shows the order number. If `reference` is null, the row has
   * no text below the title.
   */
  reference?: null | ((entry: LedgerEntry, t: Translate) => string);
};

function orderOrReference({ debit, reference_id, event_id }: LedgerEntry, t: Translate) {
  if (debit) return reference_id;
  return event_id ? t('loyalty.ledger.orderNumber', { orderId: event_id.split('-')[0] }) : '';
}

/** The texts that replace the order number in the ledger rows of these campaigns. */
const EVENT_NAMES_ENHANCEMENT = {
  FRESH_FOOD_CAMPAIGN: 'loyalty.ledger.event_name_enhancement.fresh_food',
  DRY_FOOD_CAMPAIGN: 'loyalty.ledger.event_name_enhancement.dry_food',
  PELVAR_CAMPAIGN: 'loyalty.ledger.event_name_enhancement.pelvar',
} as const;

const tierReward = (event: keyof typeof EVENT_NAMES_ENHANCEMENT): Kind => ({
  badge: [BADGE_VARIANTS.TIER_REWARD, 'loyalty.ledger.tier_reward'],
  reference: (_, t) => t(EVENT_NAMES_ENHANCEMENT[event]),
});
const badged = (variant: BADGE_VARIANTS, text: TextKey): Kind => ({
  badge: [variant, text],
  reference: null,
});

const KINDS: Record<EventNameTypes, Kind> = {
  PELVAR_CAMPAIGN: tierReward('PELVAR_CAMPAIGN'),
  FRESH_FOOD_CAMPAIGN: tierReward('FRESH_FOOD_CAMPAIGN'),
  DRY_FOOD_CAMPAIGN: tierReward('DRY_FOOD_CAMPAIGN'),
  REFUND_POINTS_FOR_UNFULFILLED_ORDERS: { title: 'points.refund' },
  REFUND_POINTS: { title: 'points.refund' },
  GENERATE_MEMBERSHIP_ID: { title: 'points.reward', reference: null },
  CAMPAIGN_REWARDS_REDEEM_POINTS: {
    reference: ({ reference_id }, t) =>
      t('loyalty.ledger.campaignRewardsVoucher', { voucherNumber: reference_id }),
  },
  LUCKY_DRAW_TICKET_REDEEM_POINTS: {
    reference: ({ event_id }, t) => t('loyalty.ledger.luckyDrawRef', { refNumber: event_id }),
  },
  PELVAR_MONTHLY_2024_CAMPAIGN: badged(BADGE_VARIANTS.PELVAR_REWARD, 'loyalty.ledger.pelvarReward'),
  PELVAR_PLUS_MONTHLY_2024_CAMPAIGN: badged(BADGE_VARIANTS.PELVAR_REWARD, 'loyalty.ledger.pelvarPlusReward'),
  OSTELO_CLUB_MONTHLY_2024_CAMPAIGN: badged(BADGE_VARIANTS.OSTELO_REWARD, 'loyalty.ledger.osteloReward'),
  OSTELO_CLUB_VKA_PLUS_MONTHLY_2024_CAMPAIGN: badged(
    BADGE_VARIANTS.OSTELO_PLUS_REWARD,
    'loyalty.ledger.osteloPlusReward',
  ),
  DEDUCT_POINTS_FOR_TAX: badged(BADGE_VARIANTS.DEDUCT_POINTS_FOR_TAX, 'loyalty.ledger.withHoldingTax'),
};

/** Returns the texts of a ledger row. If `showsCampaignChannel` is false, rows with a badge show no sales channel. */
export function describeEntry(
  entry: LedgerEntry,
  t: Translate,
  flags: { hasPelvarPlus: boolean; showsCampaignChannel: boolean },
) {
  const isUnknown =
    entry.event_name === EventNameTypes.PELVAR_PLUS_MONTHLY_2024_CAMPAIGN && !flags.hasPelvarPlus;
  const kind = isUnknown ? undefined : ownValue(KINDS, entry.event_name);
  const { title, badge, reference = orderOrReference } = kind ?? {};
  const channel = badge && !flags.showsCampaignChannel ? '' : getChannelName(entry.channel, t);
  return {
    title: title ? t(title) : channel,
    badge: badge && { type: badge[0], content: t(badge[1]) },
    reference: reference?.(entry, t) ?? '',
  };
}
