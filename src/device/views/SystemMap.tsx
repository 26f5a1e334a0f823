import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker } from 'react-native-maps';
import { phoneSettings } from '@/device/phoneSettings';
import type { MapProps } from './SystemMap.types';

function KeyedMap({ ref, onReady, onPress, firstRegion, markers }: MapProps) {
  const map = useRef<MapView>(null);
  useImperativeHandle(ref, () => ({ animateToRegion: (...move) => map.current?.animateToRegion(...move) }));
  return (
    <MapView
      ref={map}
      style={StyleSheet.absoluteFill}
      initialRegion={firstRegion}
      moveOnMarkerPress={false}
      toolbarEnabled={false}
      onMapReady={onReady}
      onPress={({ nativeEvent }) => onPress?.(nativeEvent.coordinate)}
      // A tap on a shop or a park is reported apart.
      onPoiClick={({ nativeEvent }) => onPress?.(nativeEvent.coordinate)}
    >
      {markers?.map(({ id, label, onPress: onMarkerPress, ...point }) => (
        <Marker key={id} coordinate={point} accessibilityLabel={label} onPress={() => onMarkerPress?.()} />
      ))}
    </MapView>
  );
}

/** The platform's own map, where there is one. Android ends an app that draws it without a key. */
export const SystemMap = phoneSettings.GOOGLE_MAPS_API_KEY ? KeyedMap : undefined;
