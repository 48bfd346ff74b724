import { useDispatchWhen } from '@/core/useDispatchWhen';
import { leaveStory, noEffect, type Story } from '@/design/story';
import { setRedeemedTicketsForCampaignAction } from '@/features/loyalty/actions';
import { LuckyDrawCampaignCard } from '@/features/loyalty/luckyDraw/components/LuckyDrawCampaignCard';
import { TicketSheet } from '@/features/loyalty/luckyDraw/components/TicketSheet';
import { RewardCard } from '@/features/loyalty/rewards/center/RewardCard';
import { LUCKY_DRAW_MOCK, MY_TICKET_DETAILS_MOCK, myRewardsList } from '../mocks/loyalty/rewards';

function Tickets() {
  const [draw] = LUCKY_DRAW_MOCK;
  const count = MY_TICKET_DETAILS_MOCK.length;
  useDispatchWhen(true, () =>
    setRedeemedTicketsForCampaignAction({ data: MY_TICKET_DETAILS_MOCK, totalRecords: count }),
  );
  return draw && <TicketSheet draw={{ ...draw, ticketCount: count }} onClosed={leaveStory} />;
}

export const stories: Story[] = [
  {
    name: 'my rewards',
    render: () =>
      myRewardsList.map((reward) => (
        <RewardCard key={reward.name} reward={reward} isOver={reward.endDate < '2024'} />
      )),
  },
  {
    name: 'lucky draws',
    render: () =>
      LUCKY_DRAW_MOCK.map((draw) => (
        <LuckyDrawCampaignCard key={draw.id} luckyDrawCampaign={draw} joinCampaign={noEffect} />
      )),
  },
  { name: 'tickets', fullScreen: true, render: Tickets },
];
