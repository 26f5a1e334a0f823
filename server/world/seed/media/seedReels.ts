/*
 * Creates reels with likes, saves and comment threads, and spreads them over sample members, Maya
 * and Jonas. `addReel` stores the reel first and then hangs comments under it through
 * `addComment`, which also serves other seeds that need a thread of their own. Everything random
 * comes from the shared dice, so a changed order of rolls changes the data seeded afterwards.
 */
import { sampleClip } from '../../../media/samples';
import { type SceneName, sceneNames } from '../../../media/scenes';
import { HOUR, MINUTE } from '../../clock';
import type { Comment, Reel } from '../../media/reels';
import type { Member } from '../../members';
import { approvedUpload, type Seeding } from '../seeding';

// A description holds its emoji as they are; a comment holds colon codes.
const captions: Record<SceneName, string[]> = {
  beach: ['Five more minutes 🌊', 'Office for the day', 'The water was colder than it looks'],
  sunset: ['No filter, promise 🌅', 'Stayed until the very end', 'Who is coming next time?'],
  mountains: ['Four hours up, worth every step', 'Above the clouds ⛰️', 'Legs: gone. Mood: great.'],
  forest: ['Sound on 🌲', 'My kind of Sunday', 'Got lost, found this'],
  city: ['View from my roof', 'The city waking up at night ✨', 'Home'],
  balloons: ['Ticked off the list 🎈', 'Up before the birds', 'One day I will dare to ride one'],
};

const remarks = [
  'Beautiful :heart_eyes:',
  'Where is this?',
  'I need a holiday now.',
  'Take me along!',
  'So calming.',
];
const answers = ['Thank you :blush:', 'I thought the same!', 'You should go, really.', 'Next time!'];
/**
 * LIKE stands here twice, so it comes up in two of five rolls.
 */
const reactions = ['LIKE', 'LIKE', 'LOVE', 'HAHA', 'WOW'] as const;

const ids = (members: Member[]) => members.map(({ _id }) => _id);

export function addReel(seeding: Seeding, owner: Member, scene: SceneName, hoursAgo: number) {
  const { world, dice, samples } = seeding;
  const reel: Reel = {
    ...approvedUpload(world, owner, sampleClip(scene)),
    created: world.clock.ago(hoursAgo * HOUR),
    description: dice.one(captions[scene]),
    explicit: false,
    views: dice.between(40, 2400),
    likedByIds: ids(dice.some(samples, dice.between(0, 35))),
    savedByIds: ids(dice.some(samples, dice.between(0, 4))),
    pushNotifications: true,
    promoteDiscount: false,
  };
  world.reels.push(reel);
  owner.hadReelApproved = true;

  // The number of comments is rolled once, at the start of the loop. About three in ten comments
  // get one to four replies, whose texts differ because `some` draws without repeating.
  for (let count = dice.between(0, 5); count > 0; count--) {
    const comment = addComment(seeding, reel, reel, dice.one(remarks));
    const replies = dice.chance(0.3) ? dice.some(answers, dice.between(1, 4)) : [];
    replies.forEach((text) => addComment(seeding, reel, comment, text));
  }
  return reel;
}

/**
 * Adds a comment to the reel, or a reply when `parent` is a comment. `rootId` names the reel in
 * both cases and `parentId` the thing answered. The time counts from the parent, so a reply is
 * never older than what it answers. The minutes are rolled only if the caller gives none.
 */
export function addComment(
  { world, dice, samples }: Seeding,
  reel: Reel,
  parent: Reel | Comment,
  text: string,
  minutesLater?: number,
) {
  const comment: Comment = {
    _id: world.newId(),
    rootId: reel._id,
    parentId: parent._id,
    byUserId: dice.one(samples)._id,
    text,
    created: new Date(parent.created.getTime() + (minutesLater ?? dice.between(1, 50)) * MINUTE),
    repliesAllowed: true,
    reactions: ids(dice.some(samples, dice.between(0, 3))).map((userId) => ({
      userId,
      value: dice.one(reactions),
    })),
  };
  world.comments.push(comment);
  return comment;
}

export function seedReels(seeding: Seeding) {
  const { world, dice, maya, jonas, samples } = seeding;
  const followed = [...maya.partners.slice(0, 4), ...jonas.partners.slice(0, 4)];
  // Followed members stand in the pool twice, so they can own two reels or more. The pool holds at
  // most 8 + 8 + 44 = 60, so this draws all of it and in effect just shuffles the owners.
  const owners = dice.some([...followed, ...followed, ...dice.some(samples, 44)], 60);

  owners.forEach((owner, index) => {
    // The youngest reel is 2 hours old. A comment comes at most 50 minutes after it and a reply 50
    // after that, so even the latest, at 100 minutes, isn't in the future.
    const reel = addReel(seeding, owner, sceneNames[index % sceneNames.length] ?? 'beach', 2 + index * 2);
    reel.explicit = index % 20 === 19;
    // The remainders place the special cases at fixed spots: promotions at 3, 15, 27 and so on,
    // saves by both leads at 7, 22, 37, explicit reels at 19, 39, 59.
    if (index % 12 === 3)
      reel.promotion = { created: world.clock.ago(HOUR), expires: world.clock.ahead(47 * HOUR) };
    if (index % 15 === 7) reel.savedByIds.push(maya.member._id, jonas.member._id);
  });

  // `seedMayasReels` throws unless Maya owns a reel by the time it runs.
  addReel(seeding, maya.member, 'sunset', 75);
  addReel(seeding, jonas.member, 'mountains', 99);
}
