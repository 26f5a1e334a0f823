// Outlines for pictures and animations alike: path data around the origin, with absolute M, L, C and Z only.

export type Point = readonly [x: number, y: number];

/** Makes a function that gives an outline, drawn 100 across, in any size. */
const sized = (outline: string) => (size: number) =>
  outline.replace(/-?[\d.]+/g, (value) => String(round((Number(value) * size) / 100)));

export const round = (value: number) => Math.round(value * 100) / 100;

/** Degrees run clockwise from the top. */
export function polar(radius: number, degrees: number): Point {
  const angle = (degrees * Math.PI) / 180;
  return [round(radius * Math.sin(angle)), round(-radius * Math.cos(angle))];
}

export const times = <Item>(count: number, make: (index: number) => Item) =>
  Array.from({ length: count }, (_, index) => make(index));

/** The same scattered number between 0 and 1 for the same seeds, so that rendering again changes no file. */
export function scatter(index: number, seed: number) {
  const noise = Math.sin(index * 127.1 + seed * 311.7) * 43758.5453;
  return noise - Math.floor(noise);
}

export const polygon = (points: Point[]) => `M${points.join(' L')} Z`;

export const circle = sized(
  'M0,-50 C27.6,-50 50,-27.6 50,0 C50,27.6 27.6,50 0,50 C-27.6,50 -50,27.6 -50,0 C-50,-27.6 -27.6,-50 0,-50 Z',
);

export const heart = sized(
  'M0,-28 C5,-38 14,-43 24,-43 C39,-43 50,-31 50,-15 C50,10 24,31 5,43 C2,45 -2,45 -5,43 ' +
    'C-24,31 -50,10 -50,-15 C-50,-31 -39,-43 -24,-43 C-14,-43 -5,-38 0,-28 Z',
);

/** The streak of light on a heart of the same size. */
export const heartShine = sized('M-39,-14 C-39,-24 -33,-32 -24,-32');

export const sparkle = sized(
  'M0,-50 C4,-16 16,-4 50,0 C16,4 4,16 0,50 C-4,16 -16,4 -50,0 C-16,-4 -4,-16 0,-50 Z',
);

export const pin = sized(
  'M0,50 C-12,34 -35,12 -35,-15 C-35,-35 -19,-50 0,-50 C19,-50 35,-35 35,-15 C35,12 12,34 0,50 Z',
);

export const bolt = sized('M12,-50 L-30,8 L-4,8 L-12,50 L30,-10 L4,-10 Z');

/** Seen from above, its nose to the right. */
export const plane = sized(
  'M50,0 C50,5 42,7 34,7 L14,7 L-12,46 L-23,46 L-9,7 L-31,6 L-41,19 L-49,19 L-44,0 ' +
    'L-49,-19 L-41,-19 L-31,-6 L-9,-7 L-23,-46 L-12,-46 L14,-7 L34,-7 C42,-7 50,-5 50,0 Z',
);

export const cloud = sized(
  'M-32,24 C-56,24 -56,-9 -31,-9 C-28,-32 6,-36 14,-14 C24,-20 36,-13 36,-3 C55,-1 54,24 35,24 Z',
);

export const star = (size: number, points = 5, waist = 0.5) =>
  polygon(times(points * 2, (index) => polar((size / 2) * (index % 2 ? waist : 1), (index * 180) / points)));

export function roundedBox(width: number, height: number, radius: number) {
  const [x, y, bend] = [width / 2, height / 2, round(radius * 0.448)];
  return (
    `M${radius - x},${-y} L${x - radius},${-y} C${x - bend},${-y} ${x},${bend - y} ${x},${radius - y} ` +
    `L${x},${y - radius} C${x},${y - bend} ${x - bend},${y} ${x - radius},${y} ` +
    `L${radius - x},${y} C${bend - x},${y} ${-x},${y - bend} ${-x},${y - radius} ` +
    `L${-x},${radius - y} C${-x},${bend - y} ${bend - x},${-y} ${radius - x},${-y} Z`
  );
}
