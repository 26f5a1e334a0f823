import type { LiveGift, LiveStatusUpdate } from '../../generated/schema';
import { revokeVideoTokens } from '../../outside/videoService';
import { MINUTE, SECOND } from '../clock';
import { type Member, memberOf } from '../members';
import { blockStands } from '../people/relations';
import type { World } from '../world';

const END_GRACE = 3 * MINUTE;
const VIEWER_LASTS = 20 * SECOND;

export type LiveStream = {
  /** Also the channel of its video. */
  _id: string;
  hostId: string;
  ended: boolean;
  videoActive: boolean;
  lastActiveVideoDate: Date;
  /** By member id, until when they count without another poll. Sample members need none. */
  viewers: Map<string, Date | undefined>;
  /** What a sample member's stream shows. It never ends by itself. */
  clipPath?: string;
  /** How many sample members have dropped in, and when the next one may. */
  visits: { count: number; next: Date };
};

type Content = { comment?: string; gift?: LiveGift; status?: LiveStatusUpdate };
export type LiveEntry = Content & {
  _id: string;
  streamId: string;
  hostId: string;
  userId: string;
  created: Date;
};
export type LiveBan = { hostId: string; userId: string };

export const runningStreamOf = (world: World, host: Member) =>
  world.liveStreams.find(({ hostId, ended }) => hostId === host._id && !ended);

/** A block, from either side, keeps a member out as a ban does. */
export const isBannedBy = (world: World, host: Member, member: Member) =>
  blockStands(world, host, member) ||
  world.liveBans.some(({ hostId, userId }) => hostId === host._id && userId === member._id);

export const viewerIdsOf = ({ clock }: World, { viewers, ended }: LiveStream) =>
  ended ? [] : [...viewers].filter(([, until]) => !until || !clock.isPast(until)).map(([id]) => id);

export function addEntry(world: World, { _id, hostId }: LiveStream, user: Member, content: Content) {
  const created = world.clock.now();
  world.liveEntries.push({
    _id: world.newId(),
    streamId: _id,
    hostId,
    userId: user._id,
    created,
    ...content,
  });
}

export function startStream(world: World, host: Member, clipPath?: string) {
  stopStream(world, host);
  const now = world.clock.now();
  const stream: LiveStream = {
    _id: world.newId(),
    hostId: host._id,
    ended: false,
    videoActive: clipPath !== undefined,
    lastActiveVideoDate: now,
    viewers: new Map(),
    clipPath,
    visits: { count: 0, next: now },
  };
  world.liveStreams.push(stream);
  host.sendingLive = true;
  if (!clipPath) endWithoutVideo(world, stream);
  return stream;
}

function endWithoutVideo(world: World, stream: LiveStream) {
  if (stream.ended) return;
  const left = stream.lastActiveVideoDate.getTime() + END_GRACE - world.clock.now().getTime();
  if (left > 0) world.clock.after(left, () => endWithoutVideo(world, stream));
  else stopStream(world, memberOf(world, stream.hostId));
}

export function stopStream(world: World, host: Member) {
  const stream = runningStreamOf(world, host);
  if (!stream) return;
  stream.ended = true;
  host.sendingLive = false;
  revokeVideoTokens(world, stream._id);
}

export function noteVideo(world: World, stream: LiveStream, videoActive: boolean) {
  stream.videoActive = videoActive;
  if (videoActive) stream.lastActiveVideoDate = world.clock.now();
}

export function noteWatching(world: World, stream: LiveStream, viewer: Member) {
  stream.viewers.set(viewer._id, viewer.sample ? undefined : world.clock.ahead(VIEWER_LASTS));
}

export function joinStream(world: World, stream: LiveStream, viewer: Member) {
  if (!viewer.sample) leaveStreams(world, viewer);
  noteWatching(world, stream, viewer);
  addEntry(world, stream, viewer, { status: 'Joined' });
}

export function leaveStream(world: World, stream: LiveStream, viewer: Member) {
  if (!stream.viewers.delete(viewer._id)) return;
  revokeVideoTokens(world, stream._id, viewer._id);
  if (!stream.ended) addEntry(world, stream, viewer, { status: 'Left' });
}

export function leaveStreams(world: World, viewer: Member) {
  for (const stream of world.liveStreams) leaveStream(world, stream, viewer);
}

export function setBan(world: World, host: Member, member: Member, banned: boolean) {
  world.liveBans = world.liveBans.filter(
    ({ hostId, userId }) => hostId !== host._id || userId !== member._id,
  );
  if (!banned) return;
  world.liveBans.push({ hostId: host._id, userId: member._id });
  const stream = runningStreamOf(world, host);
  if (stream) leaveStream(world, stream, member);
}
