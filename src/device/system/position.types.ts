/** In degrees. */
export type Point = { latitude: number; longitude: number };

/** Asks for the permission if need be. Rejects when the device may tell its position, but can't. */
export type CurrentPosition = () => Promise<Point | 'denied'>;
