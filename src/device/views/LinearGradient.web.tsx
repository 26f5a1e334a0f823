import type { LinearGradientPoint, LinearGradientProps } from 'expo-linear-gradient';
import { View, type ViewStyle } from 'react-native';

const pointOf = (point: LinearGradientPoint) => (Array.isArray(point) ? point : [point.x, point.y]);

/** Expo's own measures each box, and draws it again, for an angle that is the same in any upright, level or square one. */
export function LinearGradient({
  colors,
  locations,
  start,
  end,
  dither: _dither,
  style,
  ...props
}: LinearGradientProps) {
  const [fromX = 0, fromY = 0] = pointOf(start ?? [0, 0]);
  const [toX = 0, toY = 0] = pointOf(end ?? [0, 1]);
  const angle = 90 + (Math.atan2(toY - fromY, toX - fromX) * 180) / Math.PI;
  const stops = colors.map((color, place) => {
    const location = locations?.[place];
    return typeof location === 'number' ? `${String(color)} ${100 * location}%` : String(color);
  });
  const paint = { backgroundImage: `linear-gradient(${angle}deg, ${stops.join()})` } as ViewStyle;
  return <View {...props} style={[style, paint]} />;
}
