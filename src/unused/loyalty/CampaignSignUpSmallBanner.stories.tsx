import { inLanguage, type Story } from '@/design/story';
import { CampaignSignUpSmallBanner } from './CampaignSignUpSmallBanner';

export const stories: Story[] = [
  {
    name: 'Invitation',
    render: () => (
      <CampaignSignUpSmallBanner
        isVisible
        description={inLanguage(
          'Join Pelvar and earn more points every month',
          'เข้าร่วมเพลวาร์ รับพอยท์เพิ่มทุกเดือน',
        )}
        onAccept={() => undefined}
      />
    ),
  },
];
