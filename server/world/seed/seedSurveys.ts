/*
 * Fills the survey list of a fresh world: two surveys written out by hand, then one from a shared
 * template for each feature topic. They all start with an empty `submittedByIds`, so nobody has
 * answered yet. The dice that come with the seeding are not rolled here, so the content is fixed
 * and only the ids depend on how many were counted out before.
 */
import type { Survey } from '../engagement/surveys';
import type { Seeding } from './seeding';

// prettier-ignore
const topics = [
  'reels', 'the match deck', 'chats', 'voice prompts', 'Snap Flirts', 'live streams', 'video calls', 'gifts',
  'boosts', 'spotlights', 'travel plans', 'meet ideas', 'the people filter', 'private photos', 'the daily wheel',
  'hot likes', 'the AI coaches', 'translations', 'zodiac signs', 'the VIP lounge', 'themes', 'notifications',
];

/**
 * The reward goes round in threes by position: index 0 pays 10, index 2 pays 30 and index 3 is
 * back at 10, so reordering the topics changes what their surveys pay. The id is left out of the
 * type and has to be added by the caller.
 */
const surveyOn = (topic: string, index: number): Omit<Survey, '_id'> => ({
  title: `Your view on ${topic}`,
  description: `Help us make ${topic} better.`,
  rewardType: 'Credits',
  rewardAmount: 10 + (index % 3) * 10,
  submittedByIds: [],
  questions: [
    {
      type: 'SingleChoice',
      text: `How often do you use ${topic}?`,
      choices: ['Daily', 'Now and then', 'Never'],
    },
    { type: 'Text', text: 'What would you change first?', choices: [] },
  ],
});

export function seedSurveys({ world }: Seeding) {
  // Arguments are evaluated from left to right, so the two handwritten surveys take the first ids
  // and the topics follow in list order.
  world.surveys.push(
    {
      _id: world.newId(),
      title: 'Your first date',
      description: 'Three quick questions about how you like to meet.',
      rewardType: 'Credits',
      rewardAmount: 50,
      submittedByIds: [],
      questions: [
        {
          type: 'SingleChoice',
          text: 'When would you rather meet?',
          choices: ['Morning', 'Afternoon', 'Evening'],
        },
        {
          type: 'MultipleChoice',
          text: 'What sounds good?',
          choices: ['Coffee', 'A walk', 'Dinner', 'A concert'],
        },
        { type: 'Text', text: 'What makes a first date a good one?', choices: [] },
      ],
    },
    {
      _id: world.newId(),
      title: 'How did you find us?',
      description: 'One question that helps us a lot.',
      rewardType: 'None',
      rewardAmount: 0,
      submittedByIds: [],
      questions: [
        {
          type: 'SingleChoice',
          text: 'Where did you hear of Talvoren?',
          choices: ['From a friend', 'In the store', 'Elsewhere'],
        },
      ],
    },
    ...topics.map((topic, index) => ({ _id: world.newId(), ...surveyOn(topic, index) })),
  );
}
