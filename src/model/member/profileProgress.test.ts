import { calculateProfileProgress } from './profileProgress';

type Profile = Parameters<typeof calculateProfileProgress>[1];

const user = { profilePhoto: { uploadComplete: true } };
const full = {
  firstName: 'Maria',
  lastName: 'Lopez',
  location: { city: 'Lyon', county: 'Rhone', country: 'France' },
  length: 170,
  weight: 60,
  eyeColor: 'BLUE',
  hairColor: 'RED',
  beard: 'NO',
  tattoo: 'NO',
  describeYourself: 'x'.repeat(101),
  etnicity: 'WHITE',
  relationshipStatus: 'SINGLE',
  sexuality: 'OTHER',
  smoking: 'NO',
  alcohol: 'NO',
  kids: 'NO_NEVER',
  work: { company: 'Bakery', education: 'School', title: 'Baker' },
  interests: ['TEA', 'CATS', 'GYM'],
  languages: ['FRENCH'],
} satisfies Profile;

test('a full profile completes all nine steps, a missing one none', () => {
  expect(calculateProfileProgress(user, full)).toEqual({
    progress: 100,
    step: 0,
    stepsCompleted: Array(9).fill(true),
  });
  expect(calculateProfileProgress(user, null)).toEqual({
    progress: 0,
    step: 0,
    stepsCompleted: Array(9).fill(false),
  });
});

test.each<[number, typeof user, Profile]>([
  [0, { profilePhoto: { uploadComplete: false } }, {}],
  [1, user, { lastName: '' }],
  [3, user, { location: { ...full.location, county: null } }],
  [4, user, { eyeColor: 'UNDISCLOSED' }],
  [4, user, { weight: 0 }],
  [5, user, { describeYourself: 'x'.repeat(100) }],
  [6, user, { work: { ...full.work, title: '' } }],
  [7, user, { interests: ['TEA', 'CATS'] }],
  [8, user, { languages: [] }],
])('one missing item leaves step %d open', (step, member, change) => {
  expect(calculateProfileProgress(member, { ...full, ...change })).toEqual({
    progress: (23 / 24) * 100,
    step,
    stepsCompleted: Array.from({ length: 9 }, (_, index) => index !== step),
  });
});
