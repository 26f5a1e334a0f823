import type { LiveGift } from '../../generated/schema';
import { type Context, Refusal } from '../../graphql/context';
import { pageOf } from '../../graphql/paging';
import type { Resolvers } from '../../graphql/resolverTypes';
import { issueVideoToken } from '../../outside/videoService';
import { withId } from '../../world/lists';
import { inviteVisitor } from '../../world/live/liveAudience';
import {
  addEntry,
  isBannedBy,
  joinStream,
  leaveStreams,
  type LiveEntry,
  type LiveStream,
  noteVideo,
  noteWatching,
  runningStreamOf,
  setBan,
  startStream,
  stopStream,
  viewerIdsOf,
} from '../../world/live/liveStreams';
import { profilePhotoOf } from '../../world/media/media';
import { type Member, memberOf } from '../../world/members';
import { isPresent, visibleIds } from '../../world/people/visibility';
import type { World } from '../../world/world';
import { charge } from '../credits/charge';

const GIFT_PRICES: Record<LiveGift, number> = { Rose: 10, Heart: 100, Kiss: 500, Diamond: 1000 };

function memberWith({ world }: Context, userId: string) {
  const member = withId(world.members, userId);
  if (!member) throw new Refusal('This member does not exist.');
  return member;
}

/** The running stream of that host, for a member who is welcome in it. */
function openStream(context: Context, userId: string) {
  const { world, me } = context;
  const host = memberWith(context, userId);
  const stream = runningStreamOf(world, host);
  if (!stream || !isPresent(host)) throw new Refusal('This live stream has ended.');
  if (isBannedBy(world, host, me)) throw new Refusal('You are banned from this live stream.');
  return stream;
}

/** Whoever joined a stream goes on asking about that one, though its host may have started the next. */
function watchedStream({ world, me }: Context, host: Member) {
  const streams = world.liveStreams.filter(({ hostId }) => hostId === host._id);
  return streams.find(({ viewers }) => viewers.has(me._id)) ?? streams.at(-1);
}

/** An entry of somebody whom the asking member may not see comes without its member. */
function signed({ world, me }: Context, entries: LiveEntry[]) {
  const visible = visibleIds(world, me);
  return entries.map((entry) => ({
    ...entry,
    user: visible.has(entry.userId) ? memberOf(world, entry.userId) : null,
  }));
}

function notePoll({ world, me }: Context, stream: LiveStream, videoActive: boolean) {
  if (stream.hostId === me._id) noteVideo(world, stream, videoActive);
  else if (stream.viewers.has(me._id)) noteWatching(world, stream, me);
  inviteVisitor(world, stream);
}

export const live: Resolvers = {
  Query: {
    getLiveStreamData({ userId, lastPollDate, videoActive }, context) {
      const { world, me } = context;
      const now = world.clock.now();
      // What has come due since the request began is dated before `now`, and the next poll would miss it.
      world.clock.catchUp();
      const host = memberWith(context, userId);
      const stream = watchedStream(context, host);
      const isSending = !!stream && !stream.ended && isPresent(host);
      const isBanned = isBannedBy(world, host, me);
      const state = { isSending, isBanned, lastPollDate: now };
      if (!isSending || isBanned) return { ...state, currentViewers: 0, videoActive: false, comments: [] };

      notePoll(context, stream, videoActive);
      // That very millisecond too: an entry may come twice, but never not at all.
      const since = new Date(lastPollDate);
      const entries = world.liveEntries.filter(
        ({ streamId, created }) => streamId === stream._id && created >= since,
      );
      return {
        ...state,
        currentViewers: viewerIdsOf(world, stream).length,
        videoActive: stream.videoActive,
        lastActiveVideoDate: stream.lastActiveVideoDate,
        comments: signed(context, entries),
      };
    },

    getLiveStreamComments({ paging }, context) {
      const own = context.world.liveEntries.filter(({ hostId }) => hostId === context.me._id);
      const page = pageOf(own.reverse(), paging);
      return { ...page, nodes: signed(context, page.nodes) };
    },

    currentLiveViewers({ userId, paging }, context) {
      const { world, me } = context;
      const host = memberWith(context, userId);
      const stream = isBannedBy(world, host, me) ? undefined : runningStreamOf(world, host);
      const visible = visibleIds(world, me);
      const ids = stream ? viewerIdsOf(world, stream).filter((id) => visible.has(id)) : [];
      return pageOf(
        ids.map((id) => memberOf(world, id)),
        paging,
      );
    },
  },

  Mutation: {
    addLiveComment({ userId, comment }, context) {
      const stream = openStream(context, userId);
      if (!comment.trim()) throw new Refusal('The comment is empty.');
      addEntry(context.world, stream, context.me, { comment });
      return true;
    },

    sendLiveGift({ userId, gift }, context) {
      const stream = openStream(context, userId);
      charge(context.me, GIFT_PRICES[gift]);
      addEntry(context.world, stream, context.me, { gift });
      return true;
    },

    setLiveBan({ userId, value }, context) {
      const { world, me } = context;
      if (userId === me._id) throw new Refusal('You cannot ban yourself.');
      setBan(world, me, memberWith(context, userId), value);
      return true;
    },
  },
};

function credentials(
  world: World,
  { _id: channel, hostId, clipPath }: LiveStream,
  { _id: memberId }: Member,
) {
  const role = memberId === hostId ? 'host' : 'viewer';
  return { channel, token: issueVideoToken(world, { callId: channel, memberId, role, clipPath }) };
}

export const liveAccess: Resolvers<'api-media'> = {
  Mutation: {
    hostStreamIoLive(_, { world, me }) {
      if (!profilePhotoOf(world, me)?.approved)
        throw new Refusal('You need an approved profile photo to start a live stream.');
      leaveStreams(world, me);
      return credentials(world, startStream(world, me), me);
    },

    joinStreamIoLive({ userId }, context) {
      const { world, me } = context;
      if (userId === me._id) throw new Refusal('You cannot watch your own live stream.');
      const stream = openStream(context, userId);
      joinStream(world, stream, me);
      return credentials(world, stream, me);
    },

    leaveStreamIoLive(_, { world, me }) {
      leaveStreams(world, me);
      return true;
    },

    stopStreamIoLive(_, { world, me }) {
      stopStream(world, me);
      return true;
    },
  },
};
