import { useAppSelector } from '@/core/storeHooks';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';

/** Returns an empty text if there is no default card. Analytics events send this value as `tovakCard`. */
export const useDefaultCardNumber = () =>
  useAppSelector((state) => selectDefaultTovakMemberCard(state)?.cardNumber ?? '');
