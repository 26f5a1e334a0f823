import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import MapView from 'react-native-maps';
import { settings } from '@/device/settings';
import type { MapProps } from './SystemMap.types';

function KeyedMap({ ref, onReady, onPress }: MapProps) {
  const map = useRef<MapView>(null);
  useImperativeHandle(ref, () => ({ animateToRegion: (...move) => map.current?.animateToRegion(...move) }));
  return (
    <MapView
      ref={map}
      style={StyleSheet.absoluteFill}
      onMapReady={onReady}
      onPress={({ nativeEvent }) => onPress?.(nativeEvent.coordinate)}
      // A tap on a shop or a park is reported apart.
      onPoiClick={({ nativeEvent }) => onPress?.(nativeEvent.coordinate)}
    />
  );
}

/** The platform's own map, where there is one. Android ends an app that draws it without a key. */
export const SystemMap = settings.GOOGLE_MAPS_API_KEY ? KeyedMap : undefined;
