import type { Seeding } from './seeding';

/** No list leads to a group, so the kit's samples know this one by its id. */
export function seedGroups({ world, maya }: Seeding) {
  world.groups.push({
    _id: 'sunday-walkers',
    adminId: maya.member._id,
    created: maya.member.created,
    name: 'Sunday Walkers',
    about: 'We meet on Sundays at ten, walk for two hours and end at a bakery :sunny: Dogs are welcome.',
    rules: 'Be on time, wait for the slowest, and share your cake.',
    status: 'APPROVED',
    privacy: 'PUBLIC',
    visibility: 'VISIBLE',
    memberVisibility: 'HIDDEN',
    memberPostsAllowed: false,
    memberCommentsAllowed: true,
    memberCount: 1,
    promoted: false,
  });
}
