import { useIsFocused } from '@react-navigation/native';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import type { Basket } from '@/features/basket/types';
import { getCustomerMembershipCardAction } from '@/features/loyalty/actions';
import { selectMemberCardForCheckout } from '@/features/loyalty/selectors';
import { selectCardsWithPoints, selectDefaultTovakMemberCard } from '@/features/membership/selectors';

/** The balance of the card that pays, nothing while it is unknown. The full basket tells only the default card's. */
export function usePayingPoints({ isTovakUser, availableLoyaltyPoints }: Basket) {
  const isFocused = useIsFocused();
  const picked = useAppSelector(selectMemberCardForCheckout)?.cardNumber;
  const defaultCard = useAppSelector(selectDefaultTovakMemberCard);
  const cards = useAppSelector(selectCardsWithPoints);
  const isOtherCard = picked !== undefined && picked !== defaultCard?.cardNumber;
  useDispatchWhen(isOtherCard && isFocused, () => getCustomerMembershipCardAction(), [picked]);
  if (isOtherCard) return cards.find(({ cardNumber }) => cardNumber === picked)?.total_points;
  return (isTovakUser && availableLoyaltyPoints) || 0;
}
