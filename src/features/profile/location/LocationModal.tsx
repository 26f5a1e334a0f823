import { SPOTLIGHTS } from '@/api/main/credits';
import { useProfile } from '@/core/members/useProfile';
import { useTrack } from '@/core/members/useTrack';
import { useClose } from '@/core/navigation/useClose';
import { stampFilter } from '@/core/stores/useFilter';
import { useOneAtATime } from '@/core/useOneAtATime';
import { useUpdateProfile } from '@/features/profile/useUpdateProfile';
import { usablePosition } from '@/model/member/distances';
import { type ChosenPlace, isRough, locationOf, namesOf, sameNames } from '@/model/member/place';
import { PlaceDialog } from './PlaceDialog';
import { usePlacePicker } from './usePlacePicker';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    LocationModal: undefined;
  }
}

/** Sets the member's own location. */
export function LocationModal() {
  const close = useClose();
  const track = useTrack();
  const location = useProfile().profile?.location;
  const picker = usePlacePicker(track);
  const [updateProfile] = useUpdateProfile();
  const [attempt, saving] = useOneAtATime();

  const { place } = picker;
  const stored = { names: namesOf(location), point: usablePosition(location?.geo) };
  // The same town is news too when the profile has its name only, or tells more than the town.
  const isKnown = stored.point !== undefined && isRough(stored.point);
  const isNews = place !== undefined && !(isKnown && sameNames(place, stored.names));

  function save(chosen: ChosenPlace) {
    function onSuccess() {
      stampFilter();
      close();
      track('location_updated', { country: chosen.country, city: chosen.city });
    }
    return updateProfile(
      { location: locationOf(chosen) },
      { success: 'Location updated.', refetch: [SPOTLIGHTS], onSuccess },
    );
  }

  return (
    <PlaceDialog
      picker={picker}
      start={stored}
      onCancel={close}
      save={{
        disabled: !isNews,
        loading: saving,
        onPress: () => place && attempt(() => save(place)),
      }}
    />
  );
}
