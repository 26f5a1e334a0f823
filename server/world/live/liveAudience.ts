import { SECOND } from '../clock';
import { type Member, memberOf } from '../members';
import { isPresent } from '../people/visibility';
import { onlookers, reactLater } from '../reactions';
import { createDice } from '../seed/dice';
import { addCrowd } from '../seed/people/addCrowd';
import type { World } from '../world';
import { addEntry, isBannedBy, joinStream, leaveStream, type LiveStream } from './liveStreams';

const REGULARS = 30;
const VISIT_EVERY = 9 * SECOND;

export const liveRemarks = [
  'Hello from the sofa :wave:',
  'Where are you right now?',
  'That view! :heart_eyes:',
  'I just got here. What did I miss?',
  'Turn the camera around, please',
  'Ha, same here :joy:',
  'What is that song?',
  'You should do this every week',
  'Greetings from the night shift :coffee:',
  'Tell us about your weekend!',
  'The sound is great today',
  'I have to run, but this was fun',
];

/** Lets the next sample member drop in, if it is time. Polls call it, so that an unwatched stream costs nothing. */
export function inviteVisitor(world: World, stream: LiveStream) {
  const { visits, viewers } = stream;
  if (!world.clock.isPast(visits.next)) return;
  const host = memberOf(world, stream.hostId);
  const visitor = onlookers(world, host, stream, REGULARS)[visits.count % REGULARS];
  const turn = visits.count++;
  visits.next = world.clock.ahead(VISIT_EVERY);
  if (!visitor || visitor === host || viewers.has(visitor._id)) return;

  const after = (seconds: number, act: () => void) =>
    reactLater(world, { by: visitor, to: host, seconds }, () => {
      if (!stream.ended && !isBannedBy(world, host, visitor)) act();
    });
  after(1, () => joinStream(world, stream, visitor));
  after(6, () => addEntry(world, stream, visitor, { comment: liveRemarks[turn % liveRemarks.length] }));
  if (turn % 3 === 1)
    after(12, () => addEntry(world, stream, visitor, { gift: turn % 2 ? 'Rose' : 'Heart' }));
  after(50, () => leaveStream(world, stream, visitor));
}

/** So many more viewers, who stay, and so many comments. Where the world has too few sample members, it gains some. */
export function fillStream(world: World, stream: LiveStream, viewers: number, comments: number) {
  const host = memberOf(world, stream.hostId);
  const mayCome = (member: Member) =>
    member.sample &&
    !member.aiCoach &&
    !member.admin &&
    member !== host &&
    isPresent(member) &&
    !isBannedBy(world, host, member);
  const outside = () => world.members.filter((member) => mayCome(member) && !stream.viewers.has(member._id));

  const lacking = viewers - outside().length;
  if (lacking > 0) addCrowd(world, host, lacking, 'Leo');
  for (const viewer of outside().slice(0, viewers)) joinStream(world, stream, viewer);

  const dice = createDice(world.liveEntries.length);
  const writers = world.members.filter(mayCome);
  for (let count = 0; count < comments; count++) {
    addEntry(world, stream, dice.one(writers), { comment: dice.one(liveRemarks) });
  }
}
