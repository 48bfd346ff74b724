import { useState } from 'react';
import { inOneGo, Later } from '@/core/Later';
import { lazyPart } from '@/core/lazyPart';
import { useAppSelector } from '@/core/storeHooks';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { selectSessionId } from '@/features/auth/selectors';
import { selectInvitationsHeight } from '../selectors';

const Invitations = lazyPart(async () => (await import('./Invitations')).Invitations);

const CARD = [
  {
    key: 'card',
    flex: 1,
    marginHorizontal: spaces.tds_global_space_16,
    marginVertical: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_8,
  },
];

/** Reserves the space for a member's invitations from the first frame. */
function MembersInvitations() {
  // Reads the stored height only once. If it changes while the page is visible, the new height is used at the next start, so
  // that the content does not move.
  const [height] = useState(useAppSelector(selectInvitationsHeight));
  const place = height > 0 && <CommonSkeletonPlaceholder layout={CARD} containerStyle={{ height }} />;
  return (
    <Later wait={inOneGo} fallback={place}>
      <Invitations place={place} fallback={place} />
    </Later>
  );
}

/** Renders nothing for visitors, so that the code of the invitations is not loaded for them. */
export function CampaignContainer() {
  return useAppSelector((state) => Boolean(selectSessionId(state))) && <MembersInvitations />;
}
