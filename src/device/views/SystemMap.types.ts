import type { Ref } from 'react';
import type { Point } from '@/device/system/position.types';

/** A centre, and how many degrees around it are in view at least. */
export type Region = Point & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = { animateToRegion: (region: Region, duration: number) => void };

export type MapProps = {
  ref: Ref<MapHandle>;
  /** From then on the map can be moved. */
  onReady: () => void;
  onPress?: (point: Point) => void;
  /** It can't be touched, and shows no controls. */
  preview?: boolean;
};
