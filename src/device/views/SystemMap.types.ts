import type { Ref } from 'react';
import type { Point } from '@/device/system/position.types';

/** A centre, and how many degrees around it are in view at least. */
export type Region = Point & { latitudeDelta: number; longitudeDelta: number };

/** A plain pin. Its label is for screen readers. */
export type MapMarker = Point & { id: string; label: string; onPress?: () => void };

export type MapHandle = { animateToRegion: (region: Region, duration: number) => void };

export type MapProps = {
  ref: Ref<MapHandle>;
  /** From then on the map can be moved. */
  onReady: () => void;
  onPress?: (point: Point) => void;
  /** What it shows before any move. Read once. */
  firstRegion?: Region;
  markers?: MapMarker[];
  /** How much of its foot something else covers: its buttons stand above that. */
  coveredFoot?: number;
  /** It can't be touched, and shows no controls. */
  preview?: boolean;
};
