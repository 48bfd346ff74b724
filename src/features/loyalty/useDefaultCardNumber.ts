import { useAppSelector } from '@/core/storeHooks';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';

/** Returns the number of the default card, or an empty text if there is no default card. */
export const useDefaultCardNumber = () =>
  useAppSelector((state) => selectDefaultTovakMemberCard(state)?.cardNumber ?? '');
