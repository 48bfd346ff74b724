import { useAppSelector } from '@/core/storeHooks';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';

/** Empty without a default card, which is how events carry it as `tovakCard`. */
export const useDefaultCardNumber = () =>
  useAppSelector((state) => selectDefaultTovakMemberCard(state)?.cardNumber ?? '');
