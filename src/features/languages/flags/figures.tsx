import type { ReactNode } from 'react';
import Svg, { G, Path, Rect, type SvgProps } from 'react-native-svg';

// Figures are repeated by drawing them again, never by id: on a web page all flags would share their ids.

export const [WIDTH, HEIGHT] = [640, 480];

// Black, white or red would run into the ground. Its outer half is cut off.
const hairline = { fill: 'none', stroke: '#80808080', strokeWidth: 36 };

/** Makes a flag's view from its figures, back to front. */
export function flag(drawing: ReactNode) {
  return function Flag(props: SvgProps) {
    return (
      <Svg viewBox={`0 0 ${WIDTH} ${HEIGHT}`} {...props}>
        {drawing}
        <Rect width={WIDTH} height={HEIGHT} {...hairline} />
      </Svg>
    );
  };
}

export const repeat = (count: number, draw: (index: number) => ReactNode) =>
  Array.from({ length: count }, (_, index) => <G key={index}>{draw(index)}</G>);

export const Field = ({ color }: { color: string }) => <Rect width={WIDTH} height={HEIGHT} fill={color} />;

/** Equal bands; a wider one is given twice. Each reaches the far edge under the next, so no seam shows. */
export function Bands({ colors, upright = false }: { colors: string[]; upright?: boolean }) {
  return colors.map((color, index) => {
    const passed = index / colors.length;
    const [x, y] = upright ? [passed * WIDTH, 0] : [0, passed * HEIGHT];
    return <Rect key={index} x={x} y={y} width={WIDTH - x} height={HEIGHT - y} fill={color} />;
  });
}

export const Stripes = ({ count, first, second }: { count: number; first: string; second: string }) => (
  <Bands colors={Array.from({ length: count }, (_, index) => (index % 2 ? second : first))} />
);

/** A cross from edge to edge; `x` moves its upright towards the hoist. */
export const Cross = ({ color, width, x = WIDTH / 2 }: { color: string; width: number; x?: number }) => (
  <Path d={`M${x} 0V${HEIGHT}M0 ${HEIGHT / 2}H${WIDTH}`} stroke={color} strokeWidth={width} />
);

type Place = { x?: number; y?: number; turn?: number; scale?: number };

export const At = ({ x = 0, y = 0, turn = 0, scale = 1, children }: Place & { children: ReactNode }) => (
  <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${scale})`}>{children}</G>
);

/** Its content `count` times round the origin. */
export const Around = ({ count, children }: { count: number; children: ReactNode }) =>
  repeat(count, (index) => <At turn={(index * 360) / count}>{children}</At>);

/** Its content and the mirror image of it. */
export const BothSides = ({ children }: { children: ReactNode }) => (
  <>
    {children}
    <G transform="scale(-1 1)">{children}</G>
  </>
);

type StarProps = Place & { radius: number; color: string; points?: number };

/** A star with one point upwards, before its turn. */
export function Star({ radius, color, points = 5, ...place }: StarProps) {
  const corners = Array.from({ length: points * 2 }, (_, index) => {
    const reach = index % 2 ? radius * 0.382 : radius;
    const angle = (index * Math.PI) / points;
    return `${(reach * Math.sin(angle)).toFixed(1)} ${(-reach * Math.cos(angle)).toFixed(1)}`;
  });
  return (
    <At {...place}>
      <Path d={`M${corners.join('L')}Z`} fill={color} />
    </At>
  );
}

/** A crescent that opens towards the fly. */
export const Crescent = ({
  x,
  y,
  radius,
  color,
}: {
  x: number;
  y: number;
  radius: number;
  color: string;
}) => (
  <At x={x} y={y} scale={radius / 100}>
    <Path d="M84.5-53.5A100 100 0 1 0 84.5 53.5A80 80 0 1 1 84.5-53.5Z" fill={color} />
  </At>
);
