import type { UserListFragment } from '@/api/types';
import type { Point } from '@/device/system/position.types';
import type { Region } from '@/device/views/SystemMap.types';
import type { Maybe } from '@/model/maybe';

export type Place = Maybe<NonNullable<UserListFragment['profile']>['location']>;

export function pointOf(place: Place): Point {
  const [longitude = 0, latitude = 0] = place?.geo?.coordinates ?? [];
  return { latitude, longitude };
}

/** Its centre lies to the south, so that the point shows above the panel. */
export const closeView = ({ latitude, longitude }: Point): Region => ({
  latitude: latitude - 1,
  longitude,
  latitudeDelta: 5,
  longitudeDelta: 5,
});

export const wideView = (point: Point): Region => ({ ...point, latitudeDelta: 100, longitudeDelta: 100 });
