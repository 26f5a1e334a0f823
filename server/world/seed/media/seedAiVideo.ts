import { jonas as character } from '../people/seedMembers';
import type { Seeding } from '../seeding';
import { seedMedia } from './seedMedia';

/** Jonas gets what the AI asks for before it renders a video: a fourth photo, and every personal answer. */
export function seedAiVideo({ world, dice, jonas: { member } }: Seeding) {
  seedMedia(world, dice, member, character.person, { photos: ['public'] });
  Object.assign(member.profile, {
    etnicity: 'WHITE',
    smoking: 'NO',
    kids: 'NO_MAYBE_LATER',
    alcohol: 'YES_SOMETIMES',
    living: 'APARTMENT',
  });
}
