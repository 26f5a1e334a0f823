/*
 * Lets a group's admin advertise it for credits and upload its picture, and lets others look
 * groups up. Both mutations start from ownGroup, which refuses anyone but the admin. An
 * advertisement needs a photo, so an upload has to be finished before addGroupAd can succeed.
 */
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { PICTURE_TYPES, processPicture } from '../../storage/processPicture';
import type { Group } from '../../world/chats/groups';
import { withId } from '../../world/lists';
import { issueTarget, keepFile } from '../../world/media/storage';
import { charge } from '../credits/charge';

const AD_PRICE = 300;

const isAdmin = ({ adminId }: Group, { me }: Context) => adminId === me._id;

function ownGroup(context: Context, groupId: string) {
  const group = withId(context.world.groups, groupId);
  // An unknown group and somebody else's group get the same refusal.
  if (!group || !isAdmin(group, context)) throw new Refusal('You do not manage this group.');
  return group;
}

/**
 * Membership is answered by the admin check, so only the admin counts as a member.
 */
export const groups: Resolvers = {
  Group: { isAdmin, isMember: isAdmin },

  Query: {
    getGroup: ({ groupId }, { world }) => withId(world.groups, groupId),
    groupAds: (_, { world }) => world.groups.filter(({ promoted }) => promoted),
  },

  Mutation: {
    addGroupAd({ groupId }, context) {
      const group = ownGroup(context, groupId);
      if (!group.photo) throw new Refusal('The group needs a photo.');
      // Charging comes after the photo check, so a group without a photo costs nothing, and before
      // the flag, so a refused charge promotes nothing.
      charge(context.me, AD_PRICE);
      group.promoted = true;
      return true;
    },

    uploadGroupImage({ groupId, args }, context) {
      const { world, me } = context;
      const group = ownGroup(context, groupId);
      // Created outside the callback so that the id returned to the client is also the one stored
      // with the photo.
      const uploadId = world.newId();
      const uploadPostInfo = issueTarget(context, args, PICTURE_TYPES, async (file) => {
        // The group's photo is replaced only after processing succeeds, so a picture that cannot
        // be processed leaves the earlier one in place.
        const { thumbnail, blurhash } = await processPicture(file);
        group.photo = {
          _id: world.newId(),
          uploadId,
          ownerId: me._id,
          created: world.clock.now(),
          album: 'public',
          path: keepFile(world, file),
          thumbnailPath: keepFile(world, thumbnail),
          blurhash,
          uploadComplete: true,
          verified: true,
          approved: true,
        };
      });
      return { uploadId, uploadPostInfo };
    },
  },
};
