import { type Ref, useEffect, useId, useImperativeHandle, useRef, useState } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import type { Point } from '@/device/system/position.types';
import { SystemMap } from '@/device/views/SystemMap';
import type { MapHandle, MapProps } from '@/device/views/SystemMap.types';
import { claimPress } from '@/ui/controls/claimPress';
import { Touchable } from '@/ui/controls/Touchable';
import { outOfReach } from '@/ui/outOfReach';
import { DrawnMap } from './DrawnMap';

/** With another `visit` the map returns to the same point, which the member may have moved away from. */
export type MapCentre = Point & { visit?: number };

type Props = Pick<MapProps, 'onPress' | 'firstRegion' | 'markers' | 'coveredFoot'> & {
  /** For moves with their own spans and times. */
  ref?: Ref<MapHandle>;
  /** The map glides there at first, and whenever it changes. */
  centre?: MapCentre;
  /** Makes it a preview, which takes this tap and no other gesture: a drag scrolls whatever it lies in. */
  onPreviewPress?: () => void;
  height: DimensionValue;
  borderRadius?: number;
};

const TOWN_SPANS = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };
const GLIDE_TIME = 1000;
const PREVIEW_DELAY = 500;

const Surface = SystemMap ?? DrawnMap;

/** The platform's map where it has one, else our own. */
export function WorldMap({ ref, centre, onPreviewPress, height, borderRadius = 10, ...surface }: Props) {
  const { t } = useLocale();
  const id = useId();
  const map = useRef<MapHandle>(null);
  const [ready, setReady] = useState(false);
  const { latitude, longitude, visit } = centre ?? {};
  const preview = onPreviewPress !== undefined;

  useImperativeHandle(ref, () => ({
    animateToRegion: (...move) => ready && map.current?.animateToRegion(...move),
  }));

  useEffect(() => {
    if (!ready || latitude === undefined || longitude === undefined) return;
    const glide = () => map.current?.animateToRegion({ latitude, longitude, ...TOWN_SPANS }, GLIDE_TIME);
    if (!preview) return glide();
    const timer = setTimeout(glide, PREVIEW_DELAY);
    return () => clearTimeout(timer);
  }, [ready, latitude, longitude, visit, preview]);

  return (
    <View role="group" aria-label={t('Map')} style={[styles.frame, { height, borderRadius }]}>
      <View style={[StyleSheet.absoluteFill, preview && styles.deaf]} {...outOfReach(preview)}>
        <Surface
          {...surface}
          ref={map}
          onReady={() => setReady(true)}
          onPress={(point) => claimPress(id) && surface.onPress?.(point)}
          preview={preview}
        />
      </View>
      {preview && <Touchable aria-label={t('Open map')} onPress={onPreviewPress} style={styles.cover} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', flexShrink: 1, overflow: 'hidden' },
  deaf: { pointerEvents: 'none' },
  cover: { ...StyleSheet.absoluteFill, outlineOffset: -2 },
});
