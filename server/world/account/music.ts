import type { SpotifyMedia } from '../../generated/schema';
import { samplePicture } from '../../media/samples';
import type { SceneName } from '../../media/scenes';

const artists: [name: string, cover: SceneName][] = [
  ['Paper Ferries', 'beach'],
  ['Odile Marsh', 'sunset'],
  ['The Late Larches', 'forest'],
  ['Tram Eleven', 'city'],
];

const tracks: [name: string, artist: string, cover: SceneName][] = [
  ['Low Tide Post', 'Paper Ferries', 'beach'],
  ['Thin Air Waltz', 'Odile Marsh', 'mountains'],
  ['Up Before the Bakers', 'Tram Eleven', 'balloons'],
];

const entry = (name: string, cover: SceneName) => ({
  name,
  image: samplePicture(cover).thumbnailPath,
  external_url: `/music/${name.toLowerCase().replaceAll(' ', '-')}`,
});

/** Made-up listening habits. `image` and `external_url` are paths on this server. */
export const sampleMusic = () =>
  ({
    top_artists: artists.map(([name, cover], place) => ({
      ...entry(name, cover),
      followers: 48_000 - place * 9100,
      popularity: 70 - place * 8,
    })),
    top_tracks: tracks.map(([name, artist, cover]) => ({ ...entry(name, cover), artist })),
  }) satisfies SpotifyMedia;

/** Each call finds the member one track further. */
export function listenOn(media: SpotifyMedia, now: Date) {
  const played = media.top_tracks ?? [];
  const last = played.findIndex(({ name }) => name === media.recent_track?.name);
  const next = played[(last + 1) % played.length];
  if (next) media.recent_track = { ...next, played_at: now.toISOString() };
}
