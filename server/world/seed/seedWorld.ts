import { emptyWorld } from '../world';
import { createDice } from './dice';
import { seedChats } from './seedChats';
import { seedCredits } from './seedCredits';
import { seedMembers } from './seedMembers';
import { seedReels } from './seedReels';
import { seedRelations } from './seedRelations';
import { seedReviews } from './seedReviews';
import { seedSurveys } from './seedSurveys';
import { seedTravel } from './seedTravel';

const areas = [seedRelations, seedChats, seedReels, seedCredits, seedTravel, seedSurveys, seedReviews];

/** The same members, ids and stories every time, with their dates counted back from now. */
export function seedWorld() {
  const world = emptyWorld();
  const cast = seedMembers(world, createDice(1));
  // Each area rolls its own dice, so that a change to one leaves the others as they are.
  areas.forEach((seed, index) => seed({ world, dice: createDice(index + 2), ...cast }));
  return world;
}
