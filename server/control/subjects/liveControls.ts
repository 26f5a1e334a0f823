/*
 * Fills a running live stream with sample viewers and comments, so that a crowded stream can be
 * seen without other people. The host is named by username, and the stream is looked up from
 * there.
 */
import { fillStream } from '../../world/live/liveAudience';
import { runningStreamOf } from '../../world/live/liveStreams';
import { memberNamed } from '../../world/members';
import { type ControlRow, username } from '../fields';

export const liveControls = {
  fillStream: {
    title: 'Fill a live stream',
    hint: 'Sample members join the stream that this member hosts, stay, and comment.',
    fields: [
      username,
      { label: 'Viewers', type: 'number', example: 45 },
      { label: 'Comments', type: 'number', example: 100 },
    ],
    run({ world }, username: string, viewers: number, comments: number) {
      // 0 is allowed for either count, for instance to add comments without new viewers.
      if (![viewers, comments].every((count) => Number.isInteger(count) && count >= 0))
        throw new Error('Give whole numbers, from 0.');
      const stream = runningStreamOf(world, memberNamed(world, username));
      // A member who exists but hosts no running stream is refused by name.
      if (!stream) throw new Error(`${username} is not live.`);
      fillStream(world, stream, viewers, comments);
    },
  },
} satisfies Record<string, ControlRow>;
