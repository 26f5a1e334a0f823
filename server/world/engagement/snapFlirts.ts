import { chatsOf, lastMessageOf } from '../chats/chats';
import { DAY } from '../clock';
import { highestFirst } from '../lists';
import type { Member } from '../members';
import { isInCircle } from '../people/circles';
import { candidates } from '../people/visibility';
import { createDice } from '../seed/dice';
import type { World } from '../world';

/** What the app's guide promises for every day. */
const DAILY_SNAP_FLIRTS = 1;

export function refillSnapFlirts({ clock }: World, member: Member) {
  const last = member.snapFlirtsDate.getTime();
  const passed = Math.floor((clock.now().getTime() - last) / DAY);
  if (passed < 1) return;
  member.snapFlirtsDate = new Date(last + passed * DAY);
  member.snapFlirts = Math.max(member.snapFlirts, DAILY_SNAP_FLIRTS);
}

/** A chat that was only opened is none. */
export const haveChatted = (world: World, a: Member, b: Member) =>
  chatsOf(world, a).some((chat) => chat.memberIds.includes(b._id) && lastMessageOf(world, chat));

export function takesSnapFlirts(world: World, member: Member, from: Member) {
  const { incognito, hideLocation, messages } = member.settings;
  const isWelcome = messages.allowNewFrom.some((circle) => isInCircle(world, from, circle, member));
  return member !== from && !incognito && !hideLocation && isWelcome;
}

const foundBy = new WeakMap<Member, Member[]>();

/** Whoever was found longest ago, or never. Those who show on the map and will answer come first. */
export function findSnapFlirt(world: World, seeker: Member) {
  const open = candidates(world, seeker).filter(
    (other) => takesSnapFlirts(world, other, seeker) && !haveChatted(world, seeker, other),
  );
  const shuffled = createDice(parseInt(seeker._id, 16)).some(open, open.length);
  const liveliest = highestFirst(shuffled, ({ sample, profilePhotoUploadId, profile }) =>
    sample && profilePhotoUploadId && profile.location ? 1 : 0,
  );
  const earlier = foundBy.get(seeker) ?? [];
  const [found] = highestFirst(liveliest, (other) => -earlier.lastIndexOf(other));
  if (found) foundBy.set(seeker, [...earlier, found]);
  return found;
}
