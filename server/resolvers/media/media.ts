import type { Context } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { chatsOf } from '../../world/chats/chats';
import {
  inAlbum,
  isShowable,
  maySee,
  ownedBy,
  type Photo,
  type Upload,
  type Video,
} from '../../world/media/media';
import { memberOf } from '../../world/members';
import { notify } from '../../world/notifications/notifications';
import { relate, relates, unrelate } from '../../world/people/relations';
import { visibleIds } from '../../world/people/visibility';
import { otherMember, reachableMember, related } from '../people/members';

export const url = ({ path }: Upload, { origin }: Context) => origin + path;
export const thumbnailUrl = ({ thumbnailPath }: Upload, { origin }: Context) =>
  thumbnailPath && origin + thumbnailPath;
export const thumbnailBlurhash = ({ blurhash }: Upload) => blurhash;

const isPrivate = ({ album }: Photo | Video) => album === 'private';

export const photoFields = { url, thumbnailUrl, isPrivate };

/** Only its owner's message counts: anybody can type a code. */
function wasShared({ world, me }: Context, item: Photo | Video, code: string) {
  const chatIds = chatsOf(world, me).map(({ _id }) => _id);
  return world.messages.some(
    ({ text, fromId, chatId }) => text === code && fromId === item.ownerId && chatIds.includes(chatId),
  );
}

/** What the asking member may not see is answered like what doesn't exist. */
function byUploadId<Item extends Photo | Video>(
  items: Item[],
  kind: 'photo' | 'video',
  uploadId: string,
  context: Context,
) {
  const { world, me } = context;
  const item = items.find((one) => one.uploadId === uploadId);
  if (!item || !visibleIds(world, me).has(item.ownerId)) return null;
  if (maySee(world, me, memberOf(world, item.ownerId), item)) return item;
  return isPrivate(item) && isShowable(item) && wasShared(context, item, `@${kind}:${uploadId}`)
    ? item
    : null;
}

export const media: Resolvers = {
  Photo: photoFields,
  Video: { url, thumbnailUrl, thumbnailBlurhash, isPrivate },
  VoicePrompt: { url },

  Query: {
    mePhotos: (_, { world, me }) => inAlbum(world.photos, me, 'public'),
    mePrivatePhotos: (_, { world, me }) => inAlbum(world.photos, me, 'private'),
    meVideos: (_, { world, me }) => inAlbum(world.videos, me, 'public'),
    mePrivateVideos: (_, { world, me }) => inAlbum(world.videos, me, 'private'),
    meMatchVideo: (_, { world, me }) => inAlbum(world.videos, me, 'match').at(-1),
    meVoicePrompts: (_, { world, me }) => ownedBy(world.voicePrompts, me),
    photo: ({ uploadId }, context) => byUploadId(context.world.photos, 'photo', uploadId, context),
    video: ({ uploadId }, context) => byUploadId(context.world.videos, 'video', uploadId, context),
    privatePhotosAccessUsers: (_, context) => ({
      users: related(context, 'outgoing', 'privateAccess').map(({ user }) => user),
    }),
  },

  Mutation: {
    addPrivatePhotoAccess({ userId }, context) {
      const { world, me } = context;
      const other = reachableMember(context, userId);
      if (relates(world, me, 'privateAccess', other)) return true;
      relate(world, me, 'privateAccess', other);
      notify(world, other, {
        type: 'PRIVATE_PHOTOS_ACCESS',
        userId: me._id,
        message: 'Gave you access to private media.',
      });
      return true;
    },

    removePrivatePhotoAccess({ userId }, context) {
      unrelate(context.world, context.me, 'privateAccess', otherMember(context, userId));
      return true;
    },
  },
};
