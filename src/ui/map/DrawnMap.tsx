import { useImperativeHandle, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { useTheme } from '@/core/theme/useTheme';
import { settings } from '@/device/settings';
import type { MapProps, Region } from '@/device/views/SystemMap.types';
import { useWheel } from '@/device/views/useWheel';
import { cameraFor, pointAt, type Size } from './camera';
import { Markers } from './Markers';
import { Outlines } from './Outlines';
import { Tiles } from './Tiles';
import { useCamera } from './useCamera';
import { ZoomButtons } from './ZoomButtons';

// A glide over outlines lands high enough for the neighbouring towns to be in view.
const { Ground, closest, landing } = settings.MAP_TILE_URL
  ? { Ground: Tiles, closest: 2 ** 26, landing: Infinity }
  : { Ground: Outlines, closest: 2 ** 17, landing: 20_000 };
const ZOOM_STEP = { factor: 2.5, time: 250 };

function landingOn(region: Region, size: Size) {
  const goal = cameraFor(region, size);
  return { ...goal, scale: Math.min(goal.scale, landing) };
}

/** Our own map: tiles where their address is configured, else outlines that need no network. */
export function DrawnMap({
  ref,
  onReady,
  onPress,
  preview,
  firstRegion,
  markers = [],
  coveredFoot,
}: MapProps) {
  const { map } = useTheme();
  const view = useRef<View>(null);
  const fingers = useSharedValue({ x: 0, y: 0 });
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [first] = useState(firstRegion);
  const { camera, glide, drag, zoom } = useCamera(size, closest, first && landingOn(first, size));

  useImperativeHandle(ref, () => ({
    animateToRegion: (region, duration) => glide(landingOn(region, size), duration),
  }));

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A covered screen has no size in a browser.
    if (layout.width === 0) return;
    setSize(layout);
    onReady();
  }

  useWheel(view, (delta, pointer) => zoom(Math.exp(-delta / 250), pointer));
  const pan = Gesture.Pan()
    .runOnJS(true)
    .averageTouches(true)
    .minDistance(6)
    .onChange(({ changeX, changeY }) => drag({ x: changeX, y: changeY }));
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    // The pinch's own focus is measured from the window in a browser, and from the view on Android.
    .onTouchesMove(({ allTouches: [a, b] }) => {
      if (a && b) fingers.set({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
    })
    .onChange(({ scaleChange }) => zoom(scaleChange, fingers.get()));
  const tap = Gesture.Tap()
    .runOnJS(true)
    .onStart((spot) => onPress?.(pointAt(spot, camera, size)));
  const zoomStep = (power: number) =>
    glide({ ...camera, scale: camera.scale * ZOOM_STEP.factor ** power }, ZOOM_STEP.time);

  return (
    <View ref={view} style={[StyleSheet.absoluteFill, { backgroundColor: map.sea }]} onLayout={measure}>
      <GestureDetector gesture={Gesture.Race(Gesture.Simultaneous(pan, pinch), tap)}>
        <View aria-hidden collapsable={false} style={styles.ground}>
          {size.width > 0 && <Ground camera={camera} size={size} />}
        </View>
      </GestureDetector>
      {size.width > 0 && <Markers markers={markers} camera={camera} size={size} />}
      {!preview && <ZoomButtons above={coveredFoot} onZoom={zoomStep} />}
    </View>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1, pointerEvents: 'box-only' } });
