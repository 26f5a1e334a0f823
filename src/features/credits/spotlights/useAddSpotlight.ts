import { useApolloClient } from '@apollo/client/react';
import { currentMe } from '@/core/members/useMe';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { hapticImpactLight } from '@/device/system/haptics';
import { isRunning } from '@/features/credits/running';

/** Gives the press of a button that puts the member in the spotlight. */
export function useAddSpotlight() {
  const client = useApolloClient();
  const track = useTrack();

  return () => {
    const me = currentMe(client);
    if (!me) return;
    if (!me.profilePhotoUploadId) return openModal('PhotoModal', { type: 'profile' });
    track('add_spotlight_pressed');
    hapticImpactLight();
    if (isRunning(me.spotlightOfferExpireDate)) navigate('SpotlightOfferScreen');
    else openModal('SpotlightModal');
  };
}
