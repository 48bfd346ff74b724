import { useTranslation } from 'react-i18next';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { noEffect, type Story } from '@/design/story';
import { setUserVerificationListAction, setUserVerificationLoadingAction } from '@/features/loyalty/actions';
import { CampaignAchievementProgressSection } from '@/features/loyalty/campaigns/components/CampaignAchievementProgressSection';
import { CampaignTierCarouselList } from '@/features/loyalty/campaigns/components/CampaignTierCarousel';
import { CampaignDetailsBlock } from '@/features/loyalty/campaigns/components/multiTierProgressBars';
import {
  isTaxed,
  mapCampaignAchievementProgressSectionProps,
} from '@/features/loyalty/campaigns/progressProps';
import { CampaignSignUpContentV2 } from '@/features/loyalty/campaigns/signUp/CampaignSignUpContentV2';
import { UserVerificationModalContent } from '@/features/loyalty/campaigns/signUp/UserVerificationModalContent';
import {
  CAMPAIGN_2025_MOCK,
  CAMPAIGN_DETAILS_2025_MOCK,
  CAMPAIGN_TIER_CAROUSEL_ITEM_MOCK,
  getListCertificateId,
} from '../mocks/loyalty/campaigns';
import { OSTELO_CLUB_MONTHLY_RESPONSE_MOCK, PELVAR_MONTHLY_RESPONSE_MOCK } from '../mocks/loyalty/spending';

function TopTiers() {
  const { t } = useTranslation();
  return [PELVAR_MONTHLY_RESPONSE_MOCK, OSTELO_CLUB_MONTHLY_RESPONSE_MOCK].map((record) => (
    <CampaignAchievementProgressSection
      key={record.campaignName}
      {...mapCampaignAchievementProgressSectionProps(record, t)}
      showTax={isTaxed(record.campaignName)}
      onPress={noEffect}
    />
  ));
}

function IdentityCheck() {
  useDispatchWhen(true, () => setUserVerificationListAction({ ...getListCertificateId, customerName: '' }));
  useDispatchWhen(true, () => setUserVerificationLoadingAction(false));
  return (
    <UserVerificationModalContent
      campaignName={getListCertificateId.campaignName}
      onConfirm={noEffect}
      onClose={noEffect}
    />
  );
}

export const stories: Story[] = [
  { name: 'top tiers', render: TopTiers },
  {
    name: 'challenges',
    render: () =>
      CAMPAIGN_DETAILS_2025_MOCK.map((each) => (
        <CampaignDetailsBlock key={each.campaignCode} campaignDetail={each} />
      )),
  },
  {
    name: 'tier carousel',
    render: () => <CampaignTierCarouselList items={CAMPAIGN_TIER_CAROUSEL_ITEM_MOCK} />,
  },
  { name: 'identity check', fullScreen: true, render: IdentityCheck },
  ...CAMPAIGN_2025_MOCK.map((campaign) => ({
    name: campaign.title,
    fullScreen: true,
    render: () => <CampaignSignUpContentV2 campaignDetails={campaign} onConfirm={noEffect} />,
  })),
];
