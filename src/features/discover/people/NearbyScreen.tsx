import { NEARBY_PEOPLE } from '@/api/main/people';
import { useLocale } from '@/core/language/useLocale';
import { FilteredPeople } from './FilteredPeople';
import { LocationGate } from './gates';

declare module '@/core/navigation/routes' {
  interface Routes {
    /** The drawer's area. */
    Nearby: undefined;
    NearbyScreen: undefined;
  }
}

export function NearbyScreen() {
  const { t } = useLocale();
  return (
    <FilteredPeople
      query={NEARBY_PEOPLE}
      Gate={LocationGate}
      noPeopleTitle={t('No nearby people matching your filters found for your current location.')}
      pressEvent="nearby_people_user_pressed"
      adRandom={0.5}
    />
  );
}
