import { useAppSelector } from '@/core/storeHooks';
import { ItemCard } from '@/design/components/ItemCard';
import { getConsentBoolValue } from '@/tracking/consent';
import { selectPrivacyPrivacyList } from '../selectors';
import type { ConsentBadgeStatus } from '../types';

type Props = {
  accessibilityId: string;
  id: string;
  showNewBadge: boolean;
  badgeLabel: ConsentBadgeStatus | '';
  onReadMore: () => void;
  onToggle: () => void;
};

export function PrivacyItemCard({ id, ...card }: Props) {
  const consent = useAppSelector((state) => selectPrivacyPrivacyList(state).find((each) => each.id === id));
  if (!consent?.label) return null;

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
