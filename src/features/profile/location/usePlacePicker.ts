import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { REVERSE_GEOCODE } from '@/api/main/places';
import type { Place } from '@/api/types';
import { showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { currentPosition } from '@/device/system/position';
import type { Point } from '@/device/system/position.types';
import { type ChosenPlace, namesOf, placeLine } from '@/model/member/place';
import type { MapCentre } from '@/ui/map/WorldMap';

type PickerEvent =
  | 'find_location_permission_denied'
  | 'find_location_with_geocode'
  | 'find_location_with_geocode_error';

export type PlacePicker = ReturnType<typeof usePlacePicker>;

/** Nothing where there is no place, and when the request fails, which the client logs. */
async function placeAt(client: ApolloClient, point: Point): Promise<ChosenPlace | undefined> {
  const variables = { lat: String(point.latitude), lng: String(point.longitude) };
  const names = await client.query({ query: REVERSE_GEOCODE, variables, fetchPolicy: 'no-cache' }).then(
    ({ data }) => namesOf(data?.reverseGeocode),
    () => undefined,
  );
  return names && placeLine(names) ? { ...names, point } : undefined;
}

/** Gives `begin()`, which starts a request and gives a way to ask whether it is still the one that counts. */
function useNewestRequest() {
  const newest = useRef<object>(null);
  useEffect(() => () => void (newest.current = null), []);
  return () => {
    const request = {};
    newest.current = request;
    return () => newest.current === request;
  };
}

/** The three ways to a place: search, map and the device's position. Where they overlap, the last begun wins. */
export function usePlacePicker(track?: (event: PickerEvent) => void) {
  const client = useApolloClient();
  const [place, setPlace] = useState<ChosenPlace>();
  const [centre, setCentre] = useState<MapCentre>();
  const begin = useNewestRequest();
  const [attempt, locating] = useOneAtATime();

  const showOnMap = (point: Point) => setCentre((last) => ({ ...point, visit: (last?.visit ?? 0) + 1 }));

  function take(found: ChosenPlace | undefined) {
    if (!found) return showToast('Failed to get location from coordinates.', 'error');
    setPlace(found);
    track?.('find_location_with_geocode');
  }

  async function locate() {
    const counts = begin();
    const position = await currentPosition().catch((error) => appLogger.error('No position', error));
    if (position === 'denied') {
      showToast('Permission to access location was denied.', 'error');
      track?.('find_location_permission_denied');
      return false;
    }
    if (!position || !counts()) return false;

    showOnMap(position);
    const found = await placeAt(client, position);
    if (!counts()) return false;
    take(found);
    if (!found) track?.('find_location_with_geocode_error');
    return found !== undefined;
  }

  async function pickPoint(point: Point) {
    Keyboard.dismiss();
    const counts = begin();
    const found = await placeAt(client, point);
    if (counts()) take(found);
  }

  function pickResult(result: Place) {
    begin();
    const [longitude = 0, latitude = 0] = result.geo.coordinates;
    setPlace({ ...namesOf(result), point: { latitude, longitude } });
    showOnMap({ latitude, longitude });
  }

  function clear() {
    begin();
    setPlace(undefined);
  }

  /** Says whether the device's position has become the place. */
  const findLocation = () => attempt(locate);

  return { place, centre, locating, findLocation, pickPoint, pickResult, clear };
}
