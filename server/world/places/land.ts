import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import { once } from '../once';
import type { Coordinates } from './towns';

type Atlas = Topology<{ countries: GeometryCollection<{ name: string }> }>;

/** Where the atlas and the gazetteer name a country differently. */
const usualNames: Record<string, string> = { 'United States of America': 'United States' };

const countries = once(() => {
  const atlas: Atlas = require('world-atlas/countries-50m.json');
  return feature(atlas, atlas.objects.countries).features.map(({ properties, geometry }) => {
    const polygons = geometry.type === 'Polygon' ? [geometry.coordinates] : [];
    const rings = (geometry.type === 'MultiPolygon' ? geometry.coordinates : polygons).flat();
    return { name: usualNames[properties.name] ?? properties.name, rings: rings.map(unwrapped) };
  });
});

/** A border that crosses the date line goes on past 180 degrees, instead of jumping round the globe. */
function unwrapped(ring: number[][]) {
  const crosses = ring.some(([x = 0], index) => Math.abs(x - (ring.at(index - 1)?.[0] ?? x)) > 180);
  return ring.map(([x = 0, y = 0]): Coordinates => [crosses && x < 0 ? x + 360 : x, y]);
}

/** How often a line from the point to the east crosses the ring: an odd number from inside. */
const crossings = (ring: Coordinates[], [x, y]: Coordinates) =>
  ring.filter(([x1, y1], index) => {
    const [x2, y2] = ring.at(index - 1) ?? [x1, y1];
    return y1 > y !== y2 > y && x < x1 + ((y - y1) * (x2 - x1)) / (y2 - y1);
  }).length;

/** The country at a point, by coarse borders; none at sea. */
export function countryAt([x, y]: Coordinates) {
  const isInside = (rings: Coordinates[][], point: Coordinates) =>
    rings.reduce((sum, ring) => sum + crossings(ring, point), 0) % 2 === 1;
  return countries().find(({ rings }) => isInside(rings, [x, y]) || isInside(rings, [x + 360, y]))?.name;
}
