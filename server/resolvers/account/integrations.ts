/*
 * Links a member's Google, Spotify and TikTok accounts and unlinks them again. Spotify and TikTok
 * begin with a code from the consent page, which `redeem` exchanges for the chosen account; Google
 * begins with a token, which `addGoogle` handles. The links are kept in `me.integrations`, which
 * `meIntegrations` returns as it stands.
 */
import type { Integrations } from '../../generated/schema';
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { listenOn, sampleMusic } from '../../world/account/music';
import { spendTicket } from '../../world/account/tickets';
import type { World } from '../../world/world';
import { addGoogle } from './waysIn';

/** The account that the member chose on the consent page. */
function redeem(world: World, kind: 'spotifyCode' | 'tiktokCode', code: string) {
  // Spending uses the code up, so a repeated request with the same code is refused.
  const account = spendTicket(world, kind, code);
  if (!account) throw new Refusal('The authorization code is not valid.');
  return account;
}

/** What is not linked counts as disconnected: the first answer may have been lost. */
const disconnect =
  (service: keyof Integrations) =>
  (_: unknown, { me }: Context) => {
    me.integrations[service] = undefined;
    return true;
  };

export const integrations: Resolvers = {
  Query: {
    meIntegrations: (_, { me }) => me.integrations,
  },

  Mutation: {
    connectGoogle({ token }, { world, me }) {
      addGoogle(world, me, token);
      return true;
    },

    connectSpotify({ code }, { world, me }) {
      // Any choice but `full` still links an account, only with empty lists and no display name.
      const full = redeem(world, 'spotifyCode', code) === 'full';
      const media = full ? sampleMusic() : { top_artists: [], top_tracks: [] };
      listenOn(media, world.clock.now());
      const display_name = full ? me.profile.firstName : undefined;
      me.integrations.spotify = { _id: world.newId(), id: `${me.username}-listens`, display_name, media };
      return true;
    },

    refreshSpotify(_, { world, me }) {
      const { spotify } = me.integrations;
      if (!spotify) throw new Refusal('Spotify is not connected.');
      // The result of `listenOn` is not used: it works on the kept media itself.
      if (spotify.media) listenOn(spotify.media, world.clock.now());
      return true;
    },

    connectTiktok({ code }, { world, me }) {
      // Called only to refuse a bad code; which account was chosen makes no difference here.
      redeem(world, 'tiktokCode', code);
      me.integrations.tiktok = {
        _id: world.newId(),
        updatedDate: world.clock.now().toISOString(),
        media: [],
      };
      return true;
    },

    disconnectGoogle: disconnect('google'),
    disconnectSpotify: disconnect('spotify'),
    disconnectTiktok: disconnect('tiktok'),
  },
};
