/*
 * Checks the generated enum objects as they stand at runtime: sampled members must hold their
 * exact schema strings, and sampled neighbours must follow each other in schema order.
 */
import { AchievementId, Ai_Mode, Cm_Video_Template, FreeSpinReward, Gender, Language, Zodiac } from './enums';

test('members are named in PascalCase and keep their values letter for letter', () => {
  expect([
    Gender.NonBinary,
    Language.Ukranian,
    Zodiac.Undisclosed,
    Ai_Mode.Flirty,
    Cm_Video_Template.MatchTemplate_1,
  ]).toEqual(['NON_BINARY', 'UKRANIAN', 'UNDISCLOSED', 'FLIRTY', 'MATCH_TEMPLATE_1']);
});

// Each run is a stretch of neighbouring values joined by commas. Plain string sorting would put
// Credits10 before Credits5 and fail the last row.
test.each([
  [Zodiac, 'Taurus,UNDISCLOSED,Virgo'],
  [AchievementId, 'MatchVideoApproved,Matched5'],
  [FreeSpinReward, 'Credits5,Credits10'],
])('values stand in the order of the schema, unsorted (%#)', (members, run) => {
  expect(Object.values(members).join()).toContain(run);
});
