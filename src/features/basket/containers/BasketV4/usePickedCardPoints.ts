import { useIsFocused } from '@react-navigation/native';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { getCustomerMembershipCardAction } from '@/features/loyalty/actions';
import { selectMemberCardForCheckout } from '@/features/loyalty/selectors';
import { selectCardsWithPoints, selectDefaultTovakMemberCard } from '@/features/membership/selectors';

/** The balance of the card that pays, unless that is the default one: the basket service tells only that card's. */
export function usePickedCardPoints() {
  const isFocused = useIsFocused();
  const picked = useAppSelector(selectMemberCardForCheckout)?.cardNumber;
  const defaultCard = useAppSelector(selectDefaultTovakMemberCard);
  const cards = useAppSelector(selectCardsWithPoints);
  const isOtherCard = picked !== undefined && picked !== defaultCard?.cardNumber;
  useDispatchWhen(isOtherCard && isFocused, () => getCustomerMembershipCardAction(), [picked]);
  return isOtherCard ? (cards.find(({ cardNumber }) => cardNumber === picked)?.total_points ?? 0) : undefined;
}
