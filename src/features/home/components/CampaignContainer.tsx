import { inOneGo, Later } from '@/core/Later';
import { lazyPart } from '@/core/lazyPart';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';

const CampaignSignUpBanner = lazyPart(
  async () => (await import('@/features/loyalty/campaigns/signUp/CampaignSignUpBanner')).CampaignSignUpBanner,
);

/** A visitor does not fetch the banners' code. */
export function CampaignContainer() {
  const isSignedIn = useAppSelector((state) => Boolean(selectAccountAccessToken(state)));
  return <Later wait={inOneGo}>{isSignedIn && <CampaignSignUpBanner />}</Later>;
}
