import type { CurrentPosition } from './position.types';

// The time that the member takes over the browser's question doesn't count.
const roughly = { enableHighAccuracy: false, maximumAge: 60_000, timeout: 15_000 };

export const currentPosition: CurrentPosition = () =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      (error) => (error.code === error.PERMISSION_DENIED ? resolve('denied') : reject(error)),
      roughly,
    ),
  );
