/*
 * Builds the complete sample world. It starts from an empty one, creates the members, and then
 * lets each area add its records to that same world. Areas find the members through the cast they
 * are handed and may build on what earlier ones have stored, so the list of areas is also their
 * running order.
 */
import { emptyWorld } from '../world';
import { createDice } from './dice';
import { seedAiVideo } from './media/seedAiVideo';
import { seedMayasReels } from './media/seedMayasReels';
import { seedReels } from './media/seedReels';
import { seedReviews } from './media/seedReviews';
import { seedVideos } from './media/seedVideos';
import { seedAccounts } from './people/seedAccounts';
import { seedCharacters } from './people/seedCharacters';
import { seedDecks } from './people/seedDecks';
import { seedMembers } from './people/seedMembers';
import { seedRelations } from './people/seedRelations';
import { seedAchievements } from './seedAchievements';
import { seedChatKinds } from './seedChatKinds';
import { seedChats } from './seedChats';
import { seedCredits } from './seedCredits';
import { seedGivers } from './seedGivers';
import { seedGroups } from './seedGroups';
import { seedJonasPlans } from './seedJonasPlans';
import { seedLive } from './seedLive';
import { seedNotifications } from './seedNotifications';
import { seedSurveys } from './seedSurveys';
import { seedTravel } from './seedTravel';

// Each area rolls its own dice, so that a change to one, or a new one, leaves the others as they are.
const areas = [
  { seed: seedRelations, dice: 2 },
  { seed: seedChats, dice: 3 },
  { seed: seedReels, dice: 4 },
  { seed: seedCredits, dice: 5 },
  { seed: seedTravel, dice: 6 },
  { seed: seedSurveys, dice: 7 },
  { seed: seedReviews, dice: 8 },
  { seed: seedDecks, dice: 14 },
  { seed: seedNotifications, dice: 13 },
  { seed: seedCharacters, dice: 15 },
  { seed: seedGroups, dice: 26 },
  { seed: seedChatKinds, dice: 16 },
  { seed: seedMayasReels, dice: 18 },
  { seed: seedAccounts, dice: 22 },
  { seed: seedAchievements, dice: 24 },
  { seed: seedLive, dice: 23 },
  { seed: seedVideos, dice: 20 },
  { seed: seedGivers, dice: 41 },
  { seed: seedAiVideo, dice: 19 },
  { seed: seedJonasPlans, dice: 25 },
];

/** The same members, ids and stories every time, with their dates counted back from now. */
export function seedWorld() {
  const world = emptyWorld();
  // The members have to exist before any area runs, because the cast is part of what each area
  // receives. Their dice number, 1, is used by none of the areas.
  const cast = seedMembers(world, createDice(1));
  // Each area gets new dice, but the world and its id counter are shared. Moving an entry in
  // `areas` therefore leaves its dice number alone and still changes the ids that it and its
  // neighbours count out.
  for (const { seed, dice } of areas) seed({ world, dice: createDice(dice), ...cast });
  return world;
}
