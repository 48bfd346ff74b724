import { useTranslation } from 'react-i18next';
import { BADGE_VARIANTS, ProductBadge } from '../../components/ProductBadge';
import type { RewardCampaign } from '../../types';

const BADGES = [
  ['expired', BADGE_VARIANTS.EXPIRED],
  ['oversubscribed', BADGE_VARIANTS.OVERSUBSCRIBED],
  ['expiring', BADGE_VARIANTS.EXPIRING],
] as const;

/**
 * Shows the most important state of a campaign, for example that it is sold out. Renders nothing if the campaign has no special
 * state.
 */
export function CampaignBanner({ campaign }: { campaign: RewardCampaign }) {
  const { t } = useTranslation();
  const badge = BADGES.find(([state]) => campaign[state]);
  return badge ? <ProductBadge type={badge[1]} content={t(`loyalty.label.${badge[0]}`)} /> : null;
}
