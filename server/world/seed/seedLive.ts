/*
 * Puts a few samples live now and leaves the entries of three earlier streams by Maya. Current
 * streams go through `startStream` and `noteWatching`, while the earlier ones are written straight
 * into the list of entries. Both need members with their photos and blocks in place.
 */
import { sampleClip } from '../../media/samples';
import { DAY, MINUTE } from '../clock';
import { liveRemarks } from '../live/liveAudience';
import { type LiveEntry, noteWatching, startStream } from '../live/liveStreams';
import { profilePhotoOf } from '../media/media';
import { candidates } from '../people/visibility';
import type { Seeding } from './seeding';

const CLIPS = ['beach', 'city', 'sunset', 'forest'] as const;
const STREAMERS_A_LEAD = 2;
const EARLIER_STREAMS = 3;
const VISITORS_A_STREAM = 6;

export function seedLive(seeding: Seeding) {
  seedStreamers(seeding);
  // Counts down, so the oldest stream, 21 days back, is written first and the entries stay in
  // order of time.
  for (let weeks = EARLIER_STREAMS; weeks > 0; weeks--) seedEarlierStream(seeding, weeks * 7 * DAY);
}

/** Each lead finds some members live. */
function seedStreamers({ world, dice, maya, jonas, samples }: Seeding) {
  const streamers = [maya, jonas].flatMap(({ member }) =>
    candidates(world, member)
      .filter((one) => one.sample && profilePhotoOf(world, one)?.approved)
      .slice(-STREAMERS_A_LEAD),
  );
  // Both leads may be shown the same member, who must host one stream, not two. At most four hosts
  // remain, one for each clip.
  [...new Set(streamers)].forEach((host, place) => {
    const stream = startStream(world, host, sampleClip(CLIPS[place] ?? 'beach').path);
    const others = samples.filter((one) => one !== host);
    for (const viewer of dice.some(others, dice.between(3, 12))) noteWatching(world, stream, viewer);
  });
}

/** Only the entries are left of it. */
function seedEarlierStream({ world, dice, maya, samples }: Seeding, ago: number) {
  const stream = { streamId: world.newId(), hostId: maya.member._id };
  const welcome = samples.filter((one) => !maya.blocked.includes(one));
  // Six visitors with three entries each make 18, a minute apart, so the last comes 17 minutes
  // after the first. Each visitor joins before saying or giving anything.
  const entries = dice.some(welcome, VISITORS_A_STREAM).flatMap(({ _id: userId }) => {
    const said = dice.chance(0.3)
      ? { gift: dice.one(['Rose', 'Heart'] as const) }
      : { comment: dice.one(liveRemarks) };
    const visit: Partial<LiveEntry>[] = [{ status: 'Joined' }, { comment: dice.one(liveRemarks) }, said];
    return visit.map((content) => ({ ...content, ...stream, userId }));
  });
  entries.forEach((entry, place) =>
    world.liveEntries.push({ ...entry, _id: world.newId(), created: world.clock.ago(ago - place * MINUTE) }),
  );
}
