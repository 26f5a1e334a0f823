/*
 * Puts the request's origin in front of the `image` and `external_url` of artists and tracks,
 * which are kept as bare paths; an empty field is passed on as it is.
 */
import type { SpotifyArtist, SpotifyTrack } from '../../generated/schema';
import type { Context } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';

const address =
  (field: 'image' | 'external_url') =>
  (entry: SpotifyArtist | SpotifyTrack, { origin }: Context) =>
    entry[field] && origin + entry[field];

const addresses = { image: address('image'), external_url: address('external_url') };

export const music: Resolvers = { SpotifyArtist: addresses, SpotifyTrack: addresses };
