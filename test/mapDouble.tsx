import { useEffect, useImperativeHandle } from 'react';
import type { Point } from '@/device/system/position.types';
import type { MapHandle, MapProps } from '@/device/views/SystemMap.types';

/** Every move that a map was asked to make. */
export const mapMoves = jest.fn<void, Parameters<MapHandle['animateToRegion']>>();

let press: MapProps['onPress'];

/** Taps the map that was drawn last. */
export const tapMap = (point: Point) => press?.(point);

export function SystemMap({ ref, onReady, onPress, markers }: MapProps) {
  useImperativeHandle(ref, () => ({ animateToRegion: mapMoves }));
  useEffect(onReady, [onReady]);
  useEffect(() => {
    press = onPress;
  }, [onPress]);
  return markers?.map(({ id, label, onPress: tap }) => <button key={id} aria-label={label} onClick={tap} />);
}
