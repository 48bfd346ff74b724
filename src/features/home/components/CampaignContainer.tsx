import { View } from 'react-native';
import { inOneGo, Later } from '@/core/Later';
import { lazyPart } from '@/core/lazyPart';
import { useAppSelector } from '@/core/storeHooks';
import { selectSessionId } from '@/features/auth/selectors';
import { selectInvitationsHeight } from '../selectors';

const Invitations = lazyPart(async () => (await import('./Invitations')).Invitations);

/** A visitor does not fetch the invitations' code. A member's keep their place from the first frame. */
export function CampaignContainer() {
  const isSignedIn = useAppSelector((state) => Boolean(selectSessionId(state)));
  const place = <View style={{ height: useAppSelector(selectInvitationsHeight) }} />;
  return (
    isSignedIn && (
      <Later wait={inOneGo} fallback={place}>
        <Invitations place={place} fallback={place} />
      </Later>
    )
  );
}
