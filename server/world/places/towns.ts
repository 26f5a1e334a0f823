/** Longitude first. */
export type Coordinates = [longitude: number, latitude: number];

/**
 * A place by its names and its point. The names are what a typed search is matched against, by the
 * beginnings of their words, so "Saxony" finds Leipzig by its county as well as Magdeburg in
 * Saxony-Anhalt. The point goes as it is to `kmBetween`, which takes longitude first.
 */
export type Town = { city: string; county: string; country: string; coordinates: Coordinates };

/**
 * Latitude first here, the reverse of `Coordinates`. Both are plain numbers, so the compiler can't
 * notice a swap: Potsdam is written 52.3906, 13.0645 and becomes [13.0645, 52.3906] in `towns`.
 * South and west are negative, as for Lima at -12.0464, -77.0428.
 */
type Row = [city: string, county: string, latitude: number, longitude: number];

/**
 * Rows stand under their country, which `towns` copies into each of them. A spelling used here
 * wins over that of the map's own list of towns, as the gazetteer drops an entry of that list less
 * than 10 km from a town in `towns`. Accents may stay, since the search strips them from both
 * sides. Berlin is missing because `homeTown` brings it in, and a row for it would list it twice.
 * A country that the atlas spells in another way needs a line in `usualNames` in `land.ts`, as the
 * United States has.
 */
const gazetteer: Record<string, Row[]> = {
  Germany: [
    ['Potsdam', 'Brandenburg', 52.3906, 13.0645],
    ['Oranienburg', 'Brandenburg', 52.7545, 13.2369],
    ['Bernau', 'Brandenburg', 52.6798, 13.5871],
    ['Falkensee', 'Brandenburg', 52.5601, 13.0927],
    ['Eberswalde', 'Brandenburg', 52.8331, 13.8206],
    ['Cottbus', 'Brandenburg', 51.7563, 14.3329],
    ['Magdeburg', 'Saxony-Anhalt', 52.1205, 11.6276],
    ['Leipzig', 'Saxony', 51.3397, 12.3731],
    ['Dresden', 'Saxony', 51.0504, 13.7373],
    ['Rostock', 'Mecklenburg-Vorpommern', 54.0924, 12.0991],
    ['Hamburg', 'Hamburg', 53.5511, 9.9937],
    ['Hanover', 'Lower Saxony', 52.3759, 9.732],
    ['Cologne', 'North Rhine-Westphalia', 50.9375, 6.9603],
    ['Frankfurt', 'Hesse', 50.1109, 8.6821],
    ['Stuttgart', 'Baden-Württemberg', 48.7758, 9.1829],
    ['Munich', 'Bavaria', 48.1351, 11.582],
  ],
  Poland: [
    ['Szczecin', 'West Pomerania', 53.4285, 14.5528],
    ['Poznań', 'Greater Poland', 52.4064, 16.9252],
    ['Warsaw', 'Masovia', 52.2297, 21.0122],
  ],
  Czechia: [['Prague', 'Prague', 50.0755, 14.4378]],
  Austria: [['Vienna', 'Vienna', 48.2082, 16.3738]],
  Switzerland: [['Zürich', 'Zürich', 47.3769, 8.5417]],
  Netherlands: [['Amsterdam', 'North Holland', 52.3676, 4.9041]],
  Denmark: [['Copenhagen', 'Capital Region', 55.6761, 12.5683]],
  Sweden: [
    ['Malmö', 'Skåne', 55.605, 13.0038],
    ['Gothenburg', 'Västra Götaland', 57.7089, 11.9746],
    ['Stockholm', 'Stockholm', 59.3293, 18.0686],
  ],
  Norway: [['Oslo', 'Oslo', 59.9139, 10.7522]],
  Finland: [['Helsinki', 'Uusimaa', 60.1699, 24.9384]],
  Iceland: [['Reykjavík', 'Capital Region', 64.1466, -21.9426]],
  Ireland: [['Dublin', 'Leinster', 53.3498, -6.2603]],
  'United Kingdom': [
    ['London', 'Greater London', 51.5072, -0.1276],
    ['Manchester', 'Greater Manchester', 53.4808, -2.2426],
    ['Edinburgh', 'Scotland', 55.9533, -3.1883],
  ],
  France: [
    ['Paris', 'Île-de-France', 48.8566, 2.3522],
    ['Lyon', 'Rhône', 45.764, 4.8357],
    ['Marseille', 'Bouches-du-Rhône', 43.2965, 5.3698],
  ],
  Spain: [
    ['Madrid', 'Madrid', 40.4168, -3.7038],
    ['Barcelona', 'Catalonia', 41.3874, 2.1686],
  ],
  Portugal: [['Lisbon', 'Lisbon', 38.7223, -9.1393]],
  Italy: [
    ['Rome', 'Lazio', 41.9028, 12.4964],
    ['Milan', 'Lombardy', 45.4642, 9.19],
  ],
  Hungary: [['Budapest', 'Budapest', 47.4979, 19.0402]],
  Romania: [['Bucharest', 'Bucharest', 44.4268, 26.1025]],
  Ukraine: [['Kyiv', 'Kyiv', 50.4501, 30.5234]],
  Greece: [['Athens', 'Attica', 37.9838, 23.7275]],
  Turkey: [['Istanbul', 'Istanbul', 41.0082, 28.9784]],
  Morocco: [['Marrakesh', 'Marrakesh-Safi', 31.6295, -7.9811]],
  Egypt: [['Cairo', 'Cairo', 30.0444, 31.2357]],
  Nigeria: [['Lagos', 'Lagos', 6.5244, 3.3792]],
  Kenya: [['Nairobi', 'Nairobi', -1.2921, 36.8219]],
  'South Africa': [['Cape Town', 'Western Cape', -33.9249, 18.4241]],
  'United Arab Emirates': [['Dubai', 'Dubai', 25.2048, 55.2708]],
  Kazakhstan: [['Almaty', 'Almaty', 43.222, 76.8512]],
  India: [
    ['Mumbai', 'Maharashtra', 19.076, 72.8777],
    ['Delhi', 'Delhi', 28.6139, 77.209],
  ],
  Thailand: [['Bangkok', 'Bangkok', 13.7563, 100.5018]],
  Vietnam: [['Hanoi', 'Hanoi', 21.0278, 105.8342]],
  Indonesia: [['Jakarta', 'Jakarta', -6.2088, 106.8456]],
  Philippines: [['Manila', 'Metro Manila', 14.5995, 120.9842]],
  China: [['Shanghai', 'Shanghai', 31.2304, 121.4737]],
  'South Korea': [['Seoul', 'Seoul', 37.5665, 126.978]],
  Japan: [['Tokyo', 'Tokyo', 35.6762, 139.6503]],
  Australia: [
    ['Sydney', 'New South Wales', -33.8688, 151.2093],
    ['Perth', 'Western Australia', -31.9523, 115.8613],
  ],
  'New Zealand': [['Auckland', 'Auckland', -36.8509, 174.7645]],
  Canada: [
    ['Toronto', 'Ontario', 43.6532, -79.3832],
    ['Vancouver', 'British Columbia', 49.2827, -123.1207],
  ],
  'United States': [
    ['New York', 'New York', 40.7128, -74.006],
    ['Chicago', 'Illinois', 41.8781, -87.6298],
    ['Austin', 'Texas', 30.2672, -97.7431],
    ['Denver', 'Colorado', 39.7392, -104.9903],
    ['San Francisco', 'California', 37.7749, -122.4194],
  ],
  Mexico: [['Mexico City', 'Mexico City', 19.4326, -99.1332]],
  Colombia: [['Bogotá', 'Bogotá', 4.711, -74.0721]],
  Peru: [['Lima', 'Lima', -12.0464, -77.0428]],
  Brazil: [['São Paulo', 'São Paulo', -23.5558, -46.6396]],
  Argentina: [['Buenos Aires', 'Buenos Aires', -34.6037, -58.3816]],
};

/** Where the ready accounts live. */
export const homeTown: Town = {
  city: 'Berlin',
  county: 'Berlin',
  country: 'Germany',
  coordinates: [13.405, 52.52],
};

/**
 * The home town, then the rows in the order in which they are written, made once as the module
 * loads. Each row gets its country from the key above it and has its coordinates turned round:
 * ['Oslo', 'Oslo', 59.9139, 10.7522] under Norway becomes city and county Oslo, country Norway,
 * coordinates [10.7522, 59.9139]. The gazetteer puts this list before the map's other towns and
 * holds the same objects, so a change to one of them would show there too. The words it searches
 * by are worked out once, though, and would not follow a new name.
 */
export const towns: Town[] = [
  homeTown,
  ...Object.entries(gazetteer).flatMap(([country, rows]) =>
    rows.map(([city, county, latitude, longitude]): Town => ({
      city,
      county,
      country,
      coordinates: [longitude, latitude],
    })),
  ),
];
