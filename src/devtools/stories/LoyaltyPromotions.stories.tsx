import { leaveStory, type Story } from '@/design/story';
import {
  GroupCampaignsProgress,
  PromotionStatusCard,
} from '@/features/loyalty/promotions/basket/PromotionStatusCard';
import { QorPointsPromotionDetailBottomSheet } from '@/features/loyalty/promotions/basket/QorPointsPromotionDetailBottomSheet';
import { BrandPromotionItem } from '@/features/loyalty/promotions/landing/BrandPromotionItem';
import { LoyaltyBrandPromotionBanner } from '@/features/loyalty/promotions/landing/LoyaltyBrandPromotionBanner';
import {
  GROUP_CAMPAIGNS_MOCK,
  MEGA_LANDING_STRUCTURE_DATA_MOCK,
  QOR_POINTS_PROMOTIONS_DISABLED_MOCK,
  QOR_POINTS_PROMOTIONS_ONGOING_MOCK,
} from '../mocks/loyalty/promotions';

const group = {
  groupName: 'Kitchen offers',
  groupNameTh: 'โปรโมชันสำหรับครัว',
  promotions: GROUP_CAMPAIGNS_MOCK,
};

const Cards = () =>
  [...QOR_POINTS_PROMOTIONS_ONGOING_MOCK, ...QOR_POINTS_PROMOTIONS_DISABLED_MOCK].map(
    (promotion, position) => <PromotionStatusCard key={position} promotion={promotion} />,
  );

export const stories: Story[] = [
  { name: 'applied, ongoing and disabled', render: Cards },
  { name: 'group', render: () => <GroupCampaignsProgress groupPromotions={group} /> },
  ...['THRESHOLD', 'TIERED'].map((conditionType) => ({
    name: `details, ${conditionType.toLowerCase()}`,
    fullScreen: true,
    render: () => (
      <QorPointsPromotionDetailBottomSheet
        visible
        promotion={{ ...GROUP_CAMPAIGNS_MOCK[0], conditionType }}
        onClose={leaveStory}
      />
    ),
  })),
  {
    name: 'brand card',
    render: () => <BrandPromotionItem item={MEGA_LANDING_STRUCTURE_DATA_MOCK} index={0} entryPoint="" />,
  },
  {
    name: 'brand banner',
    render: () => <LoyaltyBrandPromotionBanner brand={MEGA_LANDING_STRUCTURE_DATA_MOCK} />,
  },
];
