import towns from '@assets/map/towns.json';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import outlines from 'world-atlas/countries-50m.json';
import { project, type Spot } from './camera';

/** A closed coast or border, and the box around it. */
export type Ring = { corners: Spot[]; northWest: Spot; southEast: Spot };
/** `fromScale`: how wide the world must be drawn for the name to show. */
type Name = { name: string; isTown: boolean; spot: Spot; fromScale: number };
export type Atlas = { rings: Ring[]; names: Name[] };

function ringOf(corners: Spot[]): Ring {
  const extreme = (pick: typeof Math.min) =>
    corners.reduce((a, b) => ({ x: pick(a.x, b.x), y: pick(a.y, b.y) }));
  return { corners, northWest: extreme(Math.min), southEast: extreme(Math.max) };
}

/** Land that crosses the date line is drawn at both edges of the world, not across it. */
function ringsOf(positions: number[][]) {
  const corners = positions.map(([longitude = 0, latitude = 0]) => project({ longitude, latitude }));
  const whole = ringOf(corners);
  if (whole.southEast.x - whole.northWest.x < 0.9) return [whole];
  return [0, -1].map((shift) => ringOf(corners.map(({ x, y }) => ({ x: (x < 0.5 ? x + 1 : x) + shift, y }))));
}

/** A country's name stands in the middle of its mainland, once that is wide enough for it. */
function countryName(name: string, rings: Ring[]): Name {
  const { northWest, southEast } = rings.reduce((a, b) => (b.corners.length > a.corners.length ? b : a));
  return {
    name: name.toUpperCase(),
    isTown: false,
    spot: { x: (northWest.x + southEast.x) / 2, y: (northWest.y + southEast.y) / 2 },
    fromScale: Math.max(700, (name.length * 9) / (southEast.x - northWest.x)),
  };
}

// JSON files have no tuple and no literal types.
const world = outlines as unknown as Topology<{ countries: GeometryCollection<{ name: string }> }>;
const townRows = towns as [
  city: string,
  county: string,
  country: string,
  latitude: number,
  longitude: number,
][];

const countries = feature(world, world.objects.countries)
  // It surrounds the pole, which this projection never reaches.
  .features.filter(({ properties }) => properties.name !== 'Antarctica')
  .map(({ properties, geometry }) => {
    const polygons = geometry.type === 'Polygon' ? [geometry.coordinates] : [];
    const positions = (geometry.type === 'MultiPolygon' ? geometry.coordinates : polygons).flat();
    return { name: properties.name, rings: positions.flatMap(ringsOf) };
  });

export const atlas: Atlas = {
  rings: countries.flatMap(({ rings }) => rings),
  names: [
    ...countries.map(({ name, rings }) => countryName(name, rings)),
    // The largest come first.
    ...townRows.map(([name, , , latitude, longitude], rank) => ({
      name,
      isTown: true,
      spot: project({ latitude, longitude }),
      fromScale: 60 * Math.sqrt(rank),
    })),
  ],
};
