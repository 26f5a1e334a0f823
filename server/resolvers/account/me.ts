/*
 * Answers what members ask about themselves and saves their changes to profile, mood, settings and
 * filter. The mutations write straight into the member's record, which the queries read, so a
 * change shows in the next answer.
 */
import type { Resolvers } from '../../graphql/resolverTypes';
import { isRecord } from '../../http/route';
import { unreadMessagesOf } from '../../world/chats/chats';
import { notificationsOf } from '../../world/notifications/notifications';
import { newLocation } from '../../world/places/locations';
import { checkLocation } from '../travel/places';

/** Lays the given settings over the kept ones, group by group. */
function merge(kept: Record<string, unknown>, changes: Record<string, unknown>) {
  // Given `{ notifications: { matches: { push: false } } }`, this goes down two groups and changes
  // `push` alone. A change of null or undefined keeps the old value.
  for (const [name, change] of Object.entries(changes)) {
    const group = kept[name];
    if (isRecord(group) && isRecord(change)) merge(group, change);
    else kept[name] = change ?? group;
  }
}

export const me: Resolvers = {
  Query: {
    me: (_, { me }) => me,
    meProfile: (_, { me }) => me.profile,
    meSettings: (_, { me }) => me,
    meFilter: (_, { me }) => me.filter,
    mePush: (_, { session }) => ({
      expoPushToken: session?.expoPushToken,
      deviceToken: session?.deviceToken,
    }),
    fetchBadges: (_, { world, me }) => ({
      unreadMessages: unreadMessagesOf(world, me).length,
      unreadNotifications: notificationsOf(world, me).filter(({ viewed }) => !viewed).length,
    }),
    currentAppVersion: (_, { world }) => world.appVersion,
    getAdNetwork: (_, { world }) => world.ads,
  },

  Mutation: {
    updateProfile({ profile: { location, ...changes } }, { world, me }) {
      // Checked before anything is written, so that a refused place leaves the whole profile as it
      // was.
      if (location) checkLocation(location);
      // For these lists null means empty. A list that was not sent is undefined and is not
      // touched.
      for (const list of ['lookingFor', 'interests', 'personality', 'languages'] as const) {
        if (changes[list] === null) changes[list] = [];
      }
      Object.assign(me.profile, changes);
      if (location) {
        me.profile.location = newLocation(world.newId, location);
        me.locationUpdateDate = world.clock.now();
      }
      return true;
    },

    setMood({ emojiString }, { world, me }) {
      // Sending the current mood again takes it away, and its date goes with it.
      me.mood = emojiString === me.mood ? undefined : emojiString;
      me.moodDate = me.mood ? world.clock.now() : undefined;
      return true;
    },

    updateSettings({ settings }, { me }) {
      merge(me.settings, settings);
      return true;
    },

    updateFilter({ input }, { me }) {
      // Unlike the settings, a nested value here replaces the old one whole.
      Object.assign(me.filter, input);
      return true;
    },
  },
};
