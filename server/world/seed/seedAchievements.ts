import { DAY } from '../clock';
import type { Seeding } from './seeding';

/** Maya has collected two rewards. Her data leave others to collect, and others still to reach. */
export function seedAchievements({ world: { clock }, maya }: Seeding) {
  maya.member.claimedAchievements = {
    LocationSet: clock.ago(80 * DAY),
    ProfilePhotoApproved: clock.ago(79 * DAY),
  };
}
