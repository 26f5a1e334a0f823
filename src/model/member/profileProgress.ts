import type { Location, MeProfile, PhotoFragment } from '@/api/types';
import type { Maybe, Some } from '@/model/maybe';
import { isDisclosed } from './profileFields';

type Profile = Some<MeProfile, Exclude<keyof MeProfile, 'location'>> & {
  location?: Maybe<Partial<Location>>;
};
type Member = { profilePhoto?: Maybe<Some<PhotoFragment, 'uploadComplete'>> };

const filled = (...texts: Maybe<string>[]) => texts.map(Boolean);
const disclosed = (...answers: Maybe<string>[]) => answers.map(isDisclosed);
const above = (least: number, ...amounts: Maybe<number>[]) => amounts.map((amount) => (amount ?? 0) > least);

/** For each step, which of its items count. */
function stepsOf(user: Maybe<Member>, { location, work, ...profile }: Profile) {
  const { eyeColor, hairColor, beard, tattoo } = profile;
  const { etnicity, relationshipStatus, sexuality, smoking, alcohol, kids } = profile;
  return [
    [user?.profilePhoto?.uploadComplete === true],
    filled(profile.firstName, profile.lastName),
    [],
    filled(location?.city, location?.country, location?.county),
    [...above(0, profile.length, profile.weight), ...disclosed(eyeColor, hairColor, beard, tattoo)],
    [
      ...above(100, profile.describeYourself?.length),
      ...disclosed(etnicity, relationshipStatus, sexuality, smoking, alcohol, kids),
    ],
    filled(work?.company, work?.education, work?.title),
    above(2, profile.interests?.length),
    above(0, profile.languages?.length),
  ];
}

/** `progress` is a percentage; `step` is the first step with something missing, or 0. No view uses it. */
export function calculateProfileProgress(user: Maybe<Member>, profile: Maybe<Profile>) {
  const steps = stepsOf(user, profile ?? {});
  if (!profile) return { progress: 0, step: 0, stepsCompleted: steps.map(() => false) };
  const items = steps.flat();
  const stepsCompleted = steps.map((step) => step.every(Boolean));
  return {
    progress: (items.filter(Boolean).length / items.length) * 100,
    step: Math.max(0, stepsCompleted.indexOf(false)),
    stepsCompleted,
  };
}
