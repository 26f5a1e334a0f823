import { useId } from 'react';
import { View } from 'react-native';
import type { GradientMaskProps } from './GradientMask.types';

function gradientPicture({ colors, start, end }: GradientMaskProps) {
  const stops = colors.map(
    (color, place) => `<stop offset="${place / (colors.length - 1)}" stop-color="${color}"/>`,
  );
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256">
    <linearGradient id="fill" x1="${start.x}" y1="${start.y}" x2="${end.x}" y2="${end.y}">${stops.join('')}</linearGradient>
    <rect width="256" height="256" fill="url(#fill)"/>
  </svg>`;
  return `data:image/svg+xml,${encodeURIComponent(picture)}`;
}

/** CSS can't mask by an element. A filter can paint into one, be it a text, a vector or a picture. */
export function GradientMask(props: GradientMaskProps) {
  const { width, height, children } = props;
  const id = useId();
  return (
    <View style={{ width, height, filter: `url(#${id})` }}>
      <svg width={0} height={0} style={{ position: 'absolute' }}>
        <filter id={id} x={0} y={0} width={1} height={1} colorInterpolationFilters="sRGB">
          <feImage href={gradientPicture(props)} preserveAspectRatio="none" />
          <feComposite in2="SourceAlpha" operator="in" />
        </filter>
      </svg>
      {children}
    </View>
  );
}
