import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/core/theme/useTheme';
import type { MapMarker } from '@/device/views/SystemMap.types';
import { Touchable } from '@/ui/controls/Touchable';
import { type Camera, inView, project, type Size } from './camera';

type Props = { markers: MapMarker[]; camera: Camera; size: Size };

const SIDE = 44;
const PIN = 'M22 43C18 35 8 27 8 16a14 14 0 0 1 28 0C36 27 26 35 22 43Z';

/** Pins whose tips stand on their points. They are drawn by the ground's camera, so they never trail it. */
export function Markers({ markers, camera, size }: Props) {
  const { colors } = useTheme();
  return markers.map(({ id, label, onPress, ...point }) => {
    const { x, y } = inView(project(point), camera, size);
    const box = { left: x - SIDE / 2, top: y - SIDE };
    // A browser would scroll the map's frame to a pin that gets the focus out there.
    if (box.left < -SIDE || box.left > size.width || y < 0 || box.top > size.height) return null;
    return (
      <Touchable
        key={id}
        aria-label={label}
        disabled={!onPress}
        onPress={() => onPress?.()}
        style={[styles.pin, box]}
      >
        <Svg width={SIDE} height={SIDE}>
          <Path d={PIN} fill={colors.primary} stroke={colors.white} strokeWidth={1.5} />
          <Circle cx={22} cy={16} r={5} fill={colors.white} />
        </Svg>
      </Touchable>
    );
  });
}

const styles = StyleSheet.create({ pin: { position: 'absolute' } });
