// `node scripts/towns.mjs` writes the towns that the drawn map names and the stand-in server finds.
import { writeFileSync } from 'node:fs';
import { cityMapping } from 'city-timezones';

const usualNames = { 'United States of America': 'United States', 'Czech Republic': 'Czechia' };
const rounded = (degrees) => Number(degrees.toFixed(3));

const rows = cityMapping
  .filter(({ country, lat, lng }) => country !== 'Antarctica' && lat && lng)
  .sort((a, b) => b.pop - a.pop)
  .map(({ city, province, country, lat, lng }) =>
    JSON.stringify([city, province || city, usualNames[country] ?? country, rounded(lat), rounded(lng)]),
  );

writeFileSync(new URL('../assets/map/towns.json', import.meta.url), `[\n${rows.join(',\n')}\n]\n`);
