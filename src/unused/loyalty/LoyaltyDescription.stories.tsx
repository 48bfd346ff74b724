import { useDispatchWhen } from '@/core/useDispatchWhen';
import type { Story } from '@/design/story';
import { setLoyaltyPointsAction } from '@/features/loyalty/actions';
import { setMembershipCardsAction } from '@/features/membership/actions';
import { LoyaltyDescriptionV2 } from './LoyaltyDescription';

const cards = ['00100100100116', '00100100100224'].map((cardNumber, index) => ({
  id: cardNumber,
  cardNumber,
  isLinked: true,
  isDefault: index === 0,
}));

function WithTwoCards() {
  useDispatchWhen(true, () => setMembershipCardsAction(cards));
  useDispatchWhen(true, () => setLoyaltyPointsAction(2480));
  return <LoyaltyDescriptionV2 onChangeTovakCard={() => undefined} />;
}

export const stories: Story[] = [{ name: 'With two cards', fullScreen: true, render: WithTwoCards }];
