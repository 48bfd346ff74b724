import { ItemCard } from '@/design/components/ItemCard';
import { getConsentBoolValue } from '@/tracking/consent';
import type { ConsentBadgeStatus, ConsentOption } from '../types';

type Props = {
  accessibilityId: string;
  consent: ConsentOption;
  showNewBadge: boolean;
  badgeLabel: ConsentBadgeStatus | '';
  onReadMore: () => void;
  onToggle: () => void;
};

export function PrivacyItemCard({ consent, ...card }: Props) {
  if (!consent.label) return null;

  return (
    <ItemCard
      {...card}
      title={consent.label}
      description={consent.description}
      numberOfDescriptionLines={2}
      renderToogle
      renderToogleAccessibility={`privacy_list_item_${card.accessibilityId}_switcher_container`}
      isCheckedToogle={getConsentBoolValue(consent)}
    />
  );
}
