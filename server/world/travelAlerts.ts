/*
 * Compares a new travel plan with the plans of other members and sends notifications and mails to
 * those whose trips coincide with it.
 */
import type { Member } from './members';
import { notify } from './notifications/notifications';
import { send } from './notifications/outbox';
import { findable, visibleOthers } from './people/visibility';
import { coincide, type Destination, plansOf } from './places/travel';
import type { World } from './world';

/** Tells those who may see a new plan and will be near it, once each and as their own plans ask. */
export function alertFellowTravellers(world: World, author: Member, plan: Destination) {
  const name = author.profile.firstName ?? author.username;
  // `||` also replaces an empty city, which `??` would let through.
  const message = `${name} will be in ${plan.location.city || 'your destination'} at the same time as you.`;

  for (const member of visibleOthers(world, author)) {
    const own = plansOf(world, member, member).filter((other) => coincide(plan, other));
    // `includes` compares by identity, so `plan` must be the very object stored in
    // `world.destinations`; a copy would alert nobody.
    if (own.length === 0 || !plansOf(world, author, member).includes(plan)) continue;
    if (!findable(world, member).includes(author)) continue;

    // One overlapping plan that asks for push is enough, and several still lead to a single
    // notification. Mail is decided separately below.
    if (own.some(({ push }) => push))
      notify(world, member, { type: 'STANDARD', userId: author._id, message });
    if (own.some(({ email }) => email) && member.email) {
      send(world, { kind: 'mail', to: member.email, subject: 'A new travel plan near yours', text: message });
    }
  }
}
