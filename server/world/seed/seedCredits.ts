/*
 * Seeds what members can do with credits: gifts, promo codes, offers and spotlights. Each lead
 * trades gifts with their first two partners, so both sides of a gift, claimed and unclaimed, can
 * be seen. The rest is spread over Maya, Jonas and the samples.
 */
import { DAY, HOUR } from '../clock';
import { type Gift, giftNotice } from '../credits/credits';
import { notify } from '../notifications/notifications';
import type { Lead, Seeding } from './seeding';

function seedGifts({ world }: Seeding, { member, partners: [first, second] }: Lead) {
  if (!first || !second) return;
  // The unclaimed gift and its notice share `today`, so they carry the same time.
  const [today, earlier] = [world.clock.ago(3 * HOUR), world.clock.ago(3 * DAY)];
  const gifts: Omit<Gift, '_id'>[] = [
    {
      fromId: first._id,
      toId: member._id,
      credits: 100,
      message: 'The coffee is on me :coffee:',
      created: today,
    },
    { fromId: second._id, toId: member._id, credits: 300, created: earlier, claimedDate: earlier },
    { fromId: member._id, toId: first._id, credits: 100, message: 'For making me laugh', created: earlier },
  ];
  world.gifts.push(...gifts.map((gift) => ({ _id: world.newId(), ...gift })));
  notify(world, member, giftNotice({ fromId: first._id, created: today }));
}

function seedPromoCodes({ world: { clock, promoCodes }, samples }: Seeding) {
  // Later fields replace these: WINTER has expired, and FIRST10 allows ten uses and has ten users,
  // so it is used up.
  const running = { expires: clock.ahead(90 * DAY), maxUses: 1000 };
  const quickest = samples.slice(0, 10).map(({ _id }) => _id);
  promoCodes.push(
    { ...running, code: 'SUMMER', credits: 100, usedBy: [] },
    { ...running, code: 'WELCOME', credits: 25, usedBy: [] },
    { ...running, code: 'WINTER', credits: 100, usedBy: [], expires: clock.ago(30 * DAY) },
    { ...running, code: 'FIRST10', credits: 500, usedBy: quickest, maxUses: 10 },
  );
}

export function seedCredits(seeding: Seeding) {
  const { world, dice, maya, jonas, samples } = seeding;
  seedGifts(seeding, maya);
  seedGifts(seeding, jonas);
  seedPromoCodes(seeding);
  // Two of them are bought.
  maya.member.snapFlirts = 3;
  jonas.member.boostOfferExpireDate = world.clock.ahead(DAY);
  jonas.member.spotlightOfferExpireDate = world.clock.ahead(DAY);

  // Forty samples, one added per hour back from an hour ago; a sample without a location gets an
  // empty country.
  dice.some(samples, 40).forEach(({ _id: userId, profile }, index) => {
    const country = profile.location?.country ?? '';
    world.spotlights.push({
      _id: world.newId(),
      userId,
      country,
      created: world.clock.ago((index + 1) * HOUR),
    });
  });
}
